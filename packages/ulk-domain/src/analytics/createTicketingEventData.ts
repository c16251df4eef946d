/*
 * Builds one entry for each showtime with tickets in the order, joining the showtime with its
 * film, site and rating. Everything is read from the stores, so the tickets have to be saved in
 * the order first. An order without tickets gives an empty list.
 */
import { getCensorRating } from "../browsing/filmDetails.ts";
import { getFilm } from "../browsing/films.ts";
import { getShowtime } from "../browsing/showtimes.ts";
import { getSite } from "../browsing/sites.ts";
import { getOrderTicketsByShowtime } from "../order/contents/orderShowtimeContents.ts";
import { getTicketType } from "../order/contents/ticketTypes.ts";
import { getOrderSiteId } from "../order/lifecycle/currentOrder.ts";
import { fail } from "../records/fail.ts";
import { groupBy } from "../records/lists.ts";
import type { TicketingEventData } from "./AnalyticsClient.ts";
import { getShowtimeDateHour } from "./getShowtimeDateHour.ts";

/** Describes the tickets of the order in progress, showtime by showtime. */
export const createTicketingEventData = (): TicketingEventData[] =>
  Array.from(getOrderTicketsByShowtime(), ([showtimeId, lines]) => {
    // One missing showtime, film or site fails the whole list, not just its own entry.
    const showtime =
      getShowtime(showtimeId) ?? fail(`No showtime found for showtime id ${showtimeId}`);
    const film = getFilm(showtime.filmId) ?? fail(`Could not find film with ID ${showtime.filmId}`);
    const siteId = getOrderSiteId() ?? fail("No site ID found for tickets event data.");
    const site = getSite(siteId) ?? fail(`Could not find site with ID ${siteId}`);
    // Adult lines at 12.5 and 6.25 become one entry with quantity 2 and price 12.5, that of the
    // first. A rating that isn't found leaves censorRating undefined.
    return {
      siteName: site.name.text,
      showtime,
      film,
      showtimeDateHour: getShowtimeDateHour(showtime),
      censorRating: getCensorRating(film.censorRatingId ?? "")?.classification.text,
      tickets: Array.from(
        groupBy(lines, ({ ticketTypeId }) => ticketTypeId),
        ([ticketTypeId, group]) => ({
          type: getTicketType(showtimeId, ticketTypeId).description.text,
          quantity: group.length,
          price: group[0].price.valueIncludingTax,
        }),
      ),
    };
  });
