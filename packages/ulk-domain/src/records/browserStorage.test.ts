/*
 * Checks the in-memory storage through reads, overwrites, removals and clearing.
 */
import { expect, it } from "vitest";
import { createMemoryStorage } from "./browserStorage.ts";

it("behaves like the browser's storage, in the order in which keys were added", () => {
  const storage = createMemoryStorage();
  expect([storage.getItem("site"), storage.key(0), storage.length]).toEqual([null, null, 0]);

  storage.setItem("site", "riverside");
  // A plain object would list a key that looks like a number first; here "site" has to stay at
  // position 0, also after it is overwritten.
  storage.setItem("7", "seat");
  storage.setItem("site", "harbour");
  expect([storage.getItem("site"), storage.key(0), storage.length]).toEqual(["harbour", "site", 2]);

  storage.removeItem("site");
  storage.removeItem("unknown");
  expect([storage.key(0), storage.length]).toEqual(["7", 1]);
  storage.clear();
  expect(storage.length).toBe(0);
});
