import type { OrderAnswer } from "ulk-domain/order/contents";
import { now, takeStamp } from "ulk-domain/records";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { LoadingState } from "ulk-domain/stores";
import type { Loadable } from "ulk-domain/stores";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { isNativePlatform } from "./platform.ts";
import { changeInTurn, removePreference, setPreference, tryGetPreference } from "./preferences.ts";

/** In milliseconds: nearly two years. Tickets open without a network. */
const lifetime = 60_000_000_000;

/** A completed order as the phone keeps it. */
export interface StoredOrder extends OrderAnswer {
  /** Of the member who has bought it. Empty if an earlier version of the app has stored it. */
  memberHash?: string;
}

const isOfMember = ({ memberHash }: StoredOrder) => memberHash !== undefined;

/** First those that go when the member signs out. */
const lists = [
  { key: PersistentStorageKeys.loyaltyCompletedOrderRecords, isOwn: isOfMember },
  {
    key: PersistentStorageKeys.completedOrderRecords,
    isOwn: (order: StoredOrder) => !isOfMember(order),
  },
];

type Entries = Record<string, Loadable<CompletedOrderRecord> & Partial<StoredOrder>>;

const idOf = ({ record }: StoredOrder) => record.order.id;
const byId = (orders: readonly StoredOrder[]) => new Map(orders.map((one) => [idOf(one), one]));

const readList = async (key: string) => {
  const entries = (await tryGetPreference<Entries>(key)) ?? {};
  const isMembers = key === PersistentStorageKeys.loyaltyCompletedOrderRecords;
  const latest = takeStamp();
  return Object.values(entries).flatMap(({ payload, memberHash, asOf = 0 }) =>
    payload
      ? [
          {
            record: payload,
            memberHash: isMembers ? (memberHash ?? "") : undefined,
            // Stored before the phone's clock was set back: any answer is newer.
            asOf: asOf > latest ? 0 : asOf,
          },
        ]
      : [],
  );
};

const readWrittenOrders = async (): Promise<readonly StoredOrder[]> => {
  const [ofMember = [], ofGuest = []] = await Promise.all(lists.map(({ key }) => readList(key)));
  // The app was closed while an order changed hands.
  const ofMemberById = byId(ofMember);
  return [...ofMember, ...ofGuest.filter((order) => !ofMemberById.has(idOf(order)))];
};

/**
 * All orders while the storage refuses them: they are there until the page closes. Then those go that have no older
 * copy in the storage.
 */
let unwritten: { orders: readonly StoredOrder[]; lostIds: ReadonlySet<string> } | undefined;

/** The member's come first. */
export const readStoredOrders = async () => unwritten?.orders ?? readWrittenOrders();

/** Whether an order outlives the app. If not, the guest has to be told. */
export const isOrderKept = (orderId: string) =>
  !unwritten?.lostIds.has(orderId) &&
  (isNativePlatform() || window.localStorage instanceof Storage);

const listeners = new Set<() => void>();

/** Calls the listener after each change of the stored orders. Returns a function that removes it. */
export const watchStoredOrders = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** An answer never replaces a copy that changed after it was requested. It may still say whose the order is. */
const keepNewer = (before: readonly StoredOrder[], after: readonly StoredOrder[]) => {
  const known = byId(before);
  return after.map((order) => {
    const copy = known.get(idOf(order));
    return copy && copy.asOf > order.asOf ? { ...copy, memberHash: order.memberHash } : order;
  });
};

const write = async (before: readonly StoredOrder[], after: readonly StoredOrder[]) => {
  const expiresAt = new Date(now() + lifetime).toISOString();
  for (const { key, isOwn } of lists) {
    const orders = after.filter(isOwn);
    const old = new Set(before.filter(isOwn));
    if (!unwritten && orders.length === old.size && orders.every((order) => old.has(order)))
      continue;
    const entries = orders.map(({ record, ...more }) => [
      record.order.id,
      { loadingState: LoadingState.Success, payload: record, expiresAt, ...more },
    ]);
    await (entries.length > 0
      ? setPreference(key, Object.fromEntries(entries))
      : removePreference(key));
  }
};

/**
 * Changes the stored orders, one change after the other. Throws if the storage is full; the app goes on with them all
 * the same.
 */
export const changeStoredOrders = (
  change: (orders: readonly StoredOrder[]) => readonly StoredOrder[],
) =>
  changeInTurn(PersistentStorageKeys.completedOrderRecords, async () => {
    const before = await readStoredOrders();
    const changed = change(before);
    if (changed === before) return;
    const after = keepNewer(before, changed);
    try {
      await write(before, after);
      unwritten = undefined;
    } catch (error) {
      const written = byId(await readWrittenOrders());
      const lostIds = new Set(after.map(idOf).filter((id) => !written.has(id)));
      unwritten = { orders: after, lostIds };
      throw error;
    } finally {
      for (const notify of listeners) notify();
    }
  });

/** When the member signs out. */
export const removeMembersStoredOrders = () =>
  changeStoredOrders((orders) => orders.filter((order) => !isOfMember(order)));
