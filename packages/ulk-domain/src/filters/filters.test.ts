/*
 * Tests the filters from building them to reading what passes, on the real stores filled with
 * three films and two cinemas. Most tests work on one film filter with the id f: they build it,
 * change its choices, and read back its options, its selected values or the films that are left.
 * The stores are reset before each test, so no choice carries over to the next. Later tests do the
 * same for showtimes, screening days and billing options.
 */
import { autorun, runInAction } from "mobx";
import { beforeEach, expect, it } from "vitest";
import { storeBrowsingRecords } from "../browsing/browsing.fixture.ts";
import { setShowtimeIdsForBusinessDate } from "../browsing/loadShowtimesForBusinessDate.ts";
import { createShowtimeQuery } from "../browsing/showtimeQuery.ts";
import type { Film, FilmAvailability } from "../sales-api/contract/films.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import { createLoadable } from "../stores/loadable.ts";
import { queryKey } from "../stores/queryKey.ts";
import { resetDomainStores, stores } from "../stores/stores.ts";
import { filterSubscriptionBillingOptions } from "./filterSubscriptionBillingOptions.ts";
import {
  BillingRecurrenceValue,
  buildFilmFilter,
  buildShowtimeFilter,
  clearFilterSections,
  countFilterResults,
  countSelectedFilterOptions,
  FilterType,
  getFilmsForSites,
  getFilter,
  getFilteredScreeningDates,
  getSelectedFilterValues,
  getShowtimesForBusinessDate,
  replaceFilterValues,
  selectFilterValues,
  setFilterSectionClearable,
  setFilterValue,
  withSelectedValues,
} from "./index.ts";
import type { FilmFilterKey, FilterValue, SubscriptionFilter } from "./index.ts";

/**
 * Ferry and moon share a genre, and only ferry has an event, so that a case can tell one matching
 * value from a match in every section.
 */
const films = [
  { id: "ferry", genreIds: ["drama"], eventId: "festival" },
  { id: "moon", genreIds: ["family", "drama"] },
  { id: "whale", genreIds: ["documentary"] },
];
/**
 * Without a siteId the record stands for all cinemas together.
 */
const availability = (
  filmId: string,
  siteId: string | undefined,
  showtimeAttributeIds: string[],
): Partial<FilmAvailability> => ({
  filmId,
  siteId,
  showtimeAttributeIds,
  categories: ["NowShowing"],
});

beforeEach(() => {
  resetDomainStores();
  storeBrowsingRecords({
    films,
    filmAvailabilities: [
      availability("ferry", undefined, ["original", "dome"]),
      availability("moon", undefined, ["original"]),
      availability("whale", undefined, []),
      availability("ferry", "schauburg", ["original"]),
      availability("moon", "lichtspielhaus", ["original"]),
    ],
  });
  const { data } = stores.browsing;
  runInAction(() => {
    // Whale is listed here but has no availability at this cinema, so it can't pass a filter for
    // it. Ferry is listed at both cinemas and must still appear once.
    data.filmIdsBySiteId.set("schauburg", createLoadable(["ferry", "whale"], 30));
    data.filmIdsBySiteId.set("lichtspielhaus", createLoadable(["moon", "ferry"], 30));
  });
});

type Values = Partial<Record<FilmFilterKey, string[]>>;

const allFilms = films as Film[];
/**
 * Reads the store anew on each call, which lets tests compare the stored object before and after a
 * change.
 */
const filter = () => getFilter("f", "Film")!;
const optionsOf = (key: FilmFilterKey) => filter().sections[key].options.map(({ value }) => value);
const select = (values: Values) => selectFilterValues({ id: "f", type: "Film", values });
/**
 * The argument picks the films, while their availabilities are looked up at the cinemas kept in
 * the filter. The two should name the same cinemas.
 */
const shown = (siteIds?: string[]) => getFilmsForSites(siteIds, filter())?.map(({ id }) => id);

// Values in one section are alternatives, but every section must match. Drama alone passes ferry
// and moon; with dome added only ferry is left, as moon lacks that attribute. A fixed value is a
// further condition: with drama fixed and family selected, a film needs both genres, which only
// moon has.
it.each<{ selected: Values; fixed?: Values; siteIds?: string[]; passing: string[] }>([
  { selected: {}, passing: ["ferry", "moon", "whale"] },
  { selected: { genre: ["drama"] }, passing: ["ferry", "moon"] },
  { selected: { genre: ["family", "documentary"] }, passing: ["moon", "whale"] },
  { selected: { genre: ["drama"], attribute: ["dome"] }, passing: ["ferry"] },
  { selected: { event: ["festival"] }, passing: ["ferry"] },
  { selected: { genre: ["family"] }, fixed: { genre: ["drama"] }, passing: ["moon"] },
  { selected: {}, siteIds: ["schauburg"], passing: ["ferry"] },
  {
    selected: { attribute: ["original"] },
    siteIds: ["schauburg", "lichtspielhaus"],
    passing: ["ferry", "moon"],
  },
])("$selected, always $fixed, at $siteIds: $passing", ({ selected, fixed, siteIds, passing }) => {
  buildFilmFilter("f", allFilms, siteIds, fixed);
  select(selected);
  expect(shown(siteIds)).toEqual(passing);
});

