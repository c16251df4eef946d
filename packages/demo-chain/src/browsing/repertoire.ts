/*
 * Builds the films that a chain can show by joining the rows of films.ts with their texts and
 * events. A chain of normal size gets just these films; otherwise sequels derived from them extend
 * the list up to a fixed number. The programme reads the result and ranks films by their place in
 * it.
 */
import { byId } from "../chain/byId.ts";
import { perChain } from "../chain/chain.ts";
import { inLanguage, text } from "../chain/texts.ts";
import { events } from "./events.ts";
import { films } from "./films.ts";
import type { FilmId, FilmRow } from "./films.ts";
import { filmTexts } from "./filmTexts.ts";
import type { FilmTexts } from "./filmTexts.ts";

/** A film with everything that its records are made from. */
export interface RepertoireFilm extends FilmTexts {
  id: string;
  release: number;
  minutes: number;
  rating: FilmRow[3];
  genres: FilmRow[4];
  versions: FilmRow[5];
  trailers: FilmRow[6];
  eventId?: string;
  /** Its id at the distributors' media server, for films whose pictures come from there. */
  releaseId?: string;
  /** The picture of its posters, and the colour variant. */
  picture: FilmId;
  variant: number;
}

const toFilm = (row: FilmRow): RepertoireFilm => {
  const [id, release, minutes, rating, genres, versions, trailers] = row;
  // If several events list the film, the first one wins; without any, eventId is undefined.
  // Whether that event runs on a given day is left to the programme.
  const [eventId] = Object.keys(events).filter((event) => events[event]?.films?.includes(id));
  return {
    ...filmTexts[id],
    id,
    release,
    minutes,
    rating,
    genres,
    versions,
    trailers,
    eventId,
    releaseId: trailers === "stream" ? `release-${id}` : undefined,
    picture: id,
    variant: 0,
  };
};

/** Added to the title, in English and French. */
const sequels = [
  ["II", "II"],
  ["III", "III"],
  ["Returns", ": le retour"],
  ["Forever", ": pour toujours"],
  ["Begins", ": les débuts"],
  ["in Love", ": l’amour"],
  ["on Holiday", "en vacances"],
  ["Unplugged", "sans électricité"],
] as const;

/**
 * Variant 1 of "ferry" becomes "ferry-2", with "II" in its title and release day -5 + 9 - 36 =
 * -32. Each further variant comes out 9 days later, so variant 8 follows 36 days after its
 * original.
 */
const toSequel = (film: RepertoireFilm, variant: number): RepertoireFilm => {
  const [own, french] = sequels[variant - 1] ?? [];
  return {
    ...film,
    id: `${film.id}-${variant + 1}`,
    title: text(`${film.title.text} ${own}`, `${inLanguage(film.title, "fr")} ${french}`),
    release: film.release + 9 * variant - 36,
    eventId: undefined,
    releaseId: undefined,
    variant,
  };
};

/**
 * With 18 rows, the originals and seven full sets of sequels make 144 films, so the eighth set is
 * cut after six.
 */
const filmsInLargeChain = 150;

export const repertoireOf = perChain(({ size }) => {
  const first = films.map(toFilm);
  const all =
    size === "normal"
      ? first
      : [first, ...sequels.map((_, index) => first.map((film) => toSequel(film, index + 1)))]
          .flat()
          .slice(0, filmsInLargeChain);
  return byId(all);
});
