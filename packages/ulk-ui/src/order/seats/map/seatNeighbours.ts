import type { Rectangle } from "./seatGeometry.ts";

type Axis = "x" | "y";
const lengths = { x: "width", y: "height" } as const;
const otherAxis = { x: "y", y: "x" } as const;

const getEnd = (seat: Rectangle, axis: Axis) => seat[axis] + seat[lengths[axis]];
const getCentre = (seat: Rectangle, axis: Axis) => seat[axis] + seat[lengths[axis]] / 2;

/** By more than a pixel, as neighbours may touch. */
const isLevel = (one: Rectangle, other: Rectangle, axis: Axis) =>
  Math.min(getEnd(one, axis), getEnd(other, axis)) - Math.max(one[axis], other[axis]) > 1;

const getDistance = (one: Rectangle, other: Rectangle) =>
  Math.hypot(
    getCentre(one, "x") - getCentre(other, "x"),
    getCentre(one, "y") - getCentre(other, "y"),
  );

const steps = {
  ArrowLeft: { axis: "x", direction: -1 },
  ArrowRight: { axis: "x", direction: 1 },
  ArrowUp: { axis: "y", direction: -1 },
  ArrowDown: { axis: "y", direction: 1 },
} as const;

const findNearest = <Seat extends Rectangle>(seats: readonly Seat[], from: Rectangle) =>
  seats.reduce<Seat | undefined>(
    (nearest, seat) =>
      nearest && getDistance(nearest, from) <= getDistance(seat, from) ? nearest : seat,
    undefined,
  );

/**
 * The seat that a key leads to: with an arrow the nearest one in the same row or column if there is any,
 * otherwise the nearest in that direction. The seats are in reading order.
 */
export const findSeatForKey = <Seat extends Rectangle>(
  key: string,
  seats: readonly Seat[],
  from: Seat,
) => {
  if (key === "Home") return seats[0];
  if (key === "End") return seats.at(-1);
  const { axis, direction } = steps[key as keyof typeof steps] ?? {};
  if (!axis) return undefined;
  const others = seats.filter((seat) =>
    direction < 0 ? getCentre(seat, axis) < from[axis] : getCentre(seat, axis) > getEnd(from, axis),
  );
  const inLine = others.filter((seat) => isLevel(seat, from, otherAxis[axis]));
  return findNearest(inLine.length > 0 ? inLine : others, from) ?? from;
};
