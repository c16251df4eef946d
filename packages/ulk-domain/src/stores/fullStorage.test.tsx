/*
 * Checks what a store does when the browser's localStorage is full. Each case stores one large
 * loaded entry, fills up the remaining space, then sets a choice and reads it twice: from the open
 * store, and from a second one opened under the same name, which shows what was really stored.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { logger } from "../logger/logger.ts";
import { createDomainStore } from "./createDomainStore.ts";
import { createLoadable, createMap } from "./loadable.ts";
import type { LoadableMap } from "./loadable.ts";

const openStore = () =>
  createDomainStore<{ showtimesById: LoadableMap<string>; selectedSiteIds: string[] }>({
    type: "BrowserLocal",
    name: "full-store",
    createState: () => ({ showtimesById: createMap(), selectedSiteIds: [] }),
  });

/** Fills the browser's storage, except for a few characters. */
const fillStorage = () => {
  // What doesn't fit as 4,194,304 characters is tried as 2,097,152, and so on down to 1, so hardly
  // any gap is left.
  for (let length = 2 ** 23; length >= 1; length /= 2) {
    try {
      localStorage.setItem(`filling-${length}`, "x".repeat(length));
    } catch {
      // It didn't fit, but half of it may.
    }
  }
};

// Other tests in this browser need space, too.
beforeEach(() => localStorage.clear());
afterEach(() => localStorage.clear());

it.each([
  { entries: "expired", minutes: 0, choice: "riverside", isKept: true },
  { entries: "fresh", minutes: 10, choice: "riverside", isKept: true },
  { entries: "fresh", minutes: 10, choice: "x".repeat(200_000), isKept: false },
])("with a storage full of $entries entries, a choice is kept: $isKept", (given) => {
  const logError = vi.spyOn(logger, "error").mockImplementation(() => undefined);
  const { data, setState } = openStore();
  setState({ showtimesById: { st1: createLoadable("x".repeat(100_000), given.minutes) } });
  fillStorage();
  const selectedSiteIds = [given.choice];
  setState({ selectedSiteIds });

  expect(data.selectedSiteIds).toEqual(selectedSiteIds);
  expect(data.showtimesById.get("st1")?.payload).toHaveLength(100_000);
  // The choice of 200,000 characters wouldn't fit even in place of the entry's 100,000, so only
  // the open store has it.
  expect(openStore().data.selectedSiteIds).toEqual(given.isKept ? selectedSiteIds : []);
  expect(logError.mock.calls.map(([message]) => message)).toEqual(
    given.isKept
      ? []
      : ["Insufficient space to store item with key WexelUlkComponents::full-store."],
  );
  logError.mockRestore();
});
