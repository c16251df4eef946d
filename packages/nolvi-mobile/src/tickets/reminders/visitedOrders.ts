import { changePreference, getPreference, PersistentStorageKeys } from "nolvi-mobile-core/device";
import {
  findTicketToOpen,
  getUpcomingVisit,
  isInAutoOpenWindow,
} from "ulk-domain/order/completion";
import { getStoredUpcomingOrders } from "../storedOrders.ts";

/** The orders whose ticket was opened shortly before the showtime, and doesn't open by itself again. */
const key = PersistentStorageKeys.visitedCompletedOrders;

/** Call it when the guest sees a ticket. */
export const markOrderVisited = async (orderId: string, leadMinutes: number) => {
  const records = await getStoredUpcomingOrders();
  const find = (id: string) => records.find(({ order }) => order.id === id);
  // Food that was added to a ticket is shown with it.
  const record = find(find(orderId)?.order.parentOrderId ?? orderId);
  const visit = record && getUpcomingVisit(record);
  if (visit && isInAutoOpenWindow(visit.showtime, leadMinutes))
    await changePreference<string[]>(key, (ids = []) => [...new Set([...ids, record.order.id])]);
};

/** The id of the order whose ticket the guest needs now, unless they have seen it already. */
export const getOrderToOpen = async (leadMinutes: number) => {
  const records = await getStoredUpcomingOrders();
  if (records.length === 0) return undefined;
  const visitedIds = (await getPreference<string[]>(key)) ?? [];
  const upcomingIds = new Set(records.map(({ order }) => order.id));
  if (visitedIds.some((id) => !upcomingIds.has(id)))
    await changePreference<string[]>(key, (ids = []) => ids.filter((id) => upcomingIds.has(id)));
  return findTicketToOpen(records, visitedIds, leadMinutes)?.id;
};
