/*
 * Checks how an EntityMap treats a repeated key and a missing one.
 */
import { expect, it } from "vitest";
import { EntityMap } from "./EntityMap.ts";

/**
 * The second f1 replaces the value in the Map, but the key keeps its first position, ahead of f2.
 */
const films = new EntityMap(
  "Film",
  [
    { id: "f1", title: "Old title" },
    { id: "f2", title: "Second" },
    { id: "f1", title: "New title" },
  ],
  "id",
);

it("keeps the last record of a key at the first one's place", () =>
  expect([...films.map.values()].map((film) => film.title)).toEqual(["New title", "Second"]));

it("names the kind and the key of a missing record", () => {
  expect(() => films.get("f3")).toThrow("Cannot find Film with key 'f3'.");
  expect(films.getOptional("f3")).toBeUndefined();
});
