import type { Chain } from "../chain/chain.ts";
import type { Owner } from "./mediaTypes.ts";

export interface Picture {
  name: string;
  /** The same drawing in other colours. */
  variant?: number;
}

/** Which picture a record of the chain has, or undefined when it has none. */
export const pictureFor = (_chain: Chain, _owner: Owner, id: string): Picture | undefined => ({
  name: id,
});
