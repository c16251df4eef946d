/*
 * Runs two overlapping loads of one film list against a demo server, to check that the later one
 * decides.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, expect, it } from "vitest";
import { setSelectedSiteIds } from "../browsing/index.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { getFilmListFilms, getFilter, loadFilmList } from "./index.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
ulkapiClient.update({
  url: chain.url,
  clientId: "ULK",
  authTokenProvider: async () => `e30.${btoa('{"sub":"guest"}')}.`,
});

it("keeps to the cinemas chosen last when the films of earlier ones arrive late", async () => {
  const list = { filter: { filterId: "films", filterBySelectedSites: true } };
  await chain.interfere("GET sites/{siteId}/films", { delay: 300, times: 1 });
  setSelectedSiteIds(["zeche"]);
  // Not awaited, so that it is still waiting for the delayed films when the next load starts under
  // the same filter id.
  const earlier = loadFilmList(list);
  setSelectedSiteIds(["schauburg"]);
  await loadFilmList(list);
  const films = getFilmListFilms(list);
  expect(films).not.toHaveLength(0);

  // The earlier load ends only now. It no longer finds its own symbol in latestLoads and must
  // leave the filter alone.
  await earlier;
  expect(getFilter("films", "Film")?.siteIds).toEqual(["schauburg"]);
  expect(getFilmListFilms(list)).toBe(films);
});
