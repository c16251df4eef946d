import type { Chain } from "../chain/chain.ts";
import { listIn } from "../chain/operations.ts";
import { sitesOf } from "./catalogue.ts";
import { showingsToCome } from "./schedule.ts";

/** Tells whether an id is among those that the query lists; an absent list leaves nothing out. */
const asked = (query: URLSearchParams, key: string) => {
  const ids = listIn(query, key);
  return (id: string) => ids.length === 0 || ids.includes(id);
};

export const askedSiteIds = (chain: Chain, query: URLSearchParams) =>
  [...sitesOf(chain).keys()].filter(asked(query, "siteIds"));

export const askedFilms = (query: URLSearchParams) => asked(query, "filmIds");

export const askedShowings = (chain: Chain, query: URLSearchParams) => {
  const isAsked = askedFilms(query);
  return askedSiteIds(chain, query)
    .flatMap((id) => showingsToCome(chain, id))
    .filter(({ film }) => isAsked(film.id));
};
