import { runInAction } from "mobx";
import type { MemberWatchlistFilm } from "../../sales-api/contract/member-account.ts";
import type { LoadableEntry } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { rememberMember } from "../session/isMemberSignedIn.ts";

type WatchlistFilms = Record<string, MemberWatchlistFilm>;
interface Change {
  filmId: string;
  /** Missing when the film is taken off the list. */
  film?: MemberWatchlistFilm;
  /** What the list goes back to when the call fails. */
  former?: MemberWatchlistFilm;
  call?: Promise<unknown>;
  isConfirmed?: boolean;
}

const apply = (films: WatchlistFilms, { filmId, film }: Change): WatchlistFilms => {
  const { [filmId]: _, ...others } = films;
  return film ? { ...others, [filmId]: film } : others;
};

/** By the entry of the member who made them: what an answer that is on its way may not know of. */
const recentChanges = new WeakMap<object, Set<Change>>();

const getRecentChanges = (entry: LoadableEntry<WatchlistFilms>) => {
  const changes = recentChanges.get(entry) ?? new Set();
  recentChanges.set(entry, changes);
  return changes;
};

/** To be called before the list is asked for: the answer will know of these. */
export const forgetConfirmedChanges = (entry: LoadableEntry<WatchlistFilms>) => {
  const changes = getRecentChanges(entry);
  for (const change of changes) if (change.isConfirmed) changes.delete(change);
};

/** Lays the recent changes over an answer, so that a film stays as the member has just put it. */
export const withRecentChanges = (entry: LoadableEntry<WatchlistFilms>, films: WatchlistFilms) =>
  [...getRecentChanges(entry)].reduce(apply, films);

/**
 * Shows a change at once, and takes it back when the call fails. Calls for one film go out one after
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

  const isStillSignedIn = rememberMember();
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
