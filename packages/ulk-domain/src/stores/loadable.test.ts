/*
 * Checks the rules for merging an answer into an entry that already exists: which payload and
 * expiry win, what stays readable during a reload, and who is notified. Entries are tested alone
 * and in the map of a store in memory; in both cases a merge has to change the existing object,
 * not put another in its place.
 */
import { autorun, runInAction } from "mobx";
import { expect, it } from "vitest";
import { createDomainStore } from "./createDomainStore.ts";
import {
  createLoadable,
  createMap,
  ensureLoadable,
  getLastPayload,
  getLoadablePayload,
  type Loadable,
  LoadableEntry,
  type LoadableMap,
  LoadingState,
  mergeLoadable,
  mergeLoadableInAction,
  mergeLoadableMaps,
  toLoadableMap,
} from "./loadable.ts";

const loaded = (payload: string, expiresAt: string): Loadable<string> => ({
  loadingState: LoadingState.Success,
  payload,
  expiresAt,
});
const tenOClock = "2026-03-01T10:00:00.000Z";
const elevenOClock = "2026-03-01T11:00:00.000Z";

// The expiry doesn't depend on the order of arrival: 11:00 wins over 10:00 both times, while the
// payload is the one merged last.
it.each([
  { first: tenOClock, second: elevenOClock },
  { first: elevenOClock, second: tenOClock },
])("keeps the new value and the later expiry: $first, then $second", ({ first, second }) =>
  expect(
    mergeLoadable(new LoadableEntry(loaded("old", first)), loaded("new", second)).toRecord(),
  ).toEqual(loaded("new", elevenOClock)),
);

it("keeps a loaded value while it is loaded again and when that fails", () => {
  // With 0 minutes it expires at once, which getLoadablePayload ignores: it looks only at the
  // loading state.
  const entry = createLoadable("film", 0);
  for (const state of [LoadingState.Loading, LoadingState.Failure]) {
    mergeLoadableInAction(entry, createLoadable<string>(state));
    expect(entry).toMatchObject({ loadingState: state, payload: "film" });
    expect(getLoadablePayload(entry, "nothing yet")).toBe("nothing yet");
    expect(getLastPayload(entry)).toBe("film");
  }
  mergeLoadableInAction(entry, createLoadable("new film", 0));
  expect(getLoadablePayload(entry)).toBe("new film");
  expect(getLoadablePayload<string>(undefined, "nothing yet")).toBe("nothing yet");
});

const createFilms = () =>
  createDomainStore<{ filmsById: LoadableMap<{ id: string }> }>({
    type: "Memory",
    createState: () => ({ filmsById: createMap() }),
  }).data.filmsById;

it("notifies observers when a payload is loaded, but not when an equal one is", () => {
  const films = createFilms();
  const entry = ensureLoadable(films, "f1");
  expect(ensureLoadable(films, "f1")).toBe(entry);

  const drawn: unknown[] = [];
  autorun(() => drawn.push(getLastPayload(films.get("f1"))));
  const film = { id: "f1" };
  mergeLoadableInAction(entry, createLoadable(film, 30));
  // This film is equal but another object. The entry keeps the first one, so the autorun doesn't
  // run a third time, though the expiry moves from 30 to 60 minutes.
  mergeLoadableInAction(entry, createLoadable({ id: "f1" }, 60));
  expect(drawn).toEqual([undefined, film]);
  expect(drawn[1]).toBe(film);
});

it("merges maps into known entries and adds new ones", () => {
  const films = createFilms();
  const known = ensureLoadable(films, "f1");
  const added = toLoadableMap([{ id: "f2" }], "id", 30);
  // mergeLoadableMaps changes observable state but opens no action itself, so its caller has to.
  runInAction(() => {
    mergeLoadableMaps(films, added);
    // An id can also be the name of a built-in property. In a map, "constructor" is a key like the
    // others and is missing until it is set.
    mergeLoadableMaps(films, toLoadableMap([{ id: "f1" }, { id: "constructor" }], "id", 30));
  });
  expect(
    [films.get("f1"), films.get("f2")].map((entry) => entry && getLoadablePayload(entry)),
  ).toEqual([{ id: "f1" }, { id: "f2" }]);
  expect(films.get("f1")).toBe(known);
  expect([...films.keys()]).toEqual(["f1", "f2", "constructor"]);
});
