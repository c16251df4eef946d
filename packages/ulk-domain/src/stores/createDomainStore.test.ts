/*
 * Checks that a store keeps, merges, resets and restores its state, mostly with one kept in local
 * storage. Opening a second store under the same name stands for a restart or for another tab,
 * since both stores share nothing but the stored text. States are compared as plain records,
 * because entries and maps are live objects. Spies on storage are set or cleared after a store has
 * been opened, so that only the writes of the steps under test count.
 */
import { autorun, isObservableMap, runInAction } from "mobx";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { logger } from "../logger/logger.ts";
import { domainStorageKey, localStorageOrMemory as storage } from "../records/browserStorage.ts";
import { createDomainStore } from "./createDomainStore.ts";
import {
  createLoadable,
  createMap,
  createNotLoaded,
  ensureLoadable,
  LoadableEntry,
  mergeLoadableInAction,
} from "./loadable.ts";
import type { LoadableMap, StoreMap } from "./loadable.ts";

interface Film {
  id: string;
  title?: string;
}

/**
 * Has a field of each kind that a store treats differently: an entry, a map of entries, a map of
 * such maps, a map of plain records, a list and an optional record.
 */
interface State {
  allFilmIds: LoadableEntry<string[]>;
  filmsById: LoadableMap<Film>;
  filmIdsBySiteAndDate: StoreMap<LoadableMap<string[]>>;
  /** A map of plain records. */
  notesById: StoreMap<{ text: string }>;
  selectedSiteIds: readonly string[];
  order?: Readonly<Record<string, unknown>>;
}

/**
 * Each call builds new entries and maps, so stores never share them. `order` is listed although it
 * is undefined, because a reset assigns only the fields named here.
 */
const createState = (): State => ({
  allFilmIds: createNotLoaded(),
  filmsById: createMap(),
  filmIdsBySiteAndDate: createMap(),
  notesById: createMap(),
  selectedSiteIds: ["riverside"],
  order: undefined,
});

/** All that a state holds, as plain records. */
const toPlain = (value: unknown): unknown => {
  if (value instanceof LoadableEntry) return value.toRecord();
  if (isObservableMap(value))
    return new Map([...value].map(([key, entry]) => [key, toPlain(entry)]));
  return value;
};
const plainFields = (state: object) =>
  Object.fromEntries(Object.entries(state).map(([field, value]) => [field, toPlain(value)]));

/** Restores the state of the last one, as after a restart of the app. */
const openStore = () =>
  createDomainStore({ type: "BrowserLocal", name: "test-store", createState });
const key = domainStorageKey("test-store");

// All stores here use the same storage key, so without this a test would start with the state of
// the one before.
beforeEach(() => storage.clear());
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

it("rejects an unknown type of store", () =>
  expect(() => createDomainStore({ type: "Cloud" as "Memory", createState })).toThrow(
    "Cannot create domain store with unknown type Cloud.",
  ));

it("starts a new store with its defaults, and restores these on reset", () => {
  const { data, reset } = openStore();
  expect(plainFields(data)).toEqual(plainFields(createState()));
  runInAction(() => {
    ensureLoadable(data.filmsById, "f1");
    mergeLoadableInAction(data.allFilmIds, createLoadable(["f1"], 30));
    // `createState` doesn't know this field. A reset assigns the defaults over the data and
    // removes nothing, so the field is still expected afterwards.
    Object.assign(data, { added: "later" });
  });
  reset();
  expect(plainFields(data)).toEqual({ ...plainFields(createState()), added: "later" });
});

it("restores everything after a restart", () => {
  const first = openStore();
  // Plain assignment to a record under this id would set its prototype and lose the film.
  // `Object.fromEntries` below makes it an ordinary key.
  const film = { id: "__proto__", title: "Ids are data" };
  first.setState({
    allFilmIds: createLoadable(["f1"], 30),
    filmsById: Object.fromEntries([
      [film.id, createLoadable(film, 30)],
      ["f2", createLoadable<Film>({ id: "f2", title: undefined }, 30)],
    ]),
    filmIdsBySiteAndDate: {
      riverside: createMap<LoadableEntry<string[]>>().set("2026-03-01", createLoadable(["f1"], 30)),
    },
    notesById: { n1: { text: "Line\nbreak" } },
    selectedSiteIds: [],
    order: {
      comment: undefined,
      seats: [{ id: "A1", area: undefined }],
    },
  });

  const { data } = openStore();
  expect(plainFields(data)).toEqual(plainFields(first.data));
  // `toEqual` ignores keys whose value is undefined. The strict comparison proves that `comment`
  // and `area` come back as keys, though JSON alone would drop them.
  expect(data.order).toStrictEqual(first.data.order);
});

