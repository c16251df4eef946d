import { changePreference, getPreference, PersistentStorageKeys } from "nolvi-mobile-core/device";

const key = PersistentStorageKeys.orderId;

/** Earlier versions stored a single id as a string. */
type StoredIds = string | string[] | undefined;
const toIds = (stored: StoredIds) => [stored ?? []].flat();

/** The orders of which the phone doesn't know yet how they have ended. */
export const getUnfinishedOrderIds = async () => toIds(await getPreference<StoredIds>(key));

export const addUnfinishedOrder = (orderId: string) =>
  changePreference<StoredIds>(key, (stored) => [...new Set([...toIds(stored), orderId])]);

/** Returns whether the order was one of them: several callers may learn at once how it has ended. */
export const removeUnfinishedOrder = async (orderId: string) => {
  let wasUnfinished = false;
  await changePreference<StoredIds>(key, (stored) => {
    const ids = toIds(stored);
    const others = ids.filter((id) => id !== orderId);
    wasUnfinished = others.length < ids.length;
    return others.length > 0 ? others : undefined;
  });
  return wasUnfinished;
};
