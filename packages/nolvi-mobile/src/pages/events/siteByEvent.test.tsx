/*
 * Checks that cinemas are stored by event, and that a broken entry is replaced.
 */
import { PersistentStorageKeys } from "nolvi-mobile-core/device";
import { beforeEach, expect, it, vi } from "vitest";
import { getSiteIdForEvent, setSiteIdForEvent } from "./siteByEvent.ts";

const key = PersistentStorageKeys.siteIdByEventId;
beforeEach(() => localStorage.clear());

// The third call replaces "schauburg" and leaves "shorts" alone. Plain objects inherit
// "constructor", so that lookup shows that inherited names are not taken for events.
it("keeps a cinema for each event", () => {
  setSiteIdForEvent("northern-lights", "schauburg");
  setSiteIdForEvent("shorts", "zeche");
  setSiteIdForEvent("northern-lights", "kurhaus");
  expect(getSiteIdForEvent("northern-lights")).toBe("kurhaus");
  expect(getSiteIdForEvent("shorts")).toBe("zeche");
  expect(getSiteIdForEvent("constructor")).toBeUndefined();
});

// The first entry is not JSON; the second parses, but to null.
it.each(["{broken", "null"])("starts anew with the entry %s", (entry) => {
  vi.spyOn(console, "error").mockReturnValue();
  localStorage.setItem(key, entry);
  expect(getSiteIdForEvent("shorts")).toBeUndefined();
  setSiteIdForEvent("shorts", "zeche");
  expect(localStorage.getItem(key)).toBe('{"shorts":"zeche"}');
});