it("offers the films' values and those always visible, but no fixed ones", () => {
  buildFilmFilter("f", allFilms, [], { genre: ["drama"] }, { category: ["ComingSoon"] });
  // Drama counts as known because it is fixed, so it isn't offered although two films have it.
  expect(optionsOf("genre")).toEqual(["family", "documentary"]);
  expect(optionsOf("attribute")).toEqual(["original", "dome"]);
  // No film has ComingSoon. It comes first because the values that are always visible are put
  // before those of the films.
  expect(optionsOf("category")).toEqual(["ComingSoon", "NowShowing"]);
  expect(optionsOf("event")).toEqual(["festival"]);
});

it("keeps the guest's choices when the films change, and follows the cinemas", () => {
  buildFilmFilter("f", allFilms);
  select({ genre: ["family"] });
  const built = filter();
  buildFilmFilter("f", allFilms);
  // Building from the same films again must leave the very same object in the store, so that
  // nothing that depends on it has to run again.
  expect(filter()).toBe(built);
  // The server has another genre for a film, and two films less.
  buildFilmFilter("f", [{ ...allFilms[0]!, genreIds: ["romance"] }]);
  // Family stays because it is selected, though the only film left doesn't have it. Drama and
  // documentary were not selected and go, and romance is added at the end.
  expect(optionsOf("genre")).toEqual(["family", "romance"]);

  buildFilmFilter("f", allFilms.slice(0, 1), ["schauburg"]);
  // Romance goes in turn, and drama comes back behind the choice that was kept.
  expect(optionsOf("genre")).toEqual(["family", "drama"]);
  // At this cinema ferry has only the one attribute. Dome is known just from the availability
  // across all cinemas, and returns with it below.
  expect(optionsOf("attribute")).toEqual(["original"]);
  buildFilmFilter("f", allFilms.slice(0, 1));
  expect(optionsOf("attribute")).toEqual(["original", "dome"]);
  // Moon passes although the filter was last built from ferry alone: getFilmsForSites takes the
  // films from the browsing store and not from the filter's base data.
  expect(shown()).toEqual(["moon"]);
});

it("shows the other films while one has no availability yet, or no longer", () => {
  const showWithNewFilm = () => {
    buildFilmFilter("f", [...allFilms, { ...allFilms[0]!, id: "new" }]);
    return shown();
  };
  // As long as the list of all availabilities has not been loaded, a film without one is an error.
  // It is thrown while the values are collected, before the filter is saved.
  expect(showWithNewFilm).toThrow("Cannot find film availability with filmId: new.");
  runInAction(() => {
    stores.browsing.data.allFilmAvailabilities = createLoadable(["moon"], 30);
    stores.browsing.data.filmsById.set("new", createLoadable({ ...allFilms[0]!, id: "new" }, 30));
    stores.browsing.data.allFilmIds = createLoadable(["new", "ferry", "moon"], 30);
  });
  // Once that list is loaded it decides. Ferry isn't in it and drops out, and the new film without
  // an availability is left out instead of failing.
  expect(showWithNewFilm()).toEqual(["moon"]);
  // A server that suddenly lists none has a fault.
  runInAction(() => (stores.browsing.data.allFilmAvailabilities = createLoadable([], 30)));
  // The empty list is not taken at its word: films whose availability is still stored pass again.
  // The new film has none and stays out.
  expect(shown()).toEqual(["ferry", "moon"]);

  const siteIds = ["schauburg", "lichtspielhaus"];
  buildFilmFilter("f", allFilms, siteIds);
  expect(shown(siteIds)).toEqual(["ferry", "moon"]);
  // A cinema that has closed has no films either.
  runInAction(() => {
    const { filmIdsBySiteId, filmAvailabilitiesBySiteId } = stores.browsing.data;
    for (const lists of [filmIdsBySiteId, filmAvailabilitiesBySiteId])
      lists.set("schauburg", createLoadable([], 30));
  });
  // For a single cinema an empty list does count. Ferry is still listed at the other cinema, but
  // its only availability at a cinema was at the closed one.
  expect(shown(siteIds)).toEqual(["moon"]);
});

