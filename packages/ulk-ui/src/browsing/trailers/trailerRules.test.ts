/*
 * Pins down two rules for trailers: which one of a film is chosen, and which service an address
 * belongs to. Both are tables of cases. The configuration set between them is needed by the second
 * table, whose releases.test cases match the host given there.
 */
import { configurationSettings } from "ulk-domain/configuration";
import type { Trailer, TrailerProvider } from "ulk-domain/sales-api/contract";
import { expect, it } from "vitest";
import { chooseFilmTrailer } from "./chooseFilmTrailer.ts";
import { getVideoSourceType } from "./player/getVideoSourceType.ts";

const own: Trailer = { provider: "External", uri: "own" };
const released: Trailer = { provider: "Quorvex", uri: "released" };

// Without a preference the Quorvex trailer wins although it is second in the list; preferring
// "External" turns that round. A film without trailers gives undefined.
it.each<{ trailers: Trailer[]; preferred?: TrailerProvider; chosen?: Trailer }>([
  { trailers: [own, released], chosen: released },
  { trailers: [own, released], preferred: "External", chosen: own },
  { trailers: [own], chosen: own },
  { trailers: [] },
])("prefers a provider", ({ trailers, preferred, chosen }) => {
  // Compares by identity, so the object from the list itself has to come back, not a copy.
  expect(chooseFilmTrailer({ trailers }, preferred)).toBe(chosen);
});

configurationSettings.setConfig({
  api: { url: "https://cinema.test", authTokenProvider: async () => "" },
  cdn: { wexel: { url: "https://cinema.test" }, quorvex: { url: "https://releases.test/media/" } },
});

// The host decides, not the text of the address: eu.releases.test counts as a subdomain, while
// myreleases.test only ends in the same letters. An address without a scheme is "Other".
it.each([
  ["https://www.youtube.com/watch?v=1", "YouTube"],
  ["https://youtu.be/1", "YouTube"],
  ["https://music.youtube.com/watch?v=1", "Other"],
  ["https://youtube.com.example.test/1", "Other"],
  ["https://releases.test/1", "Quorvex"],
  ["https://eu.releases.test/1", "Quorvex"],
  ["https://myreleases.test/1", "Other"],
  ["https://cinema.test/?next=youtube.com", "Other"],
  ["youtu.be/1", "Other"],
])("%s is served by %s", (address, type) => {
  expect(getVideoSourceType(address)).toBe(type);
});
