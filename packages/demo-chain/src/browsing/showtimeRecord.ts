/*
 * Makes the sales API's record of a showtime from a planned showing. The showing counts in days
 * and minutes, which are placed on the cinema's local clock and written out as times with its
 * zone. Seating and delivery follow from the hall's plan and the cinema, and booking restrictions
 * from the film's release. The schedule caches the result, so nothing here may depend on orders.
 */
import type { Showtime, Site } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { atLocalTime, minute, toZonedText } from "../chain/time.ts";
import { isSoldOutEarly } from "../seats/houseSeats.ts";
import { plans } from "../seats/plans.ts";
import type { PlannedArea } from "../seats/plans.ts";
import { advanceBookingRulesOf, membersOnlyRuleId } from "./advanceBooking.ts";
import { dateOf } from "./days.ts";
import { minutesOfAdvertisements } from "./programme.ts";
import type { Showing } from "./programme.ts";

/** How long after its release a film is still sold under its advance booking rule. */
const daysUnderRule = 7;
/**
 * Counts towards the end of the showtime but not of the film: a guest still in the auditorium is
 * in a running showtime.
 */
const minutesToLeave = 5;
/** The evening showtime on the Schauburg's sofas. */
const membersOnly = /^schauburg-3-\d+-3$/;

const startOf = (chain: Chain, site: Site, { day, start }: Showing) =>
  atLocalTime(dateOf(chain, day), start, site.ianaTimeZoneName);

/** When the auditorium is empty again, in milliseconds. */
export const endOf = (chain: Chain, site: Site, showing: Showing) =>
  startOf(chain, site, showing) +
  (minutesOfAdvertisements + showing.film.minutes + minutesToLeave) * minute;

/**
 * The rule for members goes first and replaces one for the film. Otherwise a film released on day
 * 5 that has a rule keeps it through day 11 and loses it on day 12.
 */
const advanceBookingRuleOf = (chain: Chain, { id, film, day }: Showing) => {
  if (membersOnly.test(id)) return membersOnlyRuleId;
  const hasRule = advanceBookingRulesOf(chain).has(film.id) && day < film.release + daysUnderRule;
  return hasRule ? film.id : undefined;
};

export const toShowtime = (chain: Chain, site: Site, showing: Showing): Showtime => {
  const { id, film, hall, day, attributeIds, eventId } = showing;
  const start = startOf(chain, site, showing);
  const at = (milliseconds: number) => toZonedText(milliseconds, site.ianaTimeZoneName);
  const after = (minutes: number) => at(start + minutes * minute);
  // Minutes from the start of the showtime. A film of 107 minutes ends after 20 + 107 = 127, the
  // showtime after 132, and delivery to the seats stops after 97.
  const filmEnd = minutesOfAdvertisements + film.minutes;
  const areas: PlannedArea[] = plans[hall.plan];
  // One area with rows is enough to make the whole showtime allocated, and every area category
  // below gets this same value.
  const isAllocatedSeating = areas.some(({ rows }) => rows.length > 0);
  const isServed = isAllocatedSeating && site.allowedItemDeliveryMethods.includes("InSeatDelivery");
  const filmAdvanceBookingRuleId = advanceBookingRuleOf(chain, showing);
  return {
    id,
    filmId: film.id,
    siteId: site.id,
    screenId: hall.id,
    seatLayoutId: hall.seatLayoutId,
    eventId,
    attributeIds,
    schedule: {
      businessDate: dateOf(chain, day),
      startsAt: after(0),
      endsAt: at(endOf(chain, site, showing)),
      filmStartsAt: after(minutesOfAdvertisements),
      filmEndsAt: after(filmEnd),
      inSeatItemDelivery: isServed
        ? { startsAt: after(-15), endsAt: after(filmEnd - 30) }
        : undefined,
    },
    areaCategories: areas.map(({ category }) => ({ areaCategoryId: category, isAllocatedSeating })),
    isSoldOut: isSoldOutEarly(id),
    isAllocatedSeating,
    restrictions: filmAdvanceBookingRuleId ? ["FilmAdvanceBookingRule"] : [],
    filmAdvanceBookingRuleId,
  };
};