it.each([{ siteIds: undefined }, { siteIds: ["schauburg"] }])(
  "removes a filter once its films at $siteIds are gone, but not while it is read",
  ({ siteIds }) => {
    buildFilmFilter("f", allFilms, siteIds);
    const drawn: unknown[] = [];
    // Runs once at once, which gives the first true, and then again when what it has read changes.
    const stop = autorun(() => drawn.push(Boolean(filter())));
    stores.browsing.reset();
    expect(drawn).toEqual([true, false]);
    // Looks into the map itself, since a filter that getFilter no longer returns could still be
    // held there.
    expect(stores.filter.data.filmFilters.size).toBe(0);
    stop();
  },
);

it("selects one value or several, and counts them", () => {
  buildFilmFilter("f", allFilms);
  const reference = { id: "f", type: FilterType.Film };
  const set = (value: string, multiselect: boolean, selected = true) =>
    setFilterValue({ ...reference, key: "genre", value, multiselect, selected });
  const keys: FilmFilterKey[] = ["genre", "event"];
  const selectedGenres = () => getSelectedFilterValues(filter()).genre;

  set("drama", false);
  set("family", false);
  // Without multiselect the second choice replaces the first.
  expect(selectedGenres()).toEqual(["family"]);
  set("documentary", true);
  // No option has this value. With multiselect the other choices stay, so the call changes
  // nothing.
  set("unheard of", true);
  expect(selectedGenres()).toEqual(["family", "documentary"]);
  select({ event: ["festival"] });
  // Two genres and one event. Sections that aren't among the keys would not be counted.
  expect(countSelectedFilterOptions({ ...reference, keys })).toBe(3);

  // Holds the filter as it was with family and documentary selected. Passing it in after family
  // has been deselected must not bring family back.
  const older = filter();
  set("family", true, false);
  setFilterSectionClearable(older, "genre", false);
  const latest = filter();
  setFilterSectionClearable(latest, "genre", false);
  // Setting the same value a second time must keep the stored object.
  expect(filter()).toBe(latest);
  expect(selectedGenres()).toEqual(["documentary"]);
  const onlyCountClearableFilters = true;
  // Documentary is still selected, but its section can't be cleared any more and is left out. Only
  // the event counts.
  expect(countSelectedFilterOptions({ ...reference, keys, onlyCountClearableFilters })).toBe(1);

  clearFilterSections({ ...reference, keys });
  // Clearing doesn't look at whether a section is clearable, so the genre goes as well.
  expect(countSelectedFilterOptions({ ...reference, keys })).toBe(0);
  // Counting in an unknown filter gives 0, whereas changing one throws.
  expect(countSelectedFilterOptions({ ...reference, id: "none", keys })).toBe(0);
});

it("rejects unknown filters and sections", () => {
  buildFilmFilter("f", allFilms);
  const known = { id: "f", type: FilterType.Film };
  // The id is in use, but for a film filter. A filter is found only by its id and type together.
  const unknown = { id: "f", type: FilterType.Showtime };
  // The key is a valid one for filters in general, so the types allow it, but a film filter has no
  // such section.
  const change = { key: "subscription", value: "gold", selected: true } as const;
  const keys = ["genre", "subscription"] as const;
  const missing = "No Showtime filter found with the given id: f.";
  for (const [act, message] of [
    [() => setFilterValue({ ...unknown, ...change }), missing],
    [() => selectFilterValues({ ...unknown, values: {} }), missing],
    [() => clearFilterSections({ ...unknown, keys }), missing],
    [
      () => setFilterValue({ ...known, ...change }),
      "Invalid filter key 'subscription' for Film filter.",
    ],
    [() => clearFilterSections({ ...known, keys }), "Invalid filter keys for Film filter."],
    [() => countSelectedFilterOptions({ ...known, keys }), "Invalid filter keys for Film filter."],
    [
      () => setFilterSectionClearable(filter(), "subscription", true),
      "Filter section subscription is invalid for filter of type Film.",
    ],
  ] as const)
    expect(act).toThrow(message);
});

