/*
 * Draws a label with a background for each row, in a picture of its own apart from the seats. The
 * rectangles come from the same layout and scale as the hall.
 */
import { memo } from "react";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { Hall } from "./createHall.ts";
import { getRowLabelRectangles, getRowLabelsWidth } from "./seatGeometry.ts";

const css = cssBlock("wx-seat-picker-row-label");

export const SeatPickerRowLabels = memo(({ hall }: { hall: Hall }) => {
  // The `viewBox` takes its height from the map. Labels are level with their rows only while both
  // pictures are shown at the same scale.
  const { data, map, scale, config } = hall;
  return (
    <svg viewBox={`0 0 ${getRowLabelsWidth(config)} ${map.height}`} aria-hidden="true">
      {getRowLabelRectangles(data.seatLayout, scale, config, map).map((row) => (
        <g key={row.key} className={css.block()} transform={`translate(${row.x} ${row.y})`}>
          <rect
            className={css.element("background")}
            width={row.width}
            height={row.height}
            rx={row.cornerRadius}
            strokeWidth={row.strokeWidth}
          />
          <text className={css.element("text")} x={row.width / 2} y={row.height / 2}>
            {row.label}
          </text>
        </g>
      ))}
    </svg>
  );
});
SeatPickerRowLabels.displayName = "SeatPickerRowLabels";
