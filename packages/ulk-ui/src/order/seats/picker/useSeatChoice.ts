import { useCallback, useLayoutEffect, useRef } from "react";
import type { Seat } from "ulk-domain/sales-api/contract";
import { toggleSeatSelection } from "ulk-domain/seats";
import type { SeatSelectionLimits } from "ulk-domain/seats";
import type { HallSeat } from "../map/createHall.ts";
import type { SeatPickerProps } from "./SeatPicker.defaults.ts";

interface SeatChoice {
  selectedSeats: readonly Seat[];
  limits: SeatSelectionLimits;
  events: SeatPickerProps["events"];
  isDisabled: boolean;
  /** After a change by the guest. */
  onChanged: () => void;
}

/** What taps on the seat map do. The functions stay the same, so that a tap doesn't draw the hall. */
export const useSeatChoice = (choice: SeatChoice) => {
  const latest = useRef(choice);
  useLayoutEffect(() => {
    latest.current = choice;
  });
  const change = (seats: readonly Seat[]) => {
    const { onSelectedSeatsChanged } = latest.current.events;
    if (!onSelectedSeatsChanged) return;
    latest.current.onChanged();
    onSelectedSeatsChanged(seats);
  };
  const lastTap = useRef<{ selectedSeats: readonly Seat[]; isUndone: boolean }>(undefined);

  const handleTap = useCallback(async (hallSeat: HallSeat | undefined) => {
    const isSelected = () =>
      latest.current.selectedSeats.some(({ id }) => id === hallSeat?.seat.id);
    const tap = { selectedSeats: latest.current.selectedSeats, isUndone: false };
    lastTap.current = tap;
    if (!hallSeat || latest.current.isDisabled) return;

    const state = { ...hallSeat.state, isSelected: isSelected() };
    const answer = latest.current.events.onSeatClicked?.(state);
    // Without a promise the choice changes at once, before another tap.
    const isAllowed = (answer instanceof Promise ? await answer : answer) !== false;
    // Meanwhile the guest may have chosen other seats, or this one by another tap.
    if (!isAllowed || tap.isUndone || isSelected() !== state.isSelected) return;
    const { selectedSeats, limits } = latest.current;
    const seats = toggleSeatSelection(selectedSeats, limits, state);
    if (seats) change(seats);
  }, []);

  /** Puts back the choice before the last tap. At the limit that tap has also dropped another seat. */
  const undoTap = useCallback(() => {
    const tap = lastTap.current;
    if (!tap) return;
    tap.isUndone = true;
    if (tap.selectedSeats !== latest.current.selectedSeats) change(tap.selectedSeats);
  }, []);

  return { handleTap, undoTap };
};
