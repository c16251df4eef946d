import { memo, use, useEffect, useLayoutEffect, useRef, useState } from "react";
import type { FocusEvent, KeyboardEvent } from "react";
import { isSeatSelectable } from "ulk-domain/seats";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { whenIdle } from "../../../frame/prefetch.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { getSeatAriaLabel } from "../labels/seatLabels.ts";
import type { Hall, HallArea, HallRow, HallSeat } from "./createHall.ts";
import type { Rectangle } from "./seatGeometry.ts";
import { getSeatClassName } from "./seatLook.ts";
import { findSeatForKey } from "./seatNeighbours.ts";
import { SelectedSeatsContext } from "./SelectedSeatsContext.ts";

const percent = (part: number, whole: number) => `${(100 * part) / whole}%`;

const getPlace = ({ x, y, width, height }: HallSeat, map: Rectangle) => ({
  left: percent(x, map.width),
  top: percent(y, map.height),
  width: percent(width, map.width),
  height: percent(height, map.height),
});

const SeatRow = memo(({ row, map }: { row: HallRow; map: Rectangle }) => {
  const { accessibilityText, displayText, i18n } = useUlkContext();
  const getLabel = ({ seat, state }: HallSeat) =>
    getSeatAriaLabel(seat, isSeatSelectable(state), accessibilityText, displayText.seat, i18n);
  return (
    <div className="seat-picker-row" role="group">
      {row.seats.map((hallSeat) => (
        <div
          key={hallSeat.seat.id}
          data-seat={hallSeat.seat.id}
          className={getSeatClassName(hallSeat)}
          style={getPlace(hallSeat, map)}
          role="button"
          aria-label={getLabel(hallSeat)}
          aria-disabled={!isSeatSelectable(hallSeat.state) || undefined}
          // `SeatElements` changes these two without drawing the row.
          aria-pressed={false}
          tabIndex={-1}
        />
      ))}
    </div>
  );
});
SeatRow.displayName = "SeatRow";

/** In milliseconds. */
const longestWait = 200;
/** Enough for 150 seats or so. */
const rowsAtOnce = 6;

/** How many rows are drawn: a few more whenever the browser is idle. */
const useDrawnRowCount = (rowCount: number) => {
  const [drawnCount, setDrawnCount] = useState(0);
  useEffect(() => {
    if (drawnCount >= rowCount) return undefined;
    let isCurrent = true;
    void whenIdle(longestWait).then(() => isCurrent && setDrawnCount(drawnCount + rowsAtOnce));
    return () => {
      isCurrent = false;
    };
  }, [drawnCount, rowCount]);
  return drawnCount;
};

/** The areas with the first rows of the hall. */
const takeRows = (areas: readonly HallArea[], count: number) => {
  let rowsLeft = count;
  return areas.flatMap(({ area, rows }) => {
    const taken = rows.slice(0, Math.max(0, rowsLeft));
    rowsLeft -= rows.length;
    return taken.length > 0 ? { area, rows: taken } : [];
  });
};

const getSeatId = (target: EventTarget) =>
  (target as Element).closest<HTMLElement>("[data-seat]")?.dataset.seat ?? "";

interface SeatElementsProps {
  hall: Hall;
  /** By key. */
  onPress: (hallSeat: HallSeat) => unknown;
}

const css = cssBlock("wx-seat-picker-seats");

/**
 * An empty element for each seat, for the keyboard and screen readers. They come after the picture, as
 * guests look for a seat first. One of them is a tab stop; arrow keys move between them.
 */
export const SeatElements = ({ hall, onPress }: SeatElementsProps) => {
  const { i18n } = useUlkContext();
  const selectedSeats = use(SelectedSeatsContext);
  const container = useRef<HTMLDivElement>(null);
  const tabStop = useRef<string>(undefined);
  const drawnCount = useDrawnRowCount(hall.areas.reduce((sum, { rows }) => sum + rows.length, 0));

  const findElement = (seatId: string) =>
    container.current?.querySelector<HTMLElement>(`[data-seat="${CSS.escape(seatId)}"]`);

  const moveTabStop = (seatId: string) => {
    findElement(tabStop.current ?? "")?.setAttribute("tabindex", "-1");
    findElement(seatId)?.setAttribute("tabindex", "0");
    tabStop.current = seatId;
  };

  // A tap changes one or two elements of 800.
  useLayoutEffect(() => {
    const mark = (element: Element, isSelected: boolean) => {
      const hallSeat = hall.seats.get(getSeatId(element));
      if (!hallSeat) return;
      const state = {
        class: getSeatClassName(hallSeat, isSelected),
        "aria-pressed": String(isSelected),
      };
      // Each by itself: with a new state of the seat its row may have set the class already.
      for (const [name, value] of Object.entries(state))
        if (element.getAttribute(name) !== value) element.setAttribute(name, value);
    };
    const selected = new Set<Element | null | undefined>(
      selectedSeats.map(({ id }) => findElement(id)),
    );
    for (const element of container.current?.querySelectorAll("[aria-pressed='true']") ?? [])
      if (!selected.has(element)) mark(element, false);
    for (const element of selected) if (element) mark(element, true);
    if (!container.current?.querySelector("[tabindex='0']"))
      moveTabStop(selectedSeats[0]?.id ?? hall.seats.keys().next().value ?? "");
  }, [hall, selectedSeats, drawnCount]);

  const handleKeyDown = (event: KeyboardEvent) => {
    const hallSeat = hall.seats.get(getSeatId(event.target));
    if (!hallSeat) return;
    const isPress = event.key === "Enter" || event.key === " ";
    const next = findSeatForKey(event.key, [...hall.seats.values()], hallSeat);
    if (!isPress && !next) return;
    event.preventDefault();
    event.stopPropagation();
    if (isPress) onPress(hallSeat);
    const element = next && findElement(next.seat.id);
    // The browser would scroll the seat into the middle, and the hall would jump at every key.
    element?.focus({ preventScroll: true });
    element?.scrollIntoView({ block: "nearest", inline: "nearest" });
  };

  return (
    <div
      ref={container}
      className={css.block()}
      onKeyDown={handleKeyDown}
      // Also for a seat that was tapped.
      onFocus={({ target }: FocusEvent) => moveTabStop(getSeatId(target))}
    >
      {takeRows(hall.areas, drawnCount).map(({ area, rows }) => (
        <div key={area.number} role="group" aria-label={i18n.translatable(area.name)}>
          {rows.map((row) => (
            <SeatRow key={row.key} row={row} map={hall.map} />
          ))}
        </div>
      ))}
    </div>
  );
};
SeatElements.displayName = "SeatElements";
