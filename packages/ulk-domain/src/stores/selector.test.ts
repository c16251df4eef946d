/*
 * Checks `selector` by the identity of its results and by how often the wrapped function runs.
 * Idle results are shared by the whole module, so those of earlier tests count towards the limit
 * in later ones; being older, they are released first.
 */
import { autorun, observable, runInAction } from "mobx";
import { expect, it, vi } from "vitest";
import { selector } from "./selector.ts";

const createNames = () => {
  const names = observable.object<Record<string, string>>({ a: "Anna", b: "Ben" });
  const select = vi.fn((ids: string[]) => ids.map((id) => names[id]));
  return { names, select, getNames: selector(select) };
};

it("returns the same list until its source changes, in an observer and outside one", () => {
  const { names, select, getNames } = createNames();
  const first = getNames(["a", "b"]);
  const drawn: unknown[] = [];
  const stop = autorun(() => drawn.push(getNames(["a", "b"])));
  expect(drawn[0]).toBe(first);

  runInAction(() => {
    names["c"] = "Cleo";
    expect(getNames(["a", "b"])).toBe(first);
    names["a"] = "Ada";
    // Read within the action, the list is already new, though the observer runs only when the
    // action ends.
    expect(getNames(["a", "b"])).toEqual(["Ada", "Ben"]);
  });
  expect(drawn).toEqual([first, ["Ada", "Ben"]]);
  stop();
  expect(getNames(["a", "b"])).toBe(drawn[1]);
  // Six calls, two computations: one for each list.
  expect(select).toHaveBeenCalledTimes(2);
});

// Each pair would share a key if the arguments were just passed through `String` and joined with
// commas.
it.each([
  { one: [["a"], "b"], other: [["a", "b"]] },
  { one: ["a,b"], other: ["a", "b"] },
  { one: ["1"], other: [1] },
  { one: [undefined], other: ["undefined"] },
  { one: [{ id: "a" }], other: [{ id: "a" }] },
])("distinguishes $one from $other", ({ one, other }) => {
  const getAll = selector((...values: unknown[]) => values);
  expect([getAll(...one), getAll(...other)]).toEqual([one, other]);
  expect(getAll(...one)).toBe(getAll(...one));
  expect(getAll(...one)).not.toBe(getAll(...other));
});

it("releases unobserved results after a while, but never observed ones", () => {
  const { select, getNames } = createNames();
  const stop = autorun(() => getNames(["a"]));
  // With room for 100 idle results, "50" to "149" stay and "0" to "49" are released; "a" is
  // observed and takes no room.
  for (let id = 0; id < 150; id++) getNames([String(id)]);
  select.mockClear();
  getNames(["a"]);
  getNames(["149"]);
  expect(select).not.toHaveBeenCalled();
  getNames(["0"]);
  expect(select).toHaveBeenCalledTimes(1);
  stop();
});

it("throws at each call while its source is missing, and then no more", () => {
  const films = observable.object<Record<string, object>>({});
  const getFilm = selector((id: string) => {
    if (!films[id]) throw new Error(`No film ${id}`);
    return { film: films[id] };
  });
  for (let time = 0; time < 2; time++) expect(() => getFilm("f1")).toThrow("No film f1");
  // Reading the missing film was tracked as well, so adding it makes the kept error outdated.
  runInAction(() => void (films["f1"] = {}));
  expect(getFilm("f1")).toEqual({ film: {} });
});
