/*
 * Holds the choice of seats for a swap and carries it out. `loadHall` fetches the hall that `data`
 * is built from, `selectSeats` records what the guest picks, and `confirm` checks the choice and
 * leaves the request and its outcome to `save`. A success puts the new record on the ticket and
 * closes the dialog. A failure keeps it open and may reload the order or the hall.
 */
import { useMemo, useRef, useState } from "react";
import {
  dropTakenSeats,
  fetchSwapSeatsHall,
  getSwapSeatsMapData,
  swapSeats,
  SwapSeatsError,
  SwapSeatsErrorCode,
} from "ulk-domain/order/completion";
import type { SwapSeatsHall } from "ulk-domain/order/completion";
import { toOrderSeat } from "ulk-domain/order/seats-and-tickets";
import { haveSameElements } from "ulk-domain/records";
import type { OrderShowtime, Seat } from "ulk-domain/sales-api/contract";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import type { SeatPickerHandle } from "../../order/seats/picker/SeatPicker.defaults.ts";
import { reloadChangedOrder, showChangedOrder } from "../query/completedOrderQuery.ts";
import { checkOnline } from "../settings/checkOnline.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import {
  showSomeSeatsUnavailable,
  showSwapSeatsError,
  showSwapSeatsSuccess,
  swapSeatsNoticeSource,
} from "./swapSeatsNotices.ts";

const {
  OrderRefunded,
  OrderHasNoSeats,
  OrderIncludesPackageTickets,
  OrderIncludesInSeatDeliveryItems,
  SomeSeatsUnavailable,
} = SwapSeatsErrorCode;
const codesOfChangedOrder: readonly SwapSeatsErrorCode[] = [
  OrderRefunded,
  OrderHasNoSeats,
  OrderIncludesPackageTickets,
  OrderIncludesInSeatDeliveryItems,
];

/** Without an answer of the server the seats may have been changed all the same. */
const canOrderHaveChanged = (error: unknown) =>
  !(error instanceof SwapSeatsError) || codesOfChangedOrder.includes(error.errorCode);

/** Other seats for the tickets of a showtime. The choice begins with the ones that the order has. */
export const useSwapSeats = (orderShowtime: OrderShowtime, onClose: () => void) => {
  const { showtimeId, seats: reservedSeats } = orderShowtime;
  const { order, query, displayText } = useCompletedOrderComponent();
  const map = useRef<SeatPickerHandle>(null);
  const [hall, setHall] = useState<SwapSeatsHall>();
  // Starts as the order's own array, not a copy; `loadHall` recognises an untouched choice by
  // that.
  const [seats, setSeats] = useState(reservedSeats);
  const data = useMemo(
    () => hall && getSwapSeatsMapData(hall, reservedSeats),
    [hall, reservedSeats],
  );
  const seatIds = useMemo(() => seats.map(({ seatId }) => seatId), [seats]);

  const loadHall = async () => {
    const loaded = await fetchSwapSeatsHall(order.id, showtimeId);
    setHall(loaded);
    // An untouched choice is kept whole. From a changed one the taken seats are dropped: of three
    // with one sold meanwhile, two stay. The function form reads the choice as it is when the hall
    // arrives, not when the load began.
    setSeats((chosen) => (chosen === reservedSeats ? chosen : dropTakenSeats(chosen, loaded)));
  };
  const selectSeats = (selected: readonly Seat[]) => {
    // Without a hall there are no areas from which to build the order's form of a seat.
    if (hall) setSeats(selected.map((seat) => toOrderSeat(seat, hall.seatLayout.areas)));
  };

  const save = async () => {
    const { queryKey } = query;
    try {
      const record = await swapSeats(order.id, showtimeId, seats, reservedSeats);
      showChangedOrder(record);
      onClose();
      showSwapSeatsSuccess(displayText);
    } catch (error) {
      // `OrderRefunded` is in the list, so the order is reloaded and the general error shown.
      // `SomeSeatsUnavailable` isn't, so only the hall is loaded again.
      if (canOrderHaveChanged(error)) reloadChangedOrder(queryKey);
      if (error instanceof SwapSeatsError && error.errorCode === SomeSeatsUnavailable) {
        showSomeSeatsUnavailable(displayText, error);
        // In the old hall the guest would choose them again. Without any, its place loads it, and offers a retry.
        await loadHall().catch(() => setHall(undefined));
      } else showSwapSeatsError(displayText, error);
    }
  };
  const [isSwapping, confirm] = useRunning(async () => {
    // Without a picker on the page the ref is null, which counts as not valid, and nothing is
    // sent.
    if (!map.current?.validateSeatSelections().isValid) return;
    const areUnchanged = haveSameElements(
      seatIds,
      reservedSeats.map(({ seatId }) => seatId),
    );
    // An unchanged choice needs no request, so it closes the dialog even without a network.
    if (areUnchanged) onClose();
    else if (checkOnline(swapSeatsNoticeSource, displayText)) await save();
  });
  return { map, data, loadHall, seats, seatIds, selectSeats, isSwapping, confirm };
};
