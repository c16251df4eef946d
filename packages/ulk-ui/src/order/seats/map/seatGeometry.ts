import { SeatType } from "ulk-domain/sales-api/contract";
import type { SeatLayout, SeatLayoutArea, SeatPosition } from "ulk-domain/sales-api/contract";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import { RowLabelShape, ScreenPosition } from "../../../frame/settings/seatPickerVocabulary.ts";
import type { SeatAppearance } from "../../../frame/settings/seatPickerVocabulary.ts";
import { SvgPathBuilder } from "./SvgPathBuilder.ts";

// A layout is given in hundredths of the hall, with the screen at the bottom. It is drawn in pixels,
// and usually rotated so that the screen is at the top.

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Boundary = SeatLayoutArea["boundary"];

const isScreenAtTop = ({ screen }: SeatPickerConfig) => screen.position === ScreenPosition.Top;

const getCellWidth = ({ boundary, columnCount }: SeatLayoutArea) =>
  (boundary.right - boundary.left) / columnCount;
const getCellHeight = ({ boundary, rowCount }: SeatLayoutArea) =>
  (boundary.bottom - boundary.top) / rowCount;

/** Pixels for a hundredth of the hall, so that even the smallest seat can be tapped. */
export const getSeatMapScaleFactor = ({ areas }: SeatLayout, { seats }: SeatPickerConfig) => {
  // Areas without numbered seats have no columns.
  const cells = areas
    .map((area) => Math.min(getCellWidth(area), getCellHeight(area)))
    .filter((cell) => cell > 0);
  return (seats.minimumSize + 2 * seats.margin) / Math.min(...cells);
};

/** In whole pixels, rounded up; but 44.000000001 is an inexact 44. */
export const scaleLength = (length: number, scale: number) =>
  Math.ceil(Math.round(length * scale * 1e6) / 1e6);

export const getRowLabelsWidth = ({ rowLabels }: SeatPickerConfig) =>
  rowLabels.size + 2 * rowLabels.margin;

/** The drawing's size in pixels, and where it starts in the layout. */
export const getMapRectangle = (
  scale: number,
  { left, right, top }: SeatLayout["boundary"],
  config: SeatPickerConfig,
): Rectangle => {
  const { screen, map } = config;
  return {
    ...(isScreenAtTop(config) ? { x: 100 - right, y: 0 } : { x: left, y: top }),
    // A strip at the right balances the row labels at the left.
    width: scaleLength(right - left, scale) + getRowLabelsWidth(config),
    height: scaleLength(100 - top, scale) + screen.height + screen.margin + 2 * map.paddingY,
  };
};

const getHorizontalExtent = (
  { left, right }: Pick<Boundary, "left" | "right">,
  map: Rectangle,
  scale: number,
  config: SeatPickerConfig,
) => ({
  x: scaleLength((isScreenAtTop(config) ? 100 - right : left) - map.x, scale),
  width: scaleLength(right - left, scale),
});

export const getAreaRectangle = (
  boundary: Boundary,
  map: Rectangle,
  scale: number,
  config: SeatPickerConfig,
): Rectangle => {
  const {
    screen,
    map: { paddingY },
  } = config;
  const { top, bottom } = boundary;
  const isRotated = isScreenAtTop(config);
  return {
    ...getHorizontalExtent(boundary, map, scale, config),
    y:
      scaleLength((isRotated ? 100 - bottom : top) - map.y, scale) +
      paddingY +
      (isRotated ? screen.height + screen.margin : 0),
    height: scaleLength(bottom - top, scale),
  };
};

/** The parts of a sofa touch each other; only its ends have a margin. */
const getSideMargins = (type: SeatType, isRotated: boolean) => {
  if (type === SeatType.SofaMiddle) return { left: 0, right: 0 };
  if (type !== SeatType.SofaLeft && type !== SeatType.SofaRight) return { left: 1, right: 1 };
  return (type === SeatType.SofaLeft) === isRotated ? { left: 1, right: 0 } : { left: 0, right: 1 };
};

