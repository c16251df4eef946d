import { hasPassed } from "../../records/hasPassed.ts";
import { now } from "../../records/now.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import type { Film } from "../../sales-api/contract/films.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { areAllTicketsRefunded } from "./isUpcomingCompletedOrder.ts";

/** The showtime that an order's tickets are for. */
interface UpcomingVisit {
  order: Order;
  showtime: Showtime;
  film?: Film;
}

export const getUpcomingVisit = (record: CompletedOrderRecord): UpcomingVisit | undefined => {
  const { order, relatedData } = record;
  const first = order.showtimes?.find((orderShowtime) => !areAllTicketsRefunded(orderShowtime));
  const showtime = relatedData.showtimes.find(({ id }) => id === first?.showtimeId);
  return (
    showtime && {
      order,
      showtime,
      film: relatedData.films.find(({ id }) => id === showtime.filmId),
    }
  );
};

/** When the guest is reminded, in milliseconds since 1970. The lead is in minutes. */
export const getReminderTime = ({ schedule }: Showtime, leadMinutes: number) =>
  Date.parse(schedule.startsAt) - leadMinutes * 60_000;

/** Whether the guest is probably on the way to the showtime, or there. */
export const isInAutoOpenWindow = (showtime: Showtime, leadMinutes: number) =>
  getReminderTime(showtime, leadMinutes) <= now() && !hasPassed(showtime.schedule.filmEndsAt);

const toTime = (text: string | undefined) => Date.parse(text ?? "") || 0;

/** The ticket that a guest who opens the app now wants to show: the earliest, and of those the first bought. */
export const findTicketToOpen = (
  records: readonly CompletedOrderRecord[],
  visitedOrderIds: readonly string[],
  leadMinutes: number,
) =>
  records
    .flatMap((record) => getUpcomingVisit(record) ?? [])
    .filter(
      ({ order, showtime }) =>
        !visitedOrderIds.includes(order.id) && isInAutoOpenWindow(showtime, leadMinutes),
    )
    .toSorted(
      (one, other) =>
        Number(!one.order.transaction) - Number(!other.order.transaction) ||
        toTime(one.showtime.schedule.startsAt) - toTime(other.showtime.schedule.startsAt) ||
        toTime(one.order.transaction?.createdAt) - toTime(other.order.transaction?.createdAt),
    )[0]?.order;
