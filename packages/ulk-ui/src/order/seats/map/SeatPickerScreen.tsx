import { memo } from "react";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { Hall } from "./createHall.ts";
import { buildScreenPath, getScreenRectangle } from "./seatGeometry.ts";

const css = cssBlock("wx-seat-picker-screen");

export const SeatPickerScreen = memo(({ hall, name }: { hall: Hall; name: string }) => {
  const { data, map, scale, config } = hall;
  const place = getScreenRectangle(data.seatLayout.screenBoundary, map, scale, config);
  const { width, height } = place;
  return (
    <svg className={css.block()} {...place}>
      <path className={css.element("background")} d={buildScreenPath(width, height, config)} />
      {name && (
        <text className={css.element("text")} x={width / 2} y={height / 2}>
          {name}
        </text>
      )}
    </svg>
  );
});
SeatPickerScreen.displayName = "SeatPickerScreen";
