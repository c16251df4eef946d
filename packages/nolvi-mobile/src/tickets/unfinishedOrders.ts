import { changePreference, getPreference, PersistentStorageKeys } from "nolvi-mobile-core/device";

const key = PersistentStorageKeys.orderId;

interface UnfinishedOrder {
  id: string;
  /** Of the member who buys it. */
  memberHash?: string;
}

/** Earlier versions stored only ids, the first ones a single id. */
type Stored = string | (string | UnfinishedOrder)[] | undefined;

const toOrders = (stored: Stored): UnfinishedOrder[] =>
  [stored ?? []].flat().map((order) => (typeof order === "string" ? { id: order } : order));

/** The orders of which the phone doesn't know yet how they have ended. */
export const getUnfinishedOrders = async () => toOrders(await getPreference<Stored>(key));

/** The first member who is named is the buyer, as on the server. */
export const addUnfinishedOrder = (id: string, memberHash?: string) =>
  changePreference<Stored>(key, (stored) => {
    const orders = toOrders(stored);
    const known = orders.find((order) => order.id === id);
    const order = { id, memberHash: known?.memberHash ?? memberHash };
    return known ? orders.map((one) => (one === known ? order : one)) : [...orders, order];
  });

/** Returns whether the order was one of them: several callers may learn at once how it has ended. */
export const removeUnfinishedOrder = async (orderId: string) => {
  let wasUnfinished = false;
  await changePreference<Stored>(key, (stored) => {
    const orders = toOrders(stored);
    const others = orders.filter(({ id }) => id !== orderId);
    wasUnfinished = others.length < orders.length;
    return others.length > 0 ? others : undefined;
  });
  return wasUnfinished;
};
