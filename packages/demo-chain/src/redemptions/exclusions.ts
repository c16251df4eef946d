import type { DateTimeRange, Showtime } from "ulk-domain/sales-api/contract";
import { sitesOf } from "../browsing/catalogue.ts";
import { dateOf, dayOf } from "../browsing/days.ts";
import type { FilmId } from "../browsing/films.ts";
import { homeZone } from "../browsing/chainCinemas.ts";
import { repertoireOf } from "../browsing/repertoire.ts";
import type { Chain } from "../chain/chain.ts";
import { atLocalTime, toZonedText } from "../chain/time.ts";

/** Showtimes for which some discounts and vouchers aren't valid. */
export type Exclusion = "holidays" | "new films" | "strict distributors";

/** Counted in days since the chain opened, so that there is always one to come. */
const holidays = [3];

const daysOfNewFilm = 14;

/** Films whose distributors want the full price. */
const strictFilms: FilmId[] = ["octopus", "salt"];

const endOfDay = 24 * 60 - 1;

/** The first reason why the showtime is excluded; for a new film, with the excluded period. */
export const findExclusion = (
  chain: Chain,
  { filmId, siteId, schedule }: Showtime,
  exclusions: Exclusion[],
): { reason: Exclusion; filmUnavailableDateTimeRange?: DateTimeRange } | undefined => {
  const film = repertoireOf(chain).get(filmId);
  if (!film) return undefined;
  const day = dayOf(chain, schedule.businessDate);
  const lastDayOfNewFilm = film.release + daysOfNewFilm - 1;
  const applies: Record<Exclusion, boolean> = {
    holidays: holidays.includes(day),
    "new films": day <= lastDayOfNewFilm,
    "strict distributors": strictFilms.includes(film.picture),
  };
  const reason = exclusions.find((exclusion) => applies[exclusion]);
  if (reason !== "new films") return reason && { reason };

  const zone = sitesOf(chain).get(siteId)?.ianaTimeZoneName ?? homeZone;
  const at = (date: string, minutes: number) => toZonedText(atLocalTime(date, minutes, zone), zone);
  return {
    reason,
    filmUnavailableDateTimeRange: {
      startsAt: at(dateOf(chain, film.release), 0),
      endsAt: at(dateOf(chain, lastDayOfNewFilm), endOfDay),
    },
  };
};
