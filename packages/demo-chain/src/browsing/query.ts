/*
 * Applies the cinema and film filters of a query to the chain's cinemas and their coming showings.
 * Cinemas are narrowed down first, so showings are gathered for the requested ones alone.
 */
import type { Chain } from "../chain/chain.ts";
import { listIn } from "../chain/operations.ts";
import { sitesOf } from "./catalogue.ts";
import { showingsToCome } from "./schedule.ts";

/** Returns whether an id is in the query's list; without a list all ids are. */
const idFilter = (query: URLSearchParams, key: string) => {
  const ids = listIn(query, key);
  return (id: string) => ids.length === 0 || ids.includes(id);
};

/**
 * Starts from the chain's own cinemas, so unknown ids in the query drop out silently.
 */
export const requestedSiteIds = (chain: Chain, query: URLSearchParams) =>
  [...sitesOf(chain).keys()].filter(idFilter(query, "siteIds"));

export const filmFilter = (query: URLSearchParams) => idFilter(query, "filmIds");

export const requestedShowings = (chain: Chain, query: URLSearchParams) => {
  const isRequested = filmFilter(query);
  return requestedSiteIds(chain, query)
    .flatMap((id) => showingsToCome(chain, id))
    .filter(({ film }) => isRequested(film.id));
};
