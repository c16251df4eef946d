import type { Showtime, ShowtimesAnswer } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { atLocalTime, toZonedText } from "../chain/time.ts";
import { plans } from "../seats/plans.ts";
import {
  advanceBookingRulesOf,
  attributesOf,
  eventsOf,
  filmsOf,
  genresOf,
  hallsOf,
  peopleOf,
  ratingsOf,
  screensOf,
  sitesOf,
} from "./catalogue.ts";
import { pick } from "./pick.ts";

const daysOf = perChain(() => new Map<string, Showtime[]>());

const createDay = (chain: Chain, siteId: string, businessDate: string): Showtime[] => {
  const zone = sitesOf(chain).get(siteId)?.ianaTimeZoneName;
  if (!zone) return [];
  const films = [...filmsOf(chain).values()].filter((film) => film.releaseDate <= businessDate);
  const halls = [...hallsOf(chain).values()].filter((hall) => hall.siteId === siteId);
  return halls.flatMap((hall, index) =>
    [14, 17, 20, 22.5].flatMap((hour, slot): Showtime[] => {
      const film = films[(index + slot) % films.length];
      if (!film) return [];
      const start = atLocalTime(businessDate, hour * 60, zone);
      const at = (minutes: number) => toZonedText(start + minutes * 60_000, zone);
      return [
        {
          id: `${siteId}-${businessDate}-${index + 1}${slot + 1}`,
          filmId: film.id,
          siteId,
          screenId: hall.id,
          seatLayoutId: hall.id,
          attributeIds: [],
          schedule: {
            businessDate,
            startsAt: at(0),
            filmStartsAt: at(20),
            filmEndsAt: at(20 + film.runtimeInMinutes),
            endsAt: at(30 + film.runtimeInMinutes),
          },
          areaCategories: plans[hall.plan].map(({ category }) => ({
            areaCategoryId: category,
            isAllocatedSeating: true,
          })),
          isSoldOut: false,
          isAllocatedSeating: true,
          restrictions: [],
        },
      ];
    }),
  );
};

/** All showtimes of a cinema's day, whether they are over or not. */
export const showtimesOn = (chain: Chain, siteId: string, businessDate: string): Showtime[] => {
  const key = `${siteId} ${businessDate}`;
  let day = daysOf(chain).get(key);
  if (!day) daysOf(chain).set(key, (day = createDay(chain, siteId, businessDate)));
  return day;
};

/** A showtime of any day, so that old orders can be read. */
export const findShowtime = (chain: Chain, showtimeId: string): Showtime | undefined => {
  const [, siteId = "", businessDate = ""] = /^(.+)-(\d{4}-\d\d-\d\d)-\d+$/.exec(showtimeId) ?? [];
  return businessDate && !Number.isNaN(Date.parse(businessDate))
    ? showtimesOn(chain, siteId, businessDate).find(({ id }) => id === showtimeId)
    : undefined;
};

export const relatedToShowtimes = (
  chain: Chain,
  showtimes: Showtime[],
): ShowtimesAnswer["relatedData"] => {
  const films = pick(
    filmsOf(chain),
    showtimes.map((one) => one.filmId),
  );
  const ids = (of: (showtime: Showtime) => string | undefined) => showtimes.map(of);
  return {
    films,
    sites: pick(
      sitesOf(chain),
      ids((one) => one.siteId),
    ),
    attributes: pick(
      attributesOf(chain),
      showtimes.flatMap((one) => one.attributeIds),
    ),
    censorRatings: pick(
      ratingsOf(chain),
      films.map((film) => film.censorRatingId),
    ),
    genres: pick(
      genresOf(chain),
      films.flatMap((film) => film.genreIds),
    ),
    castAndCrew: pick(
      peopleOf(chain),
      films.flatMap(({ actors, directors }) =>
        [...actors, ...directors].map((one) => one.castAndCrewMemberId),
      ),
    ),
    screens: pick(
      screensOf(chain),
      ids((one) => one.screenId),
    ),
    filmAdvanceBookingRules: pick(
      advanceBookingRulesOf(chain),
      ids((one) => one.filmAdvanceBookingRuleId),
    ),
    events: pick(
      eventsOf(chain),
      ids((one) => one.eventId),
    ),
  };
};
