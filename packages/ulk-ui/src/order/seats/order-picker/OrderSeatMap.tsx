/*
 * Connects the seat picker with the order: the order's seats go down as ids, and a new choice
 * comes back through selectSeats. As an observer it is drawn again when observable state that it
 * read has changed.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import type { Ref } from "react";
import { getOrderShowtimeSeats } from "ulk-domain/order/contents";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { setOrderSeats, toOrderSeat } from "ulk-domain/order/seats-and-tickets";
import type { Seat } from "ulk-domain/sales-api/contract";
import type { SeatMapData } from "ulk-domain/seats";
import { SeatPicker } from "../picker/SeatPicker.tsx";
import type { SeatPickerHandle, SeatPickerProps } from "../picker/SeatPicker.defaults.ts";
import type { OrderSeatPickerProps } from "./OrderSeatPicker.defaults.ts";

interface OrderSeatMapProps extends Pick<
  OrderSeatPickerProps,
  "displayText" | "events" | "subcomponents"
> {
  showtimeId: string;
  data: SeatMapData;
  config: SeatPickerProps["config"];
  ref: Ref<SeatPickerHandle>;
}

/** The seat map with the order's choice of seats. A tap draws nothing above it again. */
export const OrderSeatMap = observer((props: OrderSeatMapProps) => {
  const { showtimeId, data, events } = props;
  const seats = getOrderShowtimeSeats(showtimeId);
  // The picker gets the same array of ids until the order's seats are another array.
  const selectedSeatIds = useMemo(() => seats.map(({ seatId }) => seatId), [seats]);
  // The order is set before the caller's event is raised.
  const selectSeats = (selected: readonly Seat[]) => {
    const { areas } = data.seatLayout;
    setOrderSeats(
      showtimeId,
      selected.map((seat) => toOrderSeat(seat, areas)),
    );
    events.onSelectedSeatsChanged?.(selected);
  };
  // The props are spread first, so that the events below replace the caller's. Passing those on
  // unchanged would bypass the order.
  return (
    <SeatPicker
      {...props}
      selectedSeatIds={selectedSeatIds}
      events={{ onSeatClicked: events.onSeatClicked, onSelectedSeatsChanged: selectSeats }}
      isDisabled={isOrderActionInProgress()}
    />
  );
});
OrderSeatMap.displayName = "OrderSeatMap";
