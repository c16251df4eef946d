import { expect, test } from "vitest";
import {
  getUrlQueryParameter,
  getUrlWithoutQueryParameter,
  removeUrlQueryParameter,
  setUrlQueryParameter,
} from "./urlQueryParameters.ts";

test("parameters come and go without a step in the history", () => {
  const { origin, pathname, search } = window.location;
  const steps = window.history.length;
  window.history.replaceState({}, "", `${pathname}#top`);
  setUrlQueryParameter("token", "a b");
  setUrlQueryParameter("token", "c&d");
  expect(window.location.href).toBe(`${origin}${pathname}?token=c%26d`);
  expect(getUrlQueryParameter("token")).toBe("c&d");
  expect(getUrlWithoutQueryParameter("token")).toBe(`${origin}${pathname}`);
  removeUrlQueryParameter("token");
  expect([window.location.search, window.history.length]).toEqual(["", steps]);
  window.history.replaceState({}, "", pathname + search);
});
