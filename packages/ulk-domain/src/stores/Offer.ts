import { ensureMap, getLastPayload, mergeLoadableMaps, toLoadableMap } from "./loadable.ts";
import type { LoadableMap, StoreMap } from "./loadable.ts";
import { queryKey } from "./queryKey.ts";

/** Who sells something: a showtime its tickets, a cinema its menu, and so may the tables in it. */
export interface Offer {
  showtimeId?: string;
  siteId?: string;
  siteOrderLocationId?: string;
}

/**
 * The key under which everything is kept that the server says about an offer. Other fields of the
 * record are ignored.
 */
export const offerKey = ({ showtimeId, siteId, siteOrderLocationId }: Offer) =>
  queryKey(showtimeId ? { showtimeId } : { siteId, siteOrderLocationId });

/**
 * Records by the key of the offer that they came with, then by their ids: the same item has another
 * price, size or delivery elsewhere.
 */
export type RecordsByOffer<Entity> = StoreMap<LoadableMap<Entity>>;

export const getOfOffer = <Entity>(records: RecordsByOffer<Entity>, offer: Offer, id: string) =>
  getLastPayload(records.get(offerKey(offer))?.get(id));

/** Merges records by their ids; undefined and null count as an empty list. */
export const mergeByOffer = <Entity extends { id: string }>(
  records: RecordsByOffer<Entity>,
  offer: Offer,
  entities: readonly Entity[] | null | undefined,
  cacheDuration: number,
) => {
  if (!entities?.length) return;
  const added = toLoadableMap(entities, "id", cacheDuration);
  mergeLoadableMaps(ensureMap(records, offerKey(offer)), added);
};
