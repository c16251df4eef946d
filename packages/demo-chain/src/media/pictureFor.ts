import { browsingPicturesOf } from "../browsing/pictures.ts";
import type { Chain } from "../chain/chain.ts";
import { itemPictures } from "../items/pictures.ts";
import { memberPictures } from "../members/pictures.ts";
import { paymentPictures } from "../payments/methods.ts";
import { ticketPictures } from "../tickets/ticketTypes.ts";
import type { Owner } from "./mediaTypes.ts";

/** What a record says about its picture. */
export interface Pictured {
  /** The drawing's name; the medium that is asked for tells its kind. */
  picture: string;
  /** The same drawing in other colours. */
  variant?: number;
}

/** Nobody has sent these in yet, so that apps can show what they do without. */
const missing = ["film chess", "censorRating 18"];

/** The picture of a record, or undefined when it has none. */
export const pictureFor = (chain: Chain, owner: Owner, id: string): Pictured | undefined => {
  const pictures: Partial<Record<Owner, Map<string, Pictured>>> = {
    ...browsingPicturesOf(chain),
    ...memberPictures,
    item: itemPictures,
    ticketType: ticketPictures,
    webPaymentMethod: paymentPictures,
  };
  return missing.includes(`${owner} ${id}`) ? undefined : pictures[owner]?.get(id);
};
