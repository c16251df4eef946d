/*
 * Runs the loading of promoted films against a demo server, through one story in which each step
 * builds on the state before it. A first load succeeds, a second fails and leaves the first result
 * in place, and clearing then removes it.
 */
import { startDemoChain } from "demo-chain/server";
import { runInAction } from "mobx";
import { afterAll, expect, it, vi } from "vitest";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import type { ExperiencesRequest } from "../marketing-rules/experiences.ts";
import { fenraRulesClient } from "../marketing-rules/fenraRulesClient.ts";
import { stores } from "../stores/stores.ts";
import {
  clearFenraFilms,
  getFenraFilmsForComponent,
  loadFenraFilmsForComponent,
} from "./fenraFilms.ts";

const chain = await startDemoChain();
afterAll(chain.stop);

it("loads the films promoted to the member, and keeps the last ones when that fails", async () => {
  const api = { url: chain.url, authTokenProvider: async () => "app-token" };
  const fenra = { enabled: true, url: chain.url, salesChannelId: "Mobile" };
  configurationSettings.setConfig({ api, cdn: { wexel: { url: chain.url } }, fenra });
  fenraRulesClient.update({ ...fenra, authTokenProvider: api.authTokenProvider });
  // Set before the first load, because the member's hash is read when the request is made.
  runInAction(() => void (stores.loyalty.data.memberHash = "m1"));
  const load = (componentId?: string) => loadFenraFilmsForComponent(0, componentId);

  const films = await load("home");
  expect(films).toContainEqual({ id: expect.any(String), sponsored: true });
  const { context } = (await chain.requests())[0]!.body as ExperiencesRequest;
  expect(context.customer).toEqual({ loyaltyMemberIdHash: "m1" });

  // Keeps the expected error out of the test output and records it for the check below.
  const logged = vi.spyOn(console, "error").mockReturnValue();
  await chain.interfere("POST /v2/experiences/get", { status: 500 });
  expect(await load("home")).toBeUndefined();
  expect(logged.mock.lastCall?.[0]).toContain(
    'Failed to load Fenra films for componentId: "home".',
  );
  // The very same array: a failure writes an empty list only where no films were loaded before.
  expect(getFenraFilmsForComponent("home")).toBe(films);

  clearFenraFilms();
  expect(getFenraFilmsForComponent("home")).toBeUndefined();
  expect(await load()).toBeUndefined();
  // The two loads for "home"; the one without a componentId returned before sending anything.
  expect(await chain.requests()).toHaveLength(2);
});
