/*
 * Shows how far a seat-first order has come, as chosen tickets over chosen seats for the
 * surrounding picker's showtime. With 3 seats and 2 tickets, Counter gets 2 as its numerator and 3
 * as its denominator. Both counts are read while drawing, so the observer follows the order
 * without getting them as props.
 */
import { observer } from "mobx-react-lite";
import { getOrderShowtimeSeatCount, getOrderShowtimeTicketCount } from "ulk-domain/order/contents";
import { Counter } from "../../basics/counter/Counter.tsx";
import type { CounterStyle } from "../../basics/counter/Counter.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useTicketPicker } from "./TicketPickerContext.ts";

interface TicketPickerCounterProps {
  label: string;
  style: CounterStyle;
}

const css = cssBlock("wx-ticket-picker-counter");

/** How many of the chosen seats have a ticket. */
export const TicketPickerCounter = observer(({ label, style }: TicketPickerCounterProps) => {
  const { showtimeId } = useTicketPicker();
  return (
    <div className={css.block()}>
      <Counter
        numerator={getOrderShowtimeTicketCount(showtimeId)}
        denominator={getOrderShowtimeSeatCount(showtimeId)}
        label={label}
        style={style}
      />
    </div>
  );
});
TicketPickerCounter.displayName = "TicketPickerCounter";
