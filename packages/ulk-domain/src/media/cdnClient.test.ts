/*
 * Checks the addresses that the media client builds and its questions to a server about a file.
 * Three clients with different settings are made once at the top, and a table compares their
 * addresses with the expected paths. The checks of type and availability send real requests to a
 * demo chain, and one goes to a local port where nothing answers.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, describe, expect, it } from "vitest";
import type { Film } from "../sales-api/contract/films.ts";
import { cdnClient } from "./cdnClient.ts";

const wexel = { url: "https://media.test/own/" };
const quorvex = { url: "https://releases.test" };
const film = { id: "ferry" } as Film;
const released = { ...film, externalIds: { quorvexReleaseId: "R1" } };

/**
 * A client keeps the settings it was built with, so the three below can be used side by side
 * although a later update has replaced the holder's settings.
 */
const createClient = (settings: Parameters<typeof cdnClient.update>[0]) => {
  cdnClient.update(settings);
  return cdnClient.instance;
};
const own = createClient({ wexel });
/**
 * The token is encoded beforehand. The expected address still has %2B, where a second encoding
 * would have made it %252B.
 */
const withToken = createClient({ wexel: { ...wexel, mediaApiToken: "a%2Bb=" } });
const withReleases = createClient({ wexel, quorvex });

it.each([
  [own.film(film).poster(), "own/media/entity/get/FilmPosterGraphic/ferry"],
  [
    withToken.film(film).poster({ width: 300 }),
    "own/media/entity/get/FilmPosterGraphic/ferry?width=300&mediaApiToken=a%2Bb=",
  ],
  [own.film(film).trailer(), undefined],
  [own.film(released).shortTrailer(), undefined],
  [
    own.item("7/..", { referenceScheme: "Global" }).image({ width: 100 }),
    "own/media/entity/get/ItemGraphic/7%2F..?referenceScheme=Global&width=100",
  ],
  [
    own.site("1").gallery({ sequenceNumber: 1 }),
    "own/media/entity/get/CinemaGallery/1?sequenceNumber=1",
  ],
  [own.censorRating("..").icon(), undefined],
  [own.loyaltyReward(42).image(), "own/media/entity/get/LoyaltyReward/42"],
  [withReleases.film(film).still(), "own/media/entity/get/FilmStill/ferry"],
])("builds the address %s", (url, path) => {
  // An undefined path passes through the && unchanged, so those rows demand that there is no
  // address.
  expect(url).toBe(path && `https://media.test/${path}`);
});

it("takes a film's media from its release, trailers too", () => {
  expect(withReleases.film(released).shortTrailer({ height: 200 })).toBe(
    "https://releases.test/release/R1/media/TrailerVideo?height=200",
  );
});

it("needs the chain's own media server", () => {
  expect(() => cdnClient.update({ quorvex })).toThrow(
    expect.objectContaining({
      code: 21001,
      message: "Configuration was not provided for the Wexel CDN provider.",
    }),
  );
});

// Vitest awaits an async describe while it collects the tests, so the chain is running, and its
// address known, before they start.
describe("checks with the server", async () => {
  const chain = await startDemoChain();
  afterAll(chain.stop);
  it.each([
    { path: "ferry.m3u8", type: "application/vnd.apple.mpegurl" },
    { path: "gone.mp4", type: undefined },
    { path: undefined, type: undefined },
  ])("finds $path to be of the type $type", async ({ path, type }) => {
    const url = path && `${chain.url}/media/trailers/${path}`;
    expect(await own.getCdnMediaType(url)).toBe(type);
    expect(await own.isCdnMediaAvailable(url)).toBe(type !== undefined);
  });

  it("reports an unreachable server as unavailable", async () => {
    expect(await own.getCdnMediaType("http://localhost:1")).toBeUndefined();
    expect(await own.isCdnMediaAvailable("http://localhost:1")).toBe(false);
  });
});
