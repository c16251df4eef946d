import { expect, test } from "vitest";
import { findSeatForKey } from "./seatNeighbours.ts";

/** Row B starts one seat further right; row C is longer than the others, and level with the side seat D1. */
const hall = ["A1 A2 A3", "-- B2 B3", "C1 C2 C3 C4", "-- -- -- -- -- -- D1"].flatMap((row, index) =>
  row.split(" ").map((name, column) => ({
    name,
    x: column * 40,
    y: Math.min(index, 2) * 40,
    width: 40,
    height: 40,
  })),
);
const seats = hall.filter(({ name }) => name !== "--");

test.each([
  { from: "A1", key: "ArrowRight", to: "A2" },
  { from: "A2", key: "ArrowDown", to: "B2" },
  { from: "B2", key: "ArrowLeft", to: "A1" },
  { from: "A1", key: "ArrowLeft", to: "A1" },
  { from: "C4", key: "ArrowUp", to: "B3" },
  { from: "B3", key: "ArrowRight", to: "C4" },
  { from: "C4", key: "ArrowRight", to: "D1" },
  { from: "B2", key: "Home", to: "A1" },
  { from: "B2", key: "End", to: "D1" },
  { from: "B2", key: "x", to: undefined },
])("$key leads from $from to $to", ({ from, key, to }) => {
  const start = seats.find(({ name }) => name === from)!;
  expect(findSeatForKey(key, seats, start)?.name).toBe(to);
});
