/*
 * Answers the requests about films: the films themselves, their availability and the dates on
 * which they are screened. Film data comes from the catalogue and availability from
 * filmAvailabilities, which also decides which films belong to a cinema. Small helpers attach the
 * related records, so list and single answers draw on the same sources.
 */
import type {
  Film,
  FilmResponse,
  FilmAvailabilitiesResponse,
  FilmAvailability,
  FilmAvailabilityResponse,
  FilmsResponse,
  FilmScreeningDatesResponse,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { found, operations } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { attributesById, filmsOf, sitesOf } from "./catalogue.ts";
import { filmAvailabilities } from "./filmAvailability.ts";
import { requestedShowings } from "./query.ts";
import { relatedToFilms } from "./relatedToFilms.ts";
import { toScreeningDates } from "./screeningDates.ts";

const filmsResponse = (chain: Chain, films: Film[]): FilmsResponse => ({
  films,
  relatedData: relatedToFilms(chain, films),
});

/**
 * Collects the attribute ids of all given availabilities. Films often share attributes, so the
 * list handed to pick can contain an id several times.
 */
const relatedAttributes = (availabilities: FilmAvailability[]) => ({
  attributes: pick(
    attributesById,
    availabilities.flatMap((one) => one.showtimeAttributeIds),
  ),
});

/**
 * Without a site id it answers for the whole chain. The availabilities are fetched once and used
 * for both parts, so the related attributes match the ids in the list.
 */
const availabilitiesResponse = (chain: Chain, siteId?: string): FilmAvailabilitiesResponse => {
  const availabilities = filmAvailabilities(chain, siteId);
  return {
    filmAvailabilities: availabilities,
    relatedData: relatedAttributes(availabilities),
  };
};

/**
 * The path films/availability also fits the pattern films/{filmId}, which stands earlier in this
 * table. Whatever matches paths has to prefer the fixed word, or "availability" would be looked up
 * as a film id.
 */
export const filmOperations = operations({
  "GET films": ({ chain }) => filmsResponse(chain, [...filmsOf(chain).values()]),

  "GET sites/{siteId}/films": ({ chain, path }) => {
    // The site is looked up first because filmAvailabilities does not refuse an unknown id: it
    // falls back to the home time zone and carries on.
    const { id } = found(sitesOf(chain).get(path.siteId), "site");
    // For one cinema this holds just the films with a category there, so released films without
    // upcoming showings are not listed.
    const filmIds = filmAvailabilities(chain, id).map(({ filmId }) => filmId);
    return filmsResponse(chain, pick(filmsOf(chain), filmIds));
  },

  "GET films/{filmId}": ({ chain, path }): FilmResponse => {
    const film = found(filmsOf(chain).get(path.filmId), "film");
    // relatedToFilms returns lists, while the answer for one film has single fields. The first
    // rating and the first event are taken, and either is undefined if its list is empty; further
    // events of the film are not mentioned.
    const { censorRatings, events, ...related } = relatedToFilms(chain, [film]);
    return { film, relatedData: { ...related, censorRating: censorRatings[0], event: events[0] } };
  },

  "GET films/availability": ({ chain }) => availabilitiesResponse(chain),

  "GET sites/{siteId}/films/availability": ({ chain, path }) =>
    availabilitiesResponse(chain, found(sitesOf(chain).get(path.siteId), "site").id),

  "GET films/{filmId}/availability": ({ chain, path }): FilmAvailabilityResponse => {
    // Searches the chain-wide list, which has an entry for each film of the repertoire, even one
    // without showings. Such a film is answered with empty categories instead of counting as
    // unknown.
    const filmAvailability = found(
      filmAvailabilities(chain).find(({ filmId }) => filmId === path.filmId),
      "film",
    );
    return { filmAvailability, relatedData: relatedAttributes([filmAvailability]) };
  },

  "GET film-screening-dates": ({ chain, query }): FilmScreeningDatesResponse => ({
    filmScreeningDates: toScreeningDates(chain, requestedShowings(chain, query)),
  }),
});
