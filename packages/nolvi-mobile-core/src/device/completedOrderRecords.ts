import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { PersistentStorageKeys } from "../storageKeys.ts";
import {
  listLoadablePayloads,
  removeLoadableEntries,
  storeLoadableEntries,
} from "./preferences.ts";

/** In minutes: nearly two years. Tickets open without a network. */
const lifetime = 1_000_000;

const listeners = new Set<() => void>();

/** Calls the listener after each change of the stored orders. Returns a function that removes it. */
export const watchCompletedOrderRecords = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const notifyAfter = async (change: Promise<void>) => {
  await change;
  for (const notify of listeners) notify();
};

const recordsUnder = (key: string) => ({
  get: () => listLoadablePayloads<CompletedOrderRecord>(key),
  save: (records: readonly CompletedOrderRecord[]) =>
    notifyAfter(storeLoadableEntries(key, records, ({ order }) => order.id, lifetime)),
});

const ofGuest = recordsUnder(PersistentStorageKeys.completedOrderRecords);
const ofMember = recordsUnder(PersistentStorageKeys.loyaltyCompletedOrderRecords);

export const getCompletedOrderRecords = ofGuest.get;
export const saveCompletedOrderRecords = ofGuest.save;

export const getMemberCompletedOrderRecords = ofMember.get;
export const saveMemberCompletedOrderRecords = ofMember.save;
/** When the member signs out. */
export const clearMemberCompletedOrderRecords = () =>
  notifyAfter(removeLoadableEntries(PersistentStorageKeys.loyaltyCompletedOrderRecords));
