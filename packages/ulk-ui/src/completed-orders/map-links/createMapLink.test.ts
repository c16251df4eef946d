/*
 * Checks the exact links for Apple and Google maps: first with the provider chosen by the user
 * agent, then with Google fixed.
 */
import { expect, test, vi } from "vitest";
import { createMapLink } from "./createMapLink.ts";

const query = { latitude: 54.3, longitude: 10.1 };
const apple = "https://maps.apple.com/";
const google = "https://www.google.com/maps/";

test.each([
  ["Mozilla/5.0 (iPhone; CPU iPhone OS 19_0 like Mac OS X)", `${apple}?q=54.3%2C10.1`],
  ["Mozilla/5.0 (Linux; Android 16)", `${google}search/?api=1&query=54.3%2C10.1`],
])("a place on the map of %s", (userAgent, link) => {
  // The user agent is read on each call, so the stub must be there before the link is made.
  vi.stubGlobal("navigator", { userAgent });
  expect(createMapLink("search", { query })).toBe(link);
  vi.unstubAllGlobals();
});

/**
 * Fixed, so that the results don't depend on the browser that runs the test.
 */
const provider = "google";

test("a way on foot, and a map with its trains", () => {
  expect(
    createMapLink("directions", { destination: "Speicherkai 12", travelMode: "walking", provider }),
  ).toBe(`${google}dir/?api=1&destination=Speicherkai+12&travelmode=walking`);
  // Zoom 0 must stay in the link, though it is falsy.
  expect(
    createMapLink("display", { center: "Nordhaven", zoom: 0, mapType: "transit", provider }),
  ).toBe(`${google}@?api=1&map_action=map&center=Nordhaven&zoom=0&basemap=roadmap&layer=transit`);
});
