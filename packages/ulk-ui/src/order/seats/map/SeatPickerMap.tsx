/*
 * Shows the hall as an SVG picture with the seat elements beside it, and turns clicks and mouse
 * moves into seats. Both go through one lookup, which takes the seat element under the pointer or
 * else works out the position in the picture. Chosen seats and the hovered one are drawn again
 * after the areas, because SVG paints later elements on top. Keyboard presses come from the seat
 * elements and reach the same `onTap`.
 */
import { memo, use, useRef, useState } from "react";
import type { MouseEvent, PointerEvent } from "react";
import { isSeatSelectable } from "ulk-domain/seats";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { findSeatAt } from "./createHall.ts";
import type { Hall, HallSeat } from "./createHall.ts";
import { SeatElements } from "./SeatElements.tsx";
import { SeatPickerArea } from "./SeatPickerArea.tsx";
import { SeatPickerScreen } from "./SeatPickerScreen.tsx";
import { SeatPickerSeat } from "./SeatPickerSeat.tsx";
import { SelectedSeatsContext } from "./SelectedSeatsContext.ts";
import "./SeatPickerMap.css";

interface SeatPickerMapProps {
  hall: Hall;
  screenName: string;
  /** Undefined for a tap beside the seats. */
  onTap: (hallSeat: HallSeat | undefined) => unknown;
}

const css = cssBlock("wx-seat-picker-map");

const SelectedSeats = ({ hall }: { hall: Hall }) =>
  use(SelectedSeatsContext).map(({ id }) => {
    // A chosen seat that isn't in this hall draws nothing.
    const hallSeat = hall.seats.get(id);
    return (
      hallSeat && <SeatPickerSeat key={id} hallSeat={hallSeat} config={hall.config} isSelected />
    );
  });
SelectedSeats.displayName = "SelectedSeats";

/** Has the hover colours of the chain, if there are any. */
const HoveredSeat = ({ hall, hallSeat }: { hall: Hall; hallSeat: HallSeat }) => {
  // This compares objects, not ids: the context has to hold the same seat objects as the hall.
  const isSelected = use(SelectedSeatsContext).includes(hallSeat.seat);
  return <SeatPickerSeat {...{ hallSeat, isSelected }} config={hall.config} isHovered />;
};
HoveredSeat.displayName = "HoveredSeat";

/** The hall as a picture, with an element for each seat over it. */
export const SeatPickerMap = memo(({ hall, screenName, onTap }: SeatPickerMapProps) => {
  const { map, areas, config } = hall;
  const picture = useRef<SVGSVGElement>(null);
  const [hovered, setHovered] = useState<HallSeat>();

  const findSeat = ({ target, clientX, clientY }: MouseEvent) => {
    // The target may be any element within the map, so the nearest one with a seat id counts.
    const seatId = (target as Element).closest<HTMLElement>("[data-seat]")?.dataset.seat;
    if (seatId !== undefined) return hall.seats.get(seatId);
    // Guests may tap before the elements are there.
    const { left = 0, top = 0, width = 1 } = picture.current?.getBoundingClientRect() ?? {};
    // From pixels on the screen to units of the map: a map of 1000 shown 500 wide gives 2, so a
    // tap 100 pixels from the left is at 200. The one factor serves both directions, as the
    // picture keeps the proportions of its `viewBox`.
    const scale = map.width / width;
    return findSeatAt(hall, (clientX - left) * scale, (clientY - top) * scale);
  };

  const handleClick = async (event: MouseEvent) => {
    // Found before the wait, so that the focus can go back to it once `onTap` has finished. A tap
    // that hit no seat element leaves the focus alone.
    const element = (event.target as Element).closest<HTMLElement>("[data-seat]");
    await onTap(findSeat(event));
    // A question may have had the focus.
    element?.focus({ preventScroll: true });
  };

  const handlePointerMove = (event: PointerEvent) => {
    // Touch and pen have no hover, and a pressed button may mean that the hall is being dragged.
    // The last hovered seat stays as it is meanwhile.
    if (event.pointerType !== "mouse" || event.buttons > 0) return;
    const hallSeat = findSeat(event);
    // Seats that can't be selected clear the hover, as does a place beside the seats. Moves within
    // one seat element set the same object again, which React takes as no change.
    setHovered(hallSeat && isSeatSelectable(hallSeat.state) ? hallSeat : undefined);
  };

  return (
    <div
      onClick={(event) => void handleClick(event)}
      onPointerMove={handlePointerMove}
      onPointerLeave={() => setHovered(undefined)}
    >
      <svg
        ref={picture}
        className={css.block()}
        viewBox={`0 0 ${map.width} ${map.height}`}
        aria-hidden="true"
      >
        <SeatPickerScreen hall={hall} name={screenName} />
        {areas.map((hallArea) => (
          <SeatPickerArea key={hallArea.area.number} hallArea={hallArea} config={config} />
        ))}
        <SelectedSeats hall={hall} />
        {hovered && <HoveredSeat hall={hall} hallSeat={hovered} />}
      </svg>
      <SeatElements hall={hall} onPress={onTap} />
    </div>
  );
});
SeatPickerMap.displayName = "SeatPickerMap";
