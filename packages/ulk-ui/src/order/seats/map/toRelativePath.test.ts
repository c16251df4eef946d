/*
 * Checks that toRelativePath splits a path into its starting point and a rest without absolute
 * coordinates.
 */
import { expect, test } from "vitest";
import { toRelativePath } from "./toRelativePath.ts";

// In the first case H32 becomes h25.5, as 32 - 6.5 = 25.5, and V15 becomes v-15.5.
test.each([
  { what: "lines", path: "M6.5 15v15.5H32V15", x: 6.5, y: 15, relative: "v15.5h25.5v-15.5" },
  { what: "further points", path: "m1 2 3,4L5 5", x: 1, y: 2, relative: "l3 4l1 -1" },
  {
    what: "curves",
    path: "M1 1C2 2 3 3 5 6S7 8 9 9",
    x: 1,
    y: 1,
    relative: "c1 1 2 2 4 5s2 2 4 3",
  },
  { what: "short arcs", path: "M9 9A6 6 0 013 3z", x: 9, y: 9, relative: "a6 6 0 0 1 -6 -6z" },
  {
    what: "a second shape",
    path: "M1 1h2v2zM5 5h-.5.5",
    x: 1,
    y: 1,
    relative: "h2v2zm4 4h-0.5h0.5",
  },
])("a path can be drawn anywhere: $what", ({ path, x, y, relative }) =>
  expect(toRelativePath(path)).toEqual({ x, y, path: relative }),
);
