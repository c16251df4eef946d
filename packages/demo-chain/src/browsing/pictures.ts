import { perChain } from "../chain/chain.ts";
import { attributesById, eventsOf, ratingsById } from "./catalogue.ts";
import { cinemasOf } from "./chainCinemas.ts";
import { repertoireOf } from "./repertoire.ts";

interface Pictured {
  picture: string;
  variant?: number;
}

/** For records whose picture is named after their id. */
const underOwnId = (ids: Iterable<string>) =>
  new Map(Array.from(ids, (id): [string, Pictured] => [id, { picture: id }]));

/** The picture of each record, with its colour variant. */
export const browsingPicturesOf = perChain((chain) => {
  const films = [...repertoireOf(chain).values()];
  return {
    film: repertoireOf(chain),
    release: new Map(films.flatMap((film) => (film.releaseId ? [[film.releaseId, film]] : []))),
    site: cinemasOf(chain),
    event: underOwnId(eventsOf(chain).keys()),
    attribute: underOwnId(attributesById.keys()),
    censorRating: underOwnId(ratingsById.keys()),
  } satisfies Record<string, Map<string, Pictured>>;
});
