/*
 * Answers a request for personalised content by naming three films to show first. The body is
 * checked against a declared shape, then the member's hash selects a starting point in the
 * chain-wide film list and the films from there on are promoted. Each component that the request
 * lists gets the same films back.
 */
import { chance } from "../chain/chance.ts";
import { operations, Refusal } from "../chain/operations.ts";
import { check, list, oneOf, optional, record, text } from "../chain/shapes.ts";
import { filmAvailabilities } from "./filmAvailability.ts";

interface ExperiencesRequest {
  context: {
    application: { salesChannelId: string; filmTerritoryShortCode?: string };
    customer: { loyaltyMemberIdHash?: string };
    journey: { viewedEntities: { current: { entityType: string; componentId: string }[] } };
  };
}

/**
 * Mirrors ExperiencesRequest at run time, since the interface is gone once the program runs. A
 * field added to one has to be added to the other. An entity type beyond the three named here does
 * not fit the shape.
 */
const request = record<ExperiencesRequest>({
  context: record<ExperiencesRequest["context"]>({
    application: record<ExperiencesRequest["context"]["application"]>({
      salesChannelId: text,
      filmTerritoryShortCode: optional(text),
    }),
    customer: record<ExperiencesRequest["context"]["customer"]>({
      loyaltyMemberIdHash: optional(text),
    }),
    journey: record({
      viewedEntities: record({
        current: list(
          record({
            entityType: oneOf("FilmList", "FilmHeroBanner", "FilmShowtimePicker"),
            componentId: text,
          }),
        ),
      }),
    }),
  }),
});

const promotedFilms = 3;

/** The marketing rules: the films that a component shows first, which differ between members. */
export const experienceOperations = operations({
  "POST /v2/experiences/get": ({ chain, body, headers }) => {
    // Comes before the body is read, so a request without a bearer token is answered with 401
    // whatever it contains. A missing header gives undefined here and is refused in the same way.
    if (!headers.authorization?.startsWith("Bearer "))
      throw new Refusal(401, { message: "A token is missing." });
    const { customer, journey } = check(body, request).context;
    const films = filmAvailabilities(chain);
    const member = customer.loyaltyMemberIdHash;
    // Scales the member's value to a position in the list: 0.5 with 10 films gives 5. Without a
    // member hash the promotion starts at the first film.
    const first = member ? Math.floor(chance(member) * films.length) : 0;
    // The remainder wraps round the end of the list: with 10 films and a start at 9, films 9, 0
    // and 1 are promoted. With fewer than three films some repeat, and with none the remainder is
    // NaN, so there are still three entries but their ids are undefined.
    const entities = Array.from({ length: promotedFilms }, (_, index) => ({
      id: films[(first + index) % films.length]?.filmId,
      // The last of them is paid for.
      sponsored: index === promotedFilms - 1,
    }));
    return {
      experiences: journey.viewedEntities.current.map((viewed) => ({
        ...viewed,
        promoteEntity: { entityListToPromote: { entities } },
      })),
    };
  },
});
