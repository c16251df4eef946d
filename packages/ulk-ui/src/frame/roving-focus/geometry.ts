/**
 * Chooses an item by the position of its box on the screen, for moves in a direction and for both
 * ends of a group. Callers pass pairs of an item and its box, measured beforehand, and get back
 * the item, or undefined if there is none. Each choice is a search for the minimum with its own
 * comparison.
 */
export const Direction = { Left: "left", Right: "right", Up: "up", Down: "down" } as const;
export type Direction = (typeof Direction)[keyof typeof Direction];

type Box = Pick<DOMRect, "left" | "right" | "top" | "bottom">;
type Measured<Item> = readonly [item: Item, box: Box];

const centreX = ({ left, right }: Box) => (left + right) / 2;
const centreY = ({ top, bottom }: Box) => (top + bottom) / 2;

/** More than a pixel, as neighbours may touch. */
const isOverlap = (start: number, end: number) => end - start > 1;
/**
 * Rows are told by overlap, not by equal tops: boxes from 0 to 40 and from 10 to 50 share a row,
 * while 0 to 40 and 39.5 to 80 don't, as they overlap by half a pixel.
 */
const isSameRow = (one: Box, other: Box) =>
  isOverlap(Math.max(one.top, other.top), Math.min(one.bottom, other.bottom));
const isSameColumn = (one: Box, other: Box) =>
  isOverlap(Math.max(one.left, other.left), Math.min(one.right, other.right));

/**
 * A candidate is beyond an edge when its centre is, so neighbours that touch or overlap slightly
 * still count. From a box between 40 and 80, one between 0 and 40 is to the left, as its centre is
 * 20.
 */
const towards: Record<
  Direction,
  { isBeyond: (candidate: Box, from: Box) => boolean; isInLine: typeof isSameRow }
> = {
  left: { isBeyond: (candidate, from) => centreX(candidate) < from.left, isInLine: isSameRow },
  right: { isBeyond: (candidate, from) => centreX(candidate) > from.right, isInLine: isSameRow },
  up: { isBeyond: (candidate, from) => centreY(candidate) < from.top, isInLine: isSameColumn },
  down: { isBeyond: (candidate, from) => centreY(candidate) > from.bottom, isInLine: isSameColumn },
};

/** The distance between the nearest edges; 0 if the boxes overlap. */
const getEdgeDistance = (one: Box, other: Box) =>
  Math.hypot(
    Math.max(0, one.left - other.right, other.left - one.right),
    Math.max(0, one.top - other.bottom, other.top - one.bottom),
  );
/**
 * Decides between boxes at the same edge distance, such as several that touch the starting box.
 */
const getCentreDistance = (one: Box, other: Box) =>
  Math.hypot(centreX(one) - centreX(other), centreY(one) - centreY(other));

/**
 * `compare` is negative if the first box is better. On a tie the earlier item stays; an empty list
 * gives undefined.
 */
const findMinimum = <Item>(
  items: readonly Measured<Item>[],
  compare: (one: Box, other: Box) => number,
) =>
  items.reduce<Measured<Item> | undefined>(
    (least, item) => (least && compare(least[1], item[1]) <= 0 ? least : item),
    undefined,
  )?.[0];

/** The next one in this direction: in the same row or column if possible, otherwise the nearest. */
export const findNext = <Item>(items: readonly Measured<Item>[], from: Box, to: Direction) => {
  const { isBeyond, isInLine } = towards[to];
  // If nothing lies beyond the edge, the result is undefined: there is no wrapping round to the
  // other side.
  const candidates = items.filter(([, box]) => isBeyond(box, from));
  const inLine = candidates.filter(([, box]) => isInLine(box, from));
  // The centre distance is only compared when the edge distances differ by exactly 0.
  return findMinimum(
    inLine.length > 0 ? inLine : candidates,
    (one, other) =>
      getEdgeDistance(one, from) - getEdgeDistance(other, from) ||
      getCentreDistance(one, from) - getCentreDistance(other, from),
  );
};

/** In reading order. */
export const findFirst = <Item>(items: readonly Measured<Item>[]) =>
  findMinimum(items, (one, other) =>
    isSameRow(one, other) ? one.left - other.left : one.top - other.top,
  );

/**
 * The mirror image of `findFirst`: the furthest right within a row, otherwise the lowest.
 */
export const findLast = <Item>(items: readonly Measured<Item>[]) =>
  findMinimum(items, (one, other) =>
    isSameRow(one, other) ? other.right - one.right : other.bottom - one.bottom,
  );