it("reads what earlier versions have stored", () => {
  // Each part is a path, its value and, where needed, notes on the value. JSON has no undefined,
  // so it is written as null and its place is listed: `payload.title` comes back undefined, not
  // null.
  storage.setItem(
    key,
    `[[["selectedSiteIds"],["hafenspeicher"]],
[["filmsById","f1"],{"loadingState":"Success","payload":{"id":"f1","title":null},"expiresAt":"2126-12-25T17:27:34.871Z"},{"values":{"payload.title":["undefined"]},"v":1}],
[["order"],{"siteId":"hafenspeicher","siteOrderLocationId":null},{"values":{"siteOrderLocationId":["undefined"]},"v":1}]]`,
  );
  const { data } = openStore();
  expect(data.selectedSiteIds).toEqual(["hafenspeicher"]);
  expect(data.filmsById.get("f1")?.payload).toStrictEqual({ id: "f1", title: undefined });
  expect(data.order).toStrictEqual({ siteId: "hafenspeicher", siteOrderLocationId: undefined });
});

it("keeps expired entries for a week", () => {
  // Durations are in minutes, and negative ones lie in the past: `old` expired 10,081 minutes ago
  // and `young` 10,079, one minute to either side of the week's 10,080.
  const [week, minute] = [7 * 24 * 60, 1];
  openStore().setState({
    filmsById: {
      old: createLoadable<Film>({ id: "old" }, -week - minute),
      young: createLoadable<Film>({ id: "young" }, -week + minute),
    },
  });
  expect([...openStore().data.filmsById.keys()]).toEqual(["young"]);
});

it("keeps a record that was empty at first over any number of restarts", () => {
  const { setState } = openStore();
  setState({ order: {} });
  setState({ order: { id: "o1" } });
  // This extra restart makes the last store read what is in storage after a restored one has been
  // opened.
  openStore();
  expect(openStore().data.order).toEqual({ id: "o1" });
});

it("uses defaults for fields that the stored state lacks, and leaves out those that are gone", () => {
  createDomainStore({
    type: "BrowserLocal",
    name: "test-store",
    // The default `o0` differs from the stored `o1`, so finding `o1` later proves that it came
    // from storage.
    createState: () => ({ order: { id: "o0" }, formerChoice: "gone" }),
  }).setState({ order: { id: "o1" } });
  expect(plainFields(openStore().data)).toEqual({
    ...plainFields(createState()),
    order: { id: "o1" },
  });
});

// The order starts with site `s1` in hall 1. Undefined clears it, and an empty record or a list
// replaces what was there, while a filled record merges: site `s2` keeps hall 1. The last case
// leaves the order alone.
it.each([
  { change: { order: undefined }, order: undefined },
  { change: { order: {} }, order: {} },
  { change: { order: { site: { id: "s2" } } }, order: { id: "o1", site: { id: "s2", hall: 1 } } },
  { change: { order: { site: ["s2"] } }, order: { id: "o1", site: ["s2"] } },
  { change: { selectedSiteIds: ["harbour"] }, order: { id: "o1", site: { id: "s1", hall: 1 } } },
])("merges $change", ({ change, order }) => {
  const { data, setState } = openStore();
  setState({ order: { id: "o1", site: { id: "s1", hall: 1 } } });
  setState(change);
  expect(data.order).toEqual(order);
  expect(data.selectedSiteIds).toEqual(change.selectedSiteIds ?? ["riverside"]);
});

it("keeps the objects of entries and maps when it merges, so that running loads reach the store", () => {
  const { data, setState, hydrate } = openStore();
  // A running load holds on to this object and writes its result there. If a merge put another in
  // its place, the result would never show up in the store.
  const entry = ensureLoadable(data.filmsById, "f1");
  const { filmsById, allFilmIds } = data;
  const otherTab = openStore();
  otherTab.setState({ filmsById: { f1: createLoadable<Film>({ id: "f1" }, 30) } });

  hydrate();
  setState({
    allFilmIds: createNotLoaded(),
    filmsById: { f2: createLoadable<Film>({ id: "f2" }, 30) },
  });
  expect([...data.filmsById.values()].map(({ payload }) => payload?.id)).toEqual(["f1", "f2"]);
  expect(data.filmsById.get("f1")).toBe(entry);
  expect(data.filmsById).toBe(filmsById);
  expect(data.allFilmIds).toBe(allFilmIds);
});

