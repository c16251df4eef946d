import type {
  CastAndCrewMember,
  CensorRating,
  CinemaEvent,
  Film,
  FilmAdvanceBookingRule,
  Genre,
  Screen,
  ShowtimeAttribute,
  Site,
} from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import { addDays, localDate } from "../chain/time.ts";
import type { PlanName } from "../seats/plans.ts";
import { cinemas } from "./cinemas.ts";
import { films } from "./films.ts";
import { text } from "./texts.ts";

const byId = <T extends { id: string }>(records: T[]) =>
  new Map(records.map((one) => [one.id, one]));

const homeZone = "Europe/Berlin";

export const openingDateOf = perChain(({ openedAt }) => localDate(openedAt, homeZone));

export const sitesOf = perChain(() =>
  byId(
    cinemas.map(({ id, name, street, town, phone, zone }): Site => ({
      id,
      name: text(name),
      ianaTimeZoneName: zone,
      contactDetails: {
        phoneNumbers: phone ? [{ type: "Business", number: phone }] : [],
        addressV2: { line1: street, line2: town },
      },
      hasSellableItems: true,
      allowedItemDeliveryMethods: ["CounterPickup"],
    })),
  ),
);

export interface Hall extends Screen {
  siteId: string;
  plan: PlanName;
}

export const hallsOf = perChain(() =>
  byId(
    cinemas.flatMap(({ id: siteId, halls }) =>
      halls.map((plan, index): Hall => ({
        id: `${siteId}-${index + 1}`,
        name: text(`Saal ${index + 1}`),
        siteId,
        plan,
      })),
    ),
  ),
);

export const screensOf = perChain((chain) =>
  byId([...hallsOf(chain).values()].map(({ id, name }): Screen => ({ id, name }))),
);

const idOfPerson = (name: string) => name.toLowerCase().replaceAll(" ", "-");

export const peopleOf = perChain(() =>
  byId(
    films
      .flatMap(({ directors, actors }) => [...directors, ...actors])
      .map((name): CastAndCrewMember => {
        const [givenName = "", familyName = ""] = name.split(" ");
        return { id: idOfPerson(name), name: { givenName, familyName } };
      }),
  ),
);

export const filmsOf = perChain((chain) =>
  byId(
    films.map((film, index): Film => ({
      id: film.id,
      title: text(film.title),
      synopsis: text(film.brief),
      shortSynopsis: text(film.brief),
      releaseDate: addDays(openingDateOf(chain), film.release),
      runtimeInMinutes: film.minutes,
      genreIds: film.genres,
      censorRatingId: film.rating,
      actors: film.actors.map((name) => ({ castAndCrewMemberId: idOfPerson(name) })),
      directors: film.directors.map((name) => ({ castAndCrewMemberId: idOfPerson(name) })),
      trailers: [],
      displayPriority: index + 1,
    })),
  ),
);

export const genresOf = perChain(() =>
  byId<Genre>(films.flatMap(({ genres }) => genres.map((id) => ({ id, name: text(id) })))),
);

export const ratingsOf = perChain(() =>
  byId<CensorRating>(
    ["0", "6", "12", "16"].map((id) => ({
      id,
      classification: text(id),
      classificationDescription: text(`From ${id} years`),
    })),
  ),
);

export const attributesOf = perChain(() => new Map<string, ShowtimeAttribute>());
export const eventsOf = perChain(() => new Map<string, CinemaEvent>());
export const advanceBookingRulesOf = perChain(() => new Map<string, FilmAdvanceBookingRule>());
