import { changePreference, getPreference, PersistentStorageKeys } from "nolvi-mobile-core/device";

const key = PersistentStorageKeys.orderId;

/** Earlier versions stored a single id as a string. */
type StoredIds = string | string[] | undefined;
const toIds = (stored: StoredIds) => [stored ?? []].flat();

/** The orders of which the phone doesn't know yet how they have ended. */
export const getUnfinishedOrderIds = async () => toIds(await getPreference<StoredIds>(key));

export const addUnfinishedOrder = (orderId: string) =>
  changePreference<StoredIds>(key, (stored) => [...new Set([...toIds(stored), orderId])]);

export const removeUnfinishedOrder = (orderId: string) =>
  changePreference<StoredIds>(key, (stored) => {
    const ids = toIds(stored).filter((id) => id !== orderId);
    return ids.length > 0 ? ids : undefined;
  });
