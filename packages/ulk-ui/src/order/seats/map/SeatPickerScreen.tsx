/*
 * Draws the screen of the hall as a shape filled with a gradient, with its name in the middle
 * unless that is empty.
 */
import { memo } from "react";
import { useOwnId } from "../../../forms/field/useOwnId.ts";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { Hall } from "./createHall.ts";
import { buildScreenPath, getScreenRectangle } from "./seatGeometry.ts";

const css = cssBlock("wx-seat-picker-screen");
const gradientCss = cssBlock("wx-seat-picker-screen-gradient");

export const SeatPickerScreen = memo(({ hall, name }: { hall: Hall; name: string }) => {
  const { data, map, scale, config } = hall;
  // The nested `svg` takes the whole rectangle as its attributes, so the path and the text inside
  // start from its own corner and need only width and height.
  const place = getScreenRectangle(data.seatLayout.screenBoundary, map, scale, config);
  const { width, height } = place;
  // The fill finds the gradient by this id, so it has to be unique in the document: with two
  // screens on a page, one could otherwise get the colours of the other.
  const gradientId = useOwnId(gradientCss.block());
  return (
    <svg className={css.block()} {...place}>
      <linearGradient id={gradientId} x1="0" y1="0" x2="0" y2="1">
        <stop offset="0%" className={gradientCss.element("color-one")} />
        <stop offset="100%" className={gradientCss.element("color-two")} />
      </linearGradient>
      <path
        className={css.element("background")}
        d={buildScreenPath(width, height, config)}
        fill={`url(#${gradientId})`}
      />
      {name && (
        <text className={css.element("text")} x={width / 2} y={height / 2}>
          {name}
        </text>
      )}
    </svg>
  );
});
SeatPickerScreen.displayName = "SeatPickerScreen";
