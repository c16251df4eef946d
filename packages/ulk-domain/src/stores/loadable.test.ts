import { autorun, isObservable, observable, runInAction } from "mobx";
import { expect, it } from "vitest";
import {
  createLoadable,
  ensureLoadable,
  getLoadablePayload,
  type Loadable,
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

it.each([
  { first: tenOClock, second: elevenOClock },
  { first: elevenOClock, second: tenOClock },
])("keeps the new value and the later expiry: $first, then $second", ({ first, second }) =>
  expect(mergeLoadable(loaded("old", first), loaded("new", second))).toEqual(
    loaded("new", elevenOClock),
  ),
);

it("keeps a loaded value while it is loaded again and when that fails", () => {
  const entry = createLoadable("film", 0);
  for (const state of [LoadingState.Loading, LoadingState.Failure]) {
    mergeLoadableInAction(entry, createLoadable<string>(state));
    expect(entry).toMatchObject({ loadingState: state, payload: "film" });
    expect(getLoadablePayload(entry, "nothing yet")).toBe("nothing yet");
  }
  mergeLoadableInAction(entry, createLoadable("new film", 0));
  expect(getLoadablePayload(entry)).toBe("new film");
  expect(getLoadablePayload<string>(undefined, "nothing yet")).toBe("nothing yet");
});

it("draws an observer again when the value of a store's entry comes, which stays plain", () => {
  const store = observable({ filmsById: {} as LoadableMap<{ id: string }> });
  const entry = ensureLoadable(store.filmsById, "f1");
  expect(ensureLoadable(store.filmsById, "f1")).toBe(entry);

  const drawn: unknown[] = [];
  autorun(() => drawn.push(getLoadablePayload(store.filmsById["f1"])));
  const film = { id: "f1" };
  mergeLoadableInAction(entry, createLoadable(film, 30));
  expect(drawn).toEqual([undefined, film]);
  expect(drawn[1]).toBe(film);
  expect(isObservable(drawn[1])).toBe(false);
});

it("merges maps into known entries and takes over new ones", () => {
  const known = createLoadable<{ id: string }>(LoadingState.Loading);
  const store = observable({ filmsById: { f1: known } as LoadableMap<{ id: string }> });
  const added = { f2: createLoadable({ id: "f2" }, 30) };
  const answer = toLoadableMap([{ id: "f1" }, { id: "constructor" }], "id", 30);
  runInAction(() => {
    mergeLoadableMaps(store.filmsById, added);
    mergeLoadableMaps(store.filmsById, answer);
  });
  expect(store.filmsById["f1"]).toBe(known);
  expect(store.filmsById["f2"]).toBe(added.f2);
  const payloads = Object.values(store.filmsById).map((entry) => getLoadablePayload(entry));
  expect(payloads).toEqual([{ id: "f1" }, { id: "f2" }, { id: "constructor" }]);
  expect(payloads.some((payload) => isObservable(payload))).toBe(false);
});