it("filters the showtimes of a day", () => {
  // The film of the last showtime is never stored, which matters only once a filter applies.
  const showtimes = [
    { id: "1", filmId: "ferry", attributeIds: ["dome"], eventId: "festival" },
    { id: "2", filmId: "moon", attributeIds: ["dome"] },
    { id: "3", filmId: "moon", attributeIds: [] },
    { id: "4", filmId: "not loaded", attributeIds: ["dome"] },
  ] as unknown as Showtime[];
  storeBrowsingRecords({ films, showtimes });
  setShowtimeIdsForBusinessDate(
    createLoadable(["1", "2", "3", "4"], 10),
    createShowtimeQuery(undefined, ["schauburg"]),
    "2026-03-01",
  );
  const read = (date = "2026-03-01") =>
    getShowtimesForBusinessDate(date, undefined, ["schauburg"], "s")?.map(({ id }) => id);
  // There is no filter with this id yet, so the whole list comes back, even the showtime whose
  // film is missing.
  expect(read()).toEqual(["1", "2", "3", "4"]);
  // No screening dates are stored for the query, so it isn't known that the day is empty. With
  // them, a day they don't name would give an empty list.
  expect(read("2026-03-02")).toBeUndefined();

  buildShowtimeFilter("s", showtimes, { attribute: ["dome"] });
  // Dome is the only attribute of these showtimes and is fixed, which leaves nothing to offer.
  expect(getFilter("s", "Showtime")?.sections.attribute.options).toEqual([]);
  // The third showtime lacks dome. The fourth has it, but its film isn't loaded.
  expect(read()).toEqual(["1", "2"]);
  const values = { genre: ["drama"], event: ["festival"] };
  selectFilterValues({ id: "s", type: "Showtime", values });
  // The second has the genre but no event, and both sections must match.
  expect(read()).toEqual(["1"]);
});

it("offers the days with showtimes that pass, and those whose films aren't loaded yet", () => {
  const day = (businessDate: string, filmId: string, ...showtimeAttributeIds: string[]) => ({
    businessDate,
    filmScreenings: [{ filmId, sites: [{ siteId: "schauburg", showtimeAttributeIds }] }],
  });
  // With dome and drama required, the first day passes, the second lacks the attribute and the
  // third has the wrong genre. The fourth passes because the genres of its film aren't known yet.
  const days = [
    day("2026-03-01", "ferry", "dome"),
    day("2026-03-02", "ferry"),
    day("2026-03-03", "whale", "dome"),
    day("2026-03-04", "not loaded", "dome"),
  ];
  const query = createShowtimeQuery(undefined, ["schauburg"]);
  const read = () =>
    getFilteredScreeningDates(query, "s")?.map(({ businessDate }) => businessDate.at(-1));
  expect(read()).toBeUndefined();
  runInAction(() =>
    stores.browsing.data.filmScreeningDatesForQuery.set(queryKey(query), createLoadable(days, 10)),
  );
  // Built from no showtimes at all: the fixed values are enough to filter by.
  buildShowtimeFilter("s", [], { attribute: ["dome"], genre: ["drama"] });
  expect(read()).toEqual(["1", "4"]);
});

it("counts what other choices would leave, and replaces only those of the named sections", () => {
  buildFilmFilter("f", allFilms);
  select({ genre: ["drama"], category: ["NowShowing"], attribute: ["dome"] });
  const values = { genre: ["documentary", "family"], category: ["NowShowing"] };
  // Moon has family and whale has documentary. Dome is not among the new values, so the copy no
  // longer asks for it; otherwise neither film would pass.
  expect(countFilterResults(withSelectedValues(filter(), values))).toBe(2);
  // The stored filter still has drama and dome selected, which only ferry meets.
  expect(countFilterResults(filter())).toBe(1);

  replaceFilterValues({ id: "f", type: "Film", keys: ["genre", "attribute"], values });
  // The genres come in the order of the options, not in that of the values given. Attribute is
  // cleared and gets nothing new, while category isn't among the keys and keeps its choice.
  expect(getSelectedFilterValues(filter())).toEqual({
    genre: ["family", "documentary"],
    category: ["NowShowing"],
    attribute: [],
    event: [],
  });
});

it("filters billing options", () => {
  // Every option is selected. Called without values it gives an empty section, which lets
  // everything pass.
  const section = (...selected: FilterValue[]) => ({
    fixed: [],
    clearable: true,
    options: selected.map((value) => ({ value, selected: true })),
  });
  const billingFilter: SubscriptionFilter = {
    id: "b",
    type: "Subscription",
    baseData: ["yearly", "once", "monthly"],
    sections: {
      billingPeriod: section(12),
      billingRecurrence: section(BillingRecurrenceValue.Recurring),
      subscription: section(),
    },
  };
  // The billing options are not loaded yet, which gives an empty list and not an error.
  expect(filterSubscriptionBillingOptions(billingFilter)).toEqual([]);
  const option = (id: string, billingPeriodInMonths: 1 | 12, isRecurring: boolean) => ({
    [id]: { id, subscriptionId: "gold", billingPeriodInMonths, isRecurring },
  });
  runInAction(() => {
    // Each of the last three misses one condition: once doesn't recur, monthly has a period of 1
    // instead of 12, and unlisted matches every section but isn't in the base data.
    stores.salesData.data.subscriptionBillingOptionsById = createLoadable(
      {
        ...option("yearly", 12, true),
        ...option("once", 12, false),
        ...option("monthly", 1, true),
        ...option("unlisted", 12, true),
      },
      30,
    );
  });
  expect(filterSubscriptionBillingOptions(billingFilter).map(({ id }) => id)).toEqual(["yearly"]);
});
