import { runInAction } from "mobx";
import type { MemberWatchlistFilm } from "../../sales-api/contract/member-account.ts";
import type { LoadableEntry } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { rememberSession } from "../session/isMemberSignedIn.ts";

type WatchlistFilms = Record<string, MemberWatchlistFilm>;
interface Change {
  filmId: string;
  /** Undefined when the film is removed. */
  film?: MemberWatchlistFilm;
  /** Restored if the call fails. */
  former?: MemberWatchlistFilm;
  call?: Promise<unknown>;
  isConfirmed?: boolean;
}

const apply = (films: WatchlistFilms, { filmId, film }: Change): WatchlistFilms => {
  const { [filmId]: _, ...others } = films;
  return film ? { ...others, [filmId]: film } : others;
};

/** Changes that a response on its way may not include yet, by the member's entry in the store. */
const recentChanges = new WeakMap<object, Set<Change>>();

const getRecentChanges = (entry: LoadableEntry<WatchlistFilms>) => {
  const changes = recentChanges.get(entry) ?? new Set();
  recentChanges.set(entry, changes);
  return changes;
};

/** To be called before the list is requested: the response will include these. */
export const clearConfirmedChanges = (entry: LoadableEntry<WatchlistFilms>) => {
  const changes = getRecentChanges(entry);
  for (const change of changes) if (change.isConfirmed) changes.delete(change);
};

/** Applies the recent changes to a loaded list, so that it doesn't undo them. */
export const withRecentChanges = (entry: LoadableEntry<WatchlistFilms>, films: WatchlistFilms) =>
  [...getRecentChanges(entry)].reduce(apply, films);

/**
 * Shows a change at once, and reverts it if the call fails. Calls for one film go out one after
 * the other: on a bad network the later one could be the first to arrive.
 */
export const changeWatchlist = async (
  filmId: string,
  film: MemberWatchlistFilm | undefined,
  call: () => Promise<unknown>,
) => {
  const entry = stores.loyalty.data.memberWatchlistFilmsById;
  const show = (change: Change) =>
    runInAction(() => {
      if (entry.payload) entry.change({ payload: apply(entry.payload, change) });
    });

  const isStillSignedIn = rememberSession();
  const changes = getRecentChanges(entry);
  const getUnconfirmed = () =>
    [...changes].filter((one) => one.filmId === filmId && !one.isConfirmed);
  const previous = getUnconfirmed().at(-1);
  const change: Change = { filmId, film, former: entry.payload?.[filmId] };
  changes.add(change);
  show(change);
  const callInTurn = async () => {
    await previous?.call?.catch(() => undefined);
    if (!isStillSignedIn()) throw new Error("The member has signed out.");
    return call();
  };
  try {
    change.call = callInTurn();
    await change.call;
    change.isConfirmed = true;
  } catch (error) {
    changes.delete(change);
    const [next] = getUnconfirmed();
    if (next) next.former = change.former;
    else show({ filmId, film: change.former });
    throw error;
  }
};
