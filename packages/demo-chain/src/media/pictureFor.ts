import { browsingPicturesOf } from "../browsing/pictures.ts";
import type { Chain } from "../chain/chain.ts";
import { itemPictures } from "../items/pictures.ts";
import { memberPictures } from "../members/pictures.ts";
import { paymentPictures } from "../payments/methods.ts";
import { ticketPictures } from "../tickets/ticketTypes.ts";
import type { Owner } from "./mediaTypes.ts";

/** The picture of a record. */
export interface Pictured {
  /** The file's name; its folder depends on the media type. */
  picture: string;
  /** Draws the picture in other colours. */
  variant?: number;
}

/** Missing on purpose, to show what apps do without a picture. */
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
