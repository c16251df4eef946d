import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { chance } from "../chain/chance.ts";
import { getOrCreate } from "../chain/getOrCreate.ts";
import type { PlanName } from "../seats/plans.ts";
import { events } from "./events.ts";
import type { EventRow } from "./events.ts";
import { hallsByCinemaOf } from "./chainCinemas.ts";
import type { Hall } from "./chainCinemas.ts";
import { repertoireOf } from "./repertoire.ts";
import type { RepertoireFilm } from "./repertoire.ts";
import type { AttributeId } from "./terms.ts";

/** A planned showtime, from which the sales API's record is made. */
export interface Showing {
  id: string;
  film: RepertoireFilm;
  hall: Hall;
  /** Counted from the day the chain opened. */
  day: number;
  /** Minutes after midnight. */
  start: number;
  attributeIds: AttributeId[];
  eventId?: string;
}

const firstStart = 13 * 60 + 30;
const lastStart = 22 * 60 + 45;
const bedtime = 20 * 60;
const evening = 18 * 60;
export const minutesOfAdvertisements = 20;
const minutesOfCleaning = 25;

const hallAttributes: Partial<Record<PlanName, AttributeId>> = {
  grand: "loop",
  lounge: "sofa",
  dome: "dome",
};

/** The event that shows the film on that day. */
const eventOn = (day: number, { eventId = "" }: RepertoireFilm): EventRow | undefined => {
  const event = events[eventId];
  return event && day >= (event.from ?? day) && day <= (event.to ?? day) ? event : undefined;
};

const daysNew = 7;
const placeOfEvents = 3;

/** The films of a day by how often they run: new ones first, then as in the chain's lists. */
const createFilmsOfDay = (chain: Chain, day: number) => {
  const placeOf = (film: RepertoireFilm, place: number) => {
    if (day - film.release < daysNew) return -1;
    // An event opens with its films, however old they are.
    return eventOn(day, film)?.from === day ? placeOfEvents : place;
  };
  const all = [...repertoireOf(chain).values()]
    .filter(({ release }) => release <= day)
    .map((film, place) => ({ film, place: placeOf(film, place) }))
    .sort((one, other) => one.place - other.place)
    .map(({ film }) => film);
  return { all, late: all.filter(({ genres }) => !genres.includes("family")) };
};

const keptFilms = perChain(() => new Map<number, ReturnType<typeof createFilmsOfDay>>());

const filmsOfDay = (chain: Chain, day: number) =>
  getOrCreate(keptFilms(chain), day, () => createFilmsOfDay(chain, day));

const attributesOf = (
  film: RepertoireFilm,
  hall: Hall,
  day: number,
  slot: number,
  start: number,
) => {
  const version = film.versions[(Math.abs(day) + slot) % film.versions.length];
  const isMatinee = slot === 0 && hall.plan === "small";
  const all: (AttributeId | false | undefined)[] = [
    film.release === day && start >= evening && "premiere",
    eventOn(day, film)?.attribute,
    version !== "-" && version,
    hallAttributes[hall.plan],
    isMatinee && (day % 2 ? "baby" : "quiet"),
  ];
  return all.filter((id) => id !== undefined && id !== false);
};

// Added to the day in an id, so that it is never negative.
const dayInIds = 1000;

const createShowings = (chain: Chain, hall: Hall, day: number): Showing[] => {
  const { all, late } = filmsOfDay(chain, day);
  const showings: Showing[] = [];
  let start = firstStart + 5 * Math.floor(24 * chance(`${hall.id} ${day}`));
  while (start <= lastStart) {
    const slot = showings.length;
    const id = `${hall.id}-${dayInIds + day}-${slot + 1}`;
    const films = start < bedtime ? all : late;
    // Squared, so that the first films are shown most often.
    const film = films[Math.floor(chance(id) ** 2 * films.length)];
    if (!film) break;
    showings.push({
      id,
      film,
      hall,
      day,
      start,
      attributeIds: attributesOf(film, hall, day, slot, start),
      eventId: eventOn(day, film) && film.eventId,
    });
    const end = start + minutesOfAdvertisements + film.minutes + minutesOfCleaning;
    start = 5 * Math.ceil(end / 5);
  }
  return showings;
};

const keptShowings = perChain(() => new Map<string, Showing[]>());

/** What a cinema shows on a day, always the same for the same day. */
export const showingsOn = (chain: Chain, siteId: string, day: number): Showing[] =>
  getOrCreate(keptShowings(chain), `${siteId} ${day}`, () =>
    (hallsByCinemaOf(chain).get(siteId) ?? []).flatMap((hall) => createShowings(chain, hall, day)),
  );

/** The cinema and the day in the id of a showing. */
export const placeOfShowing = (id: string) => {
  const [, siteId, day] = /^(.+)-\d+-(\d{3,4})-\d+$/.exec(id) ?? [];
  return siteId ? { siteId, day: Number(day) - dayInIds } : undefined;
};
