/*
 * Turns the chain's cinemas, films and terms into records of the sales API, each kind looked up by
 * id. Sites, screens, people, films and events are worked out from a given chain, while genres,
 * ratings and attributes don't depend on one and are built as the module loads. Films refer to
 * people, genres, ratings and events by id alone, so those ids have to agree with the keys of the
 * other collections.
 */
import type {
  CastAndCrewMember,
  CensorRating,
  CinemaEvent,
  Film,
  Genre,
  Screen,
  ShowtimeAttribute,
  Site,
  Trailer,
} from "ulk-domain/sales-api/contract";
import { byId } from "../chain/byId.ts";
import { perChain } from "../chain/chain.ts";
import { text } from "../chain/texts.ts";
import { dateOf } from "./days.ts";
import { events } from "./events.ts";
import { hallsByCinemaOf, homeZone, cinemasOf } from "./chainCinemas.ts";
import type { Cinema } from "./chainCinemas.ts";
import { repertoireOf } from "./repertoire.ts";
import type { RepertoireFilm } from "./repertoire.ts";
import { attributes, genres, ratings } from "./terms.ts";
import type { AttributeRow } from "./terms.ts";

/** Cinemas abroad have their address in the older format. */
const addressOf = ({ zone, address: [street = "", town = ""] }: Cinema) =>
  zone === homeZone
    ? { addressV2: { line1: text(street), line2: text(town) } }
    : { address: { line1: street, city: town } };

/**
 * What a cinema offers follows from its row: one with a lawn sells no items, and only those in the
 * home zone bring orders to an area or a seat. A cinema abroad with tables thus gets
 * `CounterPickup` and `CustomLocationDelivery`.
 */
const toSite = (cinema: Cinema): Site => ({
  id: cinema.id,
  name: text(cinema.name, cinema.french),
  ianaTimeZoneName: cinema.zone,
  contactDetails: {
    phoneNumbers: cinema.phone ? [{ type: "Business", number: cinema.phone }] : [],
    ...addressOf(cinema),
  },
  location: { latitude: cinema.at[0], longitude: cinema.at[1] },
  hasSellableItems: !cinema.halls.includes("lawn"),
  allowedItemDeliveryMethods: [
    "CounterPickup",
    ...(cinema.zone === homeZone ? (["ServiceAreaPickup", "InSeatDelivery"] as const) : []),
    ...(cinema.tables ? (["CustomLocationDelivery"] as const) : []),
  ],
});

export const sitesOf = perChain((chain) => byId([...cinemasOf(chain).values()].map(toSite)));

/**
 * The halls of all cinemas share one collection, so a hall's id has to be unique across the chain,
 * not just within its cinema.
 */
export const screensOf = perChain((chain) =>
  byId([...hallsByCinemaOf(chain).values()].flat().map(({ id, name }): Screen => ({ id, name }))),
);

/**
 * Splitting an empty text gives one empty name, which the filter drops: a film without actors gets
 * an empty list.
 */
const namesIn = (names: string) => names.split(", ").filter(Boolean);

/**
 * "Ada Maria Holm" gets the id "ada-maria-holm", with Ada as given, Holm as family and Maria as
 * middle name. `pop` has to run before `others[0]` is read, or the family name of "Ada Holm" would
 * be her middle name too. A single word leaves the family name empty.
 */
const toPerson = (name: string): CastAndCrewMember => {
  const [givenName = "", ...others] = name.split(" ");
  const familyName = others.pop() ?? "";
  return {
    id: name.toLowerCase().replaceAll(" ", "-"),
    name: { givenName, familyName, middleName: others[0] },
  };
};

/**
 * Takes the id from `toPerson`, as `peopleOf` does, so that a film's references match the people's
 * keys.
 */
const peopleIn = (names: string) =>
  namesIn(names).map((name) => ({ castAndCrewMemberId: toPerson(name).id }));

/**
 * Someone who works on several films comes up several times here, but the same name gives an equal
 * record each time.
 */
export const peopleOf = perChain((chain) =>
  byId(
    [...repertoireOf(chain).values()]
      .flatMap(({ directors, actors }) => [...namesIn(directors), ...namesIn(actors)])
      .map(toPerson),
  ),
);

/**
 * The film's `trailers` value picks one of five lists. With "both", the file comes before the
 * stream; "moved" leads to an HTML page instead of a video.
 */
const trailersAt = (origin: string, { trailers }: RepertoireFilm): Trailer[] => {
  const at = (provider: Trailer["provider"], file: string): Trailer => ({
    provider,
    uri: `${origin}/media/trailers/${file}`,
  });
  const file = at("External", "ferry.mp4");
  const stream = at("Quorvex", "ferry.m3u8");
  return {
    both: [file, stream],
    file: [file],
    stream: [stream],
    moved: [at("External", "moved.html")],
    none: [],
  }[trailers];
};

/** The first films have a place of their own; the others share the last one. */
const placesOfFilms = 4;

/**
 * The order of the repertoire sets `displayPriority`: the first three films get 1, 2 and 3, and
 * the fourth and all later ones get 4.
 */
export const filmsOf = perChain((chain) =>
  byId(
    [...repertoireOf(chain).values()].map((film, index): Film => ({
      id: film.id,
      title: film.title,
      synopsis: film.synopsis,
      shortSynopsis: film.brief,
      releaseDate: dateOf(chain, film.release),
      runtimeInMinutes: film.minutes,
      genreIds: film.genres,
      censorRatingId: film.rating,
      censorRatingNote: film.note,
      actors: peopleIn(film.actors),
      directors: peopleIn(film.directors),
      trailers: trailersAt(chain.origin, film),
      displayPriority: Math.min(index + 1, placesOfFilms),
      eventId: film.eventId,
      externalIds: film.releaseId ? { quorvexReleaseId: film.releaseId } : undefined,
    })),
  ),
);

export const genresById = byId(Object.entries(genres).map(([id, name]): Genre => ({ id, name })));

export const ratingsById = byId(
  Object.entries(ratings).map(([id, classificationDescription]): CensorRating => ({
    id,
    classification: text(id),
    classificationDescription,
  })),
);

/**
 * The order of the rows in `attributes` decides their priority, counted from 1, so moving a row
 * changes it.
 */
export const attributesById = byId(
  Object.entries<AttributeRow>(attributes).map(
    ([id, { short, name, about, isPromoted = false }], index): ShowtimeAttribute => ({
      id,
      name,
      shortName: short,
      description: about,
      displayPriority: index + 1,
      isPromoted,
    }),
  ),
);

/**
 * Compared with `undefined` because 0 is a day too, which a plain truth test would take for a
 * missing date. An event may lack either end.
 */
export const eventsOf = perChain((chain) =>
  byId(
    Object.entries(events).map(([id, { name, description, from, to }]): CinemaEvent => ({
      id,
      name,
      description,
      schedule: {
        startDate: from === undefined ? undefined : dateOf(chain, from),
        endDate: to === undefined ? undefined : dateOf(chain, to),
      },
    })),
  ),
);
