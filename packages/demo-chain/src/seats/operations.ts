/*
 * Answers two GET requests with a seat layout and the area categories and screen it refers to.
 * Both routes end in the same helper: one has the layout's id in its path, the other takes it from
 * the showtime.
 */
import type { SeatLayoutResponse } from "ulk-domain/sales-api/contract";
import { screensOf } from "../browsing/catalogue.ts";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { found, operations } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { areaCategoriesById } from "./areaCategories.ts";
import { layoutOf } from "./layouts.ts";

const layoutResponse = (chain: Chain, seatLayoutId: string): SeatLayoutResponse => {
  // Comes first, since the categories and the screen are looked up by ids that the layout holds.
  const seatLayout = layoutOf(chain, seatLayoutId);
  return {
    seatLayout,
    relatedData: {
      areaCategories: pick(
        areaCategoriesById,
        seatLayout.areas.map((area) => area.areaCategoryId),
      ),
      screen: found(screensOf(chain).get(seatLayout.screenId), "screen"),
    },
  };
};

export const seatLayoutOperations = operations({
  "GET seat-layouts/{seatLayoutId}": ({ chain, path }) => layoutResponse(chain, path.seatLayoutId),

  "GET showtimes/{showtimeId}/seat-layout": ({ chain, path }) =>
    layoutResponse(chain, found(findShowtime(chain, path.showtimeId), "showtime").seatLayoutId),
});