it("notifies observers of changes of fields, maps and entries; records stay plain", () => {
  const { data, setState } = openStore();
  const drawn: unknown[] = [];
  // Runs once at the start and once for each of the six changes below, which gives seven rows. The
  // third equals the second: `f1` has appeared in the map, but is loading and has no payload yet.
  autorun(() =>
    drawn.push([data.order, data.filmsById.get("f1")?.payload, [...data.notesById.keys()]]),
  );
  const [order, film] = [{ id: "o1" }, { id: "f1" }];
  runInAction(() => void (data.order = order));
  runInAction(() => data.filmsById.set("f1", createLoadable<Film>("Loading")));
  mergeLoadableInAction(ensureLoadable(data.filmsById, "f1"), createLoadable(film, 30));
  setState({ notesById: { n1: { text: "first" } } });
  runInAction(() => data.notesById.set("n2", { text: "second" }));
  runInAction(() => data.notesById.delete("n1"));
  expect(drawn).toEqual([
    [undefined, undefined, []],
    [order, undefined, []],
    [order, undefined, []],
    [order, film, []],
    [order, film, ["n1"]],
    [order, film, ["n1", "n2"]],
    [order, film, ["n2"]],
  ]);
  // `toBe` would fail if the store had wrapped or copied the record to make it observable.
  expect(data.order).toBe(order);
  expect(data.filmsById.get("f1")?.payload).toBe(film);
});

it("writes once per action, and not when a load starts", () => {
  const { data } = openStore();
  const write = vi.spyOn(storage, "setItem");
  runInAction(() => {
    for (let id = 0; id < 10; id++) data.notesById.set(String(id), { text: "note" });
  });
  expect(write).toHaveBeenCalledTimes(1);

  const entry = ensureLoadable(data.filmsById, "f1");
  mergeLoadableInAction(entry, createLoadable<Film>("Loading"));
  expect(write).toHaveBeenCalledTimes(1);
  mergeLoadableInAction(entry, createLoadable({ id: "f1" }, 30));
  // The second load starts over a finished one. It mustn't cause a write, and the stored entry
  // must still say `Success`, or a restart would find a load that nobody runs.
  mergeLoadableInAction(entry, createLoadable<Film>("Loading"));
  expect(write).toHaveBeenCalledTimes(2);
  expect(openStore().data.filmsById.get("f1")?.loadingState).toBe("Success");
});

it("reads only what another tab has written", () => {
  const { setState, hydrate } = openStore();
  setState({ order: { id: "o1" } });
  const parse = vi.spyOn(JSON, "parse");
  hydrate();
  expect(parse).not.toHaveBeenCalled();
});

// This tab's record lasts 20 minutes. One lasting 30 wins and brings no title, so the old title
// must go too; one lasting 10 is ignored.
it.each([
  { case: "another tab has changed it", minutes: 30, payload: { id: "f1" } },
  { case: "this tab has loaded it later", minutes: 10, payload: { id: "f1", title: "Ferry" } },
])("reads a record whole, or not at all, when $case", ({ minutes, payload }) => {
  const { data, setState, hydrate } = openStore();
  setState({ filmsById: { f1: createLoadable<Film>({ id: "f1", title: "Ferry" }, 20) } });
  // Makes the other store start without `f1`, so that what it stores has no title.
  storage.clear();
  openStore().setState({ filmsById: { f1: createLoadable<Film>({ id: "f1" }, minutes) } });
  hydrate();
  expect(data.filmsById.get("f1")?.payload).toEqual(payload);
});

it("starts with the defaults when the stored text is broken, and logs that", () => {
  const logError = vi.spyOn(logger, "error").mockImplementation(() => undefined);
  openStore().setState({ order: { id: "o1" } });
  storage.setItem(key, storage.getItem(key)?.slice(0, -20) ?? "");
  // The second start must not log again, as exactly one call is expected below.
  for (let start = 0; start < 2; start++)
    expect(plainFields(openStore().data)).toEqual(plainFields(createState()));
  const message = `Could not get stored item with key ${key}.`;
  expect(logError.mock.calls).toEqual([[message, expect.any(SyntaxError)]]);
});

it("can store records when the guest leaves the app, but what they choose at once", () => {
  // The store is created after these stubs, so that it finds a window to listen to and a page that
  // is visible.
  const window = new EventTarget();
  vi.stubGlobal("window", window);
  vi.stubGlobal("document", { hidden: false });
  const write = vi.spyOn(storage, "setItem");
  const { data, setState } = createDomainStore({
    type: "BrowserLocal",
    name: "test-store",
    storesRecordsLate: true,
    createState,
  });
  write.mockClear();
  const load = (id: string) =>
    mergeLoadableInAction(ensureLoadable(data.filmsById, id), createLoadable({ id }, 30));
  for (const id of ["f1", "f2"]) load(id);
  expect(write).not.toHaveBeenCalled();
  // Both events may come when a page is left, yet one write has to do for the two loads.
  for (const event of ["visibilitychange", "pagehide"]) window.dispatchEvent(new Event(event));
  expect(write).toHaveBeenCalledOnce();
  expect([...openStore().data.filmsById.keys()]).toEqual(["f1", "f2"]);

  setState({ selectedSiteIds: ["schauburg"] });
  expect(openStore().data.selectedSiteIds).toEqual(["schauburg"]);
  // No event follows this time: once the page is hidden, a finished load must be stored without
  // waiting for one.
  vi.stubGlobal("document", { hidden: true });
  load("f3");
  expect([...openStore().data.filmsById.keys()]).toContain("f3");
});
