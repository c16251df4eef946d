import { loadShowtime } from "../../browsing/loadShowtimes.ts";
import { getScreen } from "../../browsing/showtimes.ts";
import { hasShowtimeEnded } from "../../browsing/showtimeTimes.ts";
import { fail } from "../../records/fail.ts";
import { haveSameElements } from "../../records/isDeepEqual.ts";
import { SeatSwapUnavailableReason } from "../../sales-api/contract/orders.ts";
import type { OrderShowtime } from "../../sales-api/contract/orders.ts";
import type { OrderSeat } from "../../sales-api/contract/seats.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { loadSeatLayout } from "../../seats/loadSeatLayout.ts";
import { getAvailableSeatIds } from "../../seats/seatIndex.ts";
import { getSeatLayoutAreaCategories } from "../../seats/seatLayouts.ts";
import type { SeatMapData } from "../../seats/SeatMapData.ts";
import { changeCompletedOrder } from "./changeCompletedOrder.ts";

/** Why the seats of a completed order can't be changed. */
export const SwapSeatsUnavailableReason = {
  FailedToLoadData: "FailedToLoadData",
  NotEnabled: "NotEnabled",
  OrderIncludesInSeatDeliveryItems: "OrderIncludesInSeatDeliveryItems",
  OrderIncludesPackageTickets: "OrderIncludesPackageTickets",
  Other: "Other",
  ShowtimeEnded: "ShowtimeEnded",
  ShowtimeSoldOut: "ShowtimeSoldOut",
} as const;
export type SwapSeatsUnavailableReason = keyof typeof SwapSeatsUnavailableReason;

const reasonOfServerReason: Partial<Record<SeatSwapUnavailableReason, SwapSeatsUnavailableReason>> =
  {
    [SeatSwapUnavailableReason.PackageTickets]:
      SwapSeatsUnavailableReason.OrderIncludesPackageTickets,
    [SeatSwapUnavailableReason.InSeatDeliveryItems]:
      SwapSeatsUnavailableReason.OrderIncludesInSeatDeliveryItems,
    [SeatSwapUnavailableReason.NotEnabled]: SwapSeatsUnavailableReason.NotEnabled,
  };

/** Undefined if the seats can be changed. The showtime is missing while it is loading or has failed. */
export const getSwapSeatsUnavailableReason = (
  { seatSwapStatus }: OrderShowtime,
  showtime: Showtime | undefined,
): SwapSeatsUnavailableReason | undefined => {
  if (!showtime) return SwapSeatsUnavailableReason.FailedToLoadData;
  if (showtime.isSoldOut) return SwapSeatsUnavailableReason.ShowtimeSoldOut;
  if (hasShowtimeEnded(showtime)) return SwapSeatsUnavailableReason.ShowtimeEnded;
  if (seatSwapStatus?.isAvailable) return undefined;
  const { unavailableReason = SeatSwapUnavailableReason.NotApplicable } = seatSwapStatus ?? {};
  return reasonOfServerReason[unavailableReason] ?? SwapSeatsUnavailableReason.Other;
};

/**
 * The hall of a showtime as the holder of a completed order sees it. Isn't put into a store: there,
 * the seats of this order would be free for the next one, too.
 */
export const fetchSwapSeatsHall = async (orderId: string, showtimeId: string) => {
  const showtime = await loadShowtime(showtimeId);
  if (!showtime.isAllocatedSeating)
    fail(`Cannot render Swap Seat Picker for unallocated showtime ${showtimeId}.`);
  const [seatLayout, showtimeSeatAvailability] = await Promise.all([
    loadSeatLayout(showtime.seatLayoutId),
    ulkapiClient.instance.v1.seating.availability.getForOrder(orderId, showtimeId),
  ]);
  const { screenId, siteId, areaCategories: showtimeAreaCategories } = showtime;
  return {
    seatLayout,
    showtimeSeatAvailability,
    areaCategories: getSeatLayoutAreaCategories(seatLayout.id),
    showtimeAreaCategories,
    screen: getScreen(screenId) ?? fail(`Cannot find screen with ID: ${screenId}.`),
    siteId,
  };
};
export type SwapSeatsHall = Awaited<ReturnType<typeof fetchSwapSeatsHall>>;

/** Allows as many seats as the order has, in each area as many as it has there. */
export const getSwapSeatsMapData = (
  hall: SwapSeatsHall,
  reservedSeats: readonly OrderSeat[],
): SeatMapData => {
  const limitsFor = (seats: readonly OrderSeat[]) => ({ min: seats.length, max: seats.length });
  return {
    ...hall,
    reservedSeatIds: reservedSeats.map(({ seatId }) => seatId),
    seatSelectionLimits: {
      ...limitsFor(reservedSeats),
      limitsPerAreaCategory: Object.fromEntries(
        hall.areaCategories.map(({ id }) => [
          id,
          limitsFor(reservedSeats.filter(({ areaCategoryId }) => areaCategoryId === id)),
        ]),
      ),
    },
  };
};

/** The server gives the seats to the tickets in turn, so each has to lie in the area of the former one. */
export const alignSeatsWithReservedSeats = (
  seats: readonly OrderSeat[],
  reservedSeats: readonly OrderSeat[],
) => {
  const aligned = [...seats];
  for (const [index, { areaCategoryId }] of reservedSeats.entries()) {
    const match = aligned.findIndex(
      (seat, place) => place >= index && seat.areaCategoryId === areaCategoryId,
    );
    const seat =
      aligned[match] ?? fail("Reserved seats and selected seats area categories do not match");
    aligned.splice(match, 1, ...aligned.splice(index, 1, seat));
  }
  return aligned;
};

/** Without those that are taken by now. */
export const dropTakenSeats = (
  seats: readonly OrderSeat[],
  { showtimeSeatAvailability }: SwapSeatsHall,
) => {
  const freeIds = getAvailableSeatIds(showtimeSeatAvailability);
  return seats.filter(({ seatId }) => freeIds.has(seatId));
};

/** Returns the changed order, as `fetchCompletedOrder` does. */
export const swapSeats = async (
  orderId: string,
  showtimeId: string,
  seats: readonly OrderSeat[],
  reservedSeats: readonly OrderSeat[],
) => {
  const seatIds = alignSeatsWithReservedSeats(seats, reservedSeats).map(({ seatId }) => seatId);
  const { completed } = ulkapiClient.instance.v1.orders;
  return changeCompletedOrder(
    orderId,
    () => completed.swapSeats(orderId, showtimeId, { seats: seatIds }),
    ({ order }) =>
      order.showtimes.some(
        (showtime) =>
          showtime.showtimeId === showtimeId &&
          haveSameElements(
            showtime.seats.map(({ seatId }) => seatId),
            seatIds,
          ),
      ),
  );
};
