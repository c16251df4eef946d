import type { Film, FilmsResponse } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { pick } from "../chain/pick.ts";
import { eventsOf, genresById, peopleOf, ratingsById } from "./catalogue.ts";

/** The records that the films refer to. */
export const relatedToFilms = (chain: Chain, films: Film[]): FilmsResponse["relatedData"] => ({
  castAndCrew: pick(
    peopleOf(chain),
    films.flatMap(({ actors, directors }) =>
      [...actors, ...directors].map((one) => one.castAndCrewMemberId),
    ),
  ),
  censorRatings: pick(
    ratingsById,
    films.map((film) => film.censorRatingId),
  ),
  genres: pick(
    genresById,
    films.flatMap((film) => film.genreIds),
  ),
  events: pick(
    eventsOf(chain),
    films.map((film) => film.eventId),
  ),
});
