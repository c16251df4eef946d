/*
 * Draws a single seat as a nested `svg` with a background, an icon from the sprite and, if the
 * look asks for it and the seat has one, a label. The look depends on the seat, the settings and
 * the two optional flags.
 */
import { memo } from "react";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import { seatCss } from "../appearance/seatClasses.ts";
import type { HallSeat } from "./createHall.ts";
import { getSeatContentPlaces } from "./seatGeometry.ts";
import { getSeatLook } from "./seatLook.ts";

interface SeatPickerSeatProps {
  hallSeat: HallSeat;
  config: SeatPickerConfig;
  isSelected?: boolean;
  isHovered?: boolean;
}

/** A seat that is drawn by itself: a chosen one, or one whose icon can't be repeated by paths. */
export const SeatPickerSeat = memo((props: SeatPickerSeatProps) => {
  const { hallSeat, config, isSelected, isHovered } = props;
  const { x, y, width, height, seat } = hallSeat;
  // Without the flags this is the look of a seat at rest. The classes, the style and the icon all
  // come from this one call, so they agree with each other.
  const { className, style, appearance } = getSeatLook(hallSeat, config, isSelected, isHovered);
  // These places are relative to the seat, since the nested `svg` is already at its position: an
  // icon at 3 in a seat at 100 appears at 103.
  const { icon, label } = getSeatContentPlaces(seat.type, hallSeat, appearance, config);
  return (
    <svg {...{ className, style, x, y, width, height }}>
      <rect className={seatCss.element("background")} width={width} height={height} />
      <use
        className={seatCss.element("icon")}
        href={`#wx-icon_${appearance.iconName}`}
        x={icon.x}
        y={icon.y}
        width={icon.size}
        height={icon.size}
      />
      {appearance.showLabels && seat.label && (
        <text className={seatCss.element("label")} x={label.x} y={label.y}>
          {seat.label}
        </text>
      )}
    </svg>
  );
});
SeatPickerSeat.displayName = "SeatPickerSeat";
