import type { Chain } from "../chain/chain.ts";
import type { Owner } from "./mediaTypes.ts";

/** What a record says about its picture. */
export interface Pictured {
  /** The drawing's name; the medium that is asked for tells its kind. */
  picture: string;
  /** The same drawing in other colours. */
  variant?: number;
}

/** The picture of a record, or undefined when it has none. */
export const pictureFor = (_chain: Chain, _owner: Owner, id: string): Pictured | undefined => ({
  picture: id,
});
