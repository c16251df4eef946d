/*
 * Checks the seat plans through the layouts of a new chain. Each case takes a hall that has the
 * plan, builds its layout and tests the number of seats, the last row and the groups of
 * neighbouring seats.
 */
import type { Seat } from "ulk-domain/sales-api/contract";
import { expect, it } from "vitest";
import { hallsOf } from "../browsing/chainCinemas.ts";
import { createChain } from "../chain/chain.ts";
import { layoutOf, seatsOf } from "./layouts.ts";
import type { PlanName } from "./plans.ts";

const chain = createChain();

it.each<{ plan: PlanName; guests: number; lastRow: string }>([
  { plan: "grand", guests: 800, lastRow: "Z" },
  { plan: "medium", guests: 180, lastRow: "M" },
  { plan: "gallery", guests: 148, lastRow: "M" },
  { plan: "lounge", guests: 44, lastRow: "E" },
])("has $guests different seats ($plan)", ({ plan, guests, lastRow }) => {
  const hall = [...hallsOf(chain).values()].find((one) => one.plan === plan);
  const layout = layoutOf(chain, hall?.seatLayoutId ?? "");
  const seats = [...seatsOf(layout).values()];
  const placeOf = ({ areaNumber, rowNumber, columnNumber }: Seat["position"]) =>
    [areaNumber, rowNumber, columnNumber].join();
  // Two seats in the same place would make this set smaller than `guests`. So would two seats with
  // the same id, since `seatsOf` keeps one seat for each id.
  expect(new Set(seats.map(({ position }) => placeOf(position))).size).toBe(guests);
  // The last row is the first of its area: rows are counted towards the screen.
  expect(seats.at(-1)).toMatchObject({ rowLabel: lastRow, position: { rowNumber: 1 } });

  for (const { id, type, position, seatGroupIds } of seats) {
    const neighbours = seatGroupIds.map((other) => seatsOf(layout).get(other));
    // Groups must be mutual. An id that isn't in the layout gives undefined and fails here too,
    // while a seat without a group passes.
    expect(neighbours.every((one) => one?.seatGroupIds.includes(id))).toBe(true);
    // Columns are counted from the right: the left end of a sofa has the highest.
    if (type === "SofaLeft")
      for (const one of neighbours)
        expect(one?.position.columnNumber).toBeLessThan(position.columnNumber);
  }
});