/** Relative to the seat's area. */
export const getSeatRectangle = (
  type: SeatType,
  { columnNumber, rowNumber }: Pick<SeatPosition, "columnNumber" | "rowNumber">,
  area: SeatLayoutArea,
  scale: number,
  config: SeatPickerConfig,
): Rectangle => {
  const isRotated = isScreenAtTop(config);
  const { margin } = config.seats;
  const [cellWidth, cellHeight] = [getCellWidth(area), getCellHeight(area)];
  const column = isRotated ? area.columnCount - columnNumber : columnNumber - 1;
  const row = isRotated ? area.rowCount - rowNumber : rowNumber - 1;
  const { left, right } = getSideMargins(type, isRotated);
  return {
    x: scaleLength(column * cellWidth, scale) + left * margin,
    y: scaleLength(row * cellHeight, scale) + margin,
    width: scaleLength(cellWidth, scale) - (left + right) * margin,
    height: scaleLength(cellHeight, scale) - 2 * margin,
  };
};

/** The icon's square and the label's centre in a seat. Older icons of sofas fill their outer half. */
export const getSeatContentPlaces = (
  type: SeatType,
  { width, height }: Pick<Rectangle, "width" | "height">,
  { labelOffsetX = 0, labelOffsetY = 0 }: SeatAppearance,
  { seats: { legacyMode } }: SeatPickerConfig,
) => {
  const size = Math.min(width, height);
  const isAt = (end: SeatType) => legacyMode && type === end;
  let x = (width - size) / 2;
  if (isAt(SeatType.SofaRight)) x = 0;
  if (isAt(SeatType.SofaLeft)) x = width - size;
  return {
    icon: { x, y: (height - size) / 2, size },
    label: { x: x + size / 2 + labelOffsetX, y: height / 2 + labelOffsetY },
  };
};

export const getScreenRectangle = (
  boundary: SeatLayout["screenBoundary"],
  map: Rectangle,
  scale: number,
  config: SeatPickerConfig,
): Rectangle => {
  const { height } = config.screen;
  const { paddingY } = config.map;
  return {
    ...getHorizontalExtent(boundary, map, scale, config),
    y: isScreenAtTop(config) ? paddingY : map.height - height - paddingY,
    height,
  };
};

/** The side towards the seats is the narrow one. */
export const buildScreenPath = (width: number, height: number, config: SeatPickerConfig) => {
  const { bevelOffset } = config.screen;
  const path = new SvgPathBuilder();
  if (isScreenAtTop(config))
    path
      .moveTo(0, 0, true)
      .drawHorizontalLineTo(width, true)
      .drawLineTo(width - bevelOffset, height, true)
      .drawHorizontalLineTo(bevelOffset, true)
      .drawLineTo(0, 0, true);
  else
    path
      .moveTo(bevelOffset, 0, true)
      .drawHorizontalLineTo(width - bevelOffset, true)
      .drawLineTo(width, height, true)
      .drawHorizontalLineTo(0, true)
      .drawLineTo(bevelOffset, 0, true);
  return path.closePath().toString();
};

interface RowLabelRectangle extends Rectangle {
  key: string;
  label: string;
  cornerRadius: number;
  strokeWidth: number;
}

/** Areas side by side share their labels, where their rows are level. */
export const getRowLabelRectangles = (
  { areas }: SeatLayout,
  scale: number,
  config: SeatPickerConfig,
  map: Rectangle,
): RowLabelRectangle[] => {
  const { size, margin, shape, borderRadius, borderWidth } = config.rowLabels;
  const labels = areas.flatMap((area) => {
    const { y } = getAreaRectangle(area.boundary, map, scale, config);
    const rows = (area.rows ?? []).filter(({ seats }) => seats.length > 0);
    return rows.map(({ number, label }) => {
      const position = { rowNumber: number, columnNumber: 1 };
      const seat = getSeatRectangle(SeatType.Normal, position, area, scale, config);
      return {
        key: `${area.number}_${number}`,
        label,
        x: margin,
        y: y + seat.y + (seat.height - size) / 2,
        width: size,
        height: size,
        cornerRadius: shape === RowLabelShape.Round ? size / 2 : borderRadius,
        strokeWidth: borderWidth,
      };
    });
  });
  const kept: RowLabelRectangle[] = [];
  for (const label of labels.toSorted((one, other) => one.y - other.y)) {
    const last = kept.at(-1);
    if (!last || label.y >= last.y + last.height) kept.push(label);
  }
  return kept;
};
