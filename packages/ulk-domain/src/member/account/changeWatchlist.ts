import { runInAction } from "mobx";
import type { MemberWatchlistFilm } from "../../sales-api/contract/member-account.ts";
import type { Loadable } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";

type WatchlistFilms = Record<string, MemberWatchlistFilm>;
type Change = [filmId: string, film: MemberWatchlistFilm | undefined];

const apply = (films: WatchlistFilms, [filmId, film]: Change): WatchlistFilms => {
  const { [filmId]: _, ...others } = films;
  return film ? { ...others, [filmId]: film } : others;
};

/** By the entry of the member who made them: what the server has not confirmed yet. */
const unconfirmed = new WeakMap<object, readonly Change[]>();

/** Lays over an answer what it doesn't know yet, so that a film stays as the member has just put it. */
export const withUnconfirmedChanges = (entry: Loadable<WatchlistFilms>, films: WatchlistFilms) =>
  (unconfirmed.get(entry) ?? []).reduce(apply, films);

/** Shows a change at once, and takes it back when the call fails. */
export const changeWatchlist = async (
  filmId: string,
  film: MemberWatchlistFilm | undefined,
  call: () => Promise<unknown>,
) => {
  const entry = stores.loyalty.data.memberWatchlistFilmsById;
  const show = (change: Change) =>
    runInAction(() => {
      if (entry.payload) entry.payload = apply(entry.payload, change);
    });

  const former = entry.payload?.[filmId];
  const change: Change = [filmId, film];
  unconfirmed.set(entry, [...(unconfirmed.get(entry) ?? []), change]);
  show(change);
  try {
    await call();
  } catch (error) {
    show([filmId, former]);
    throw error;
  } finally {
    unconfirmed.set(
      entry,
      (unconfirmed.get(entry) ?? []).filter((one) => one !== change),
    );
  }
};
