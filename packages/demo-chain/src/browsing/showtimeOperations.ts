import type { ShowtimesAnswer } from "ulk-domain/sales-api/contract";
import { listIn, operations } from "../chain/operations.ts";
import { relatedToShowtimes, showtimesOn } from "./schedule.ts";

export const showtimeOperations = operations({
  "GET showtimes/by-business-date/{businessDate}": ({ chain, path, query }): ShowtimesAnswer => {
    const filmIds = listIn(query, "filmIds");
    const showtimes = listIn(query, "siteIds")
      .flatMap((siteId) => showtimesOn(chain, siteId, path.businessDate))
      .filter(
        (one) =>
          Date.parse(one.schedule.endsAt) > chain.now() &&
          (filmIds.length === 0 || filmIds.includes(one.filmId)),
      );
    return { showtimes, relatedData: relatedToShowtimes(chain, showtimes) };
  },
});
