/*
 * Starts the cinema layer against a demo server and takes the call counts of two shared mocks as
 * evidence: a token request shows that the cached token was dropped, a call of `onInitialised`
 * that the session was started again. Settings and counts are reset before each test, but the
 * server and the imported modules with their state are shared. Only the storage test imports
 * modules of its own, as they have to meet a different `window`.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { getSelectedSiteIds, getSelectedSites, loadSites, selectSite } from "../browsing/index.ts";
import type { Configuration } from "../configuration/Configuration.ts";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import { logger } from "../logger/logger.ts";
import type { DeepPartial } from "../records/deepMerge.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { exposeDebugHandle, initialise } from "./index.ts";

const chain = await startDemoChain();
afterAll(chain.stop);

const authTokenProvider = vi.fn(async () => {
  const response = await fetch(
    `${chain.url}/zav-token/api/v1/auth-token/sales-channels/mobile/current`,
  );
  return response.json() as Promise<string>;
});
const onInitialised = vi.fn();
/**
 * Builds new objects around the same two functions, so that a second set is structurally equal to
 * the first and restarts nothing.
 */
const createSettings = (): DeepPartial<Configuration> => ({
  api: { url: chain.url, authTokenProvider },
  cdn: { wexel: { url: chain.url } },
  logger: { thresholdLevel: "INFO" },
  onInitialised,
});

const logged = vi.spyOn(console, "info").mockReturnValue();
beforeEach(() => {
  configurationSettings.reset();
  // Clears the counted calls, but keeps what the mocks do: the token is still fetched and the
  // console stays silent.
  vi.clearAllMocks();
  vi.stubEnv("VITE_BUILD_COMMIT", "0123456789");
});

it("restarts only what a change affects", async () => {
  const client = () => ulkapiClient.instance;
  // Shadows the imported function of the same name, to call the current client directly.
  const loadSites = () => client().v1.browsing.masterData.sites.getAll();
  initialise(createSettings());
  const first = client();
  await loadSites();
  configurationSettings.setConfig(createSettings());
  configurationSettings.setConfig({ order: { tip: { isEnabled: true } } });
  expect(client()).toBe(first);
  await loadSites();
  // `initialise` doesn't return the promise of the session's start. The loads awaited above give
  // it the time to call this.
  expect(onInitialised).toHaveBeenCalledTimes(1);

  configurationSettings.setConfig({ api: { regionCode: "DE" } });
  await loadSites();
  expect((await chain.requests()).at(-1)?.headers).toMatchObject({ "ostrel-region-code": "DE" });
  // The region belongs to the API settings, so the session starts again, but the token obtained
  // before still serves.
  expect(authTokenProvider).toHaveBeenCalledTimes(1);
  expect(onInitialised).toHaveBeenCalledTimes(2);

  // A different function that calls the same mock: the count goes from 1 to 2 if the new provider
  // is asked instead of the old token being used.
  configurationSettings.setConfig({ api: { authTokenProvider: async () => authTokenProvider() } });
  await loadSites();
  expect(authTokenProvider).toHaveBeenCalledTimes(2);
});

it("clears the data of another build, once, but not what the guest has chosen", async () => {
  initialise(createSettings());
  await loadSites();
  selectSite("schauburg");
  initialise(createSettings());
  expect(getSelectedSites()).toHaveLength(1);

  vi.stubEnv("VITE_BUILD_COMMIT", "abcdef0123");
  initialise(createSettings());
  expect(getSelectedSiteIds()).toEqual(["schauburg"]);
  expect(getSelectedSites()).toEqual([]);
  await loadSites();
  // The commit is the same as at the last start, so the sites loaded since then must survive.
  initialise(createSettings());
  expect(getSelectedSites()).toHaveLength(1);
});

it.each([
  { thresholdLevel: "WARN", lines: 0 },
  { thresholdLevel: 2, lines: 1 },
] as const)("logs from level $thresholdLevel on", ({ thresholdLevel, lines }) => {
  initialise({ ...createSettings(), logger: { thresholdLevel } });
  // Drops whatever the start itself has logged, so that only the line below counts.
  logged.mockClear();
  logger.info("Doors open");
  expect(logged).toHaveBeenCalledTimes(lines);
});

it("adds to a debug handle that is there already", () => {
  const handle = { logs: [] };
  vi.stubGlobal("wexel", handle);
  exposeDebugHandle();
  expect(handle).toMatchObject({ logs: [], configurationSettings, ulkapiClient });
});

const refuse = (name: string) => () => {
  throw new DOMException("No.", name);
};
/**
 * Reading works and finds nothing; only writing throws.
 */
const refuseWriting = (name: string) => () => ({ getItem: () => null, setItem: refuse(name) });

it.each([
  { storage: "full", get: refuseWriting("QuotaExceededError") },
  { storage: "closed to writing", get: refuseWriting("SecurityError") },
  { storage: "missing", get: () => null },
  { storage: "forbidden", get: refuse("SecurityError") },
])("continues in memory if the browser's storage is $storage", async ({ get }) => {
  // Getters, so that in the forbidden case the mere access to the storage throws. The `window`
  // around them is an EventTarget because `initialise` adds a focus listener to it.
  const storages = { localStorage: { get }, sessionStorage: { get } };
  vi.stubGlobal("window", Object.defineProperties(new EventTarget(), storages));
  const logError = vi.spyOn(console, "error").mockReturnValue();
  // The modules imported at the top were evaluated with the real globals. Both imports below must
  // follow this reset, so that they run with the stubbed `window` and share one set of stores.
  vi.resetModules();
  const start = await import("./index.ts");
  const browsing = await import("../browsing/index.ts");

  start.initialise(createSettings());
  await browsing.loadSites();
  browsing.selectSite("schauburg");
  expect(browsing.getSelectedSites()).toMatchObject([{ id: "schauburg" }]);
  logError.mockRestore();
  vi.unstubAllGlobals();
});
