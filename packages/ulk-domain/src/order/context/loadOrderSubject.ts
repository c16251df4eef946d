import { loadShowtimesForScreen } from "../../browsing/loadShowtimes.ts";
import { loadSite } from "../../browsing/sites.ts";
import { fail } from "../../records/fail.ts";
import { loadSeatLayout, loadSeatLayoutForShowtime } from "../../seats/loadSeatLayout.ts";
import { loadCompletedOrder } from "../contents/completedOrders.ts";
import { getParentShowtimeId, getSubjectParentOrder, getSubjectShowtime } from "./OrderSubject.ts";
import type { OrderSubject } from "./OrderSubject.ts";

const loadParentOrder = async (subject: OrderSubject, parentOrderId: string) => {
  // Its food may have been served since, which decides when more can be brought.
  await loadCompletedOrder(parentOrderId, true);
  const parentOrder =
    getSubjectParentOrder(subject) ??
    fail("The specified parent order is not a completed standard order.");
  return getParentShowtimeId(parentOrder);
};

/** Loads what an order needs to know of its subject: showtime, seat layout and cinema. */
export const loadOrderSubject = async (subject: OrderSubject) => {
  const { siteId = "", screenId, parentOrderId } = subject;
  if (screenId) {
    await loadShowtimesForScreen(screenId);
    const showtime = getSubjectShowtime(subject);
    if (showtime) await loadSeatLayout(showtime.seatLayoutId);
    return;
  }
  const showtimeId = parentOrderId
    ? await loadParentOrder(subject, parentOrderId)
    : subject.showtimeId;
  if (showtimeId) await loadSeatLayoutForShowtime(showtimeId);
  else await loadSite(siteId);
};
