/*
 * Runs the helpers for URL parameters against the real `window.location` and history, in one
 * sequence where each step builds on the address left by the one before.
 */
import { expect, test } from "vitest";
import {
  getUrlQueryParameter,
  getUrlWithoutQueryParameter,
  removeUrlQueryParameter,
  setUrlQueryParameter,
} from "./urlQueryParameters.ts";

test("parameters are set and removed without a new history entry", () => {
  const { origin, pathname, search } = window.location;
  const entryCount = window.history.length;
  // Starts without a query but with a fragment, which the expected address below no longer has.
  window.history.replaceState({}, "", `${pathname}#top`);
  setUrlQueryParameter("token", "a b");
  setUrlQueryParameter("token", "c&d");
  expect(window.location.href).toBe(`${origin}${pathname}?token=c%26d`);
  expect(getUrlQueryParameter("token")).toBe("c&d");
  expect(getUrlWithoutQueryParameter("token")).toBe(`${origin}${pathname}`);
  removeUrlQueryParameter("token");
  expect([window.location.search, window.history.length]).toEqual(["", entryCount]);
  // Puts back the path and query that the test began with.
  window.history.replaceState({}, "", pathname + search);
});
