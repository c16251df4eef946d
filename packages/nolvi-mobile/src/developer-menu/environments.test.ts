/*
 * Checks which environments a chain may choose from, and in which order, by comparing the names
 * that getEnvironments returns.
 */
import { defaultTenantMobileConfig } from "nolvi-mobile-core/settings";
import { expect, it, vi } from "vitest";
import { getEnvironments } from "./environments.ts";

const environment = (environmentName: string, cmsApiTenantUrl: string) => ({
  environmentName,
  cmsApiTenantUrl,
  authTokenApiDomain: "token.example",
  isLightModeSelected: true,
});
/**
 * The default configuration's address makes a chain count as running on a development server.
 */
const { cmsApiTenantUrl: developmentUrl } = defaultTenantMobileConfig.domain;
const live = environment("Live", "https://live.example");
const test = environment("Test", "https://test.example");
/**
 * Shares its address with Live. From Live, Test, Canary the later entry replaces the first but
 * keeps its place, which gives Canary, Test.
 */
const canary = environment("Canary", "https://live.example");
const development = environment("Development", developmentUrl);

it.each([
  ["only its own", live, [], ["Live"]],
  ["those that its build names", live, [test], ["Live", "Test"]],
  [
    "the last one of an address, at the place of the first",
    live,
    [test, canary],
    ["Canary", "Test"],
  ],
  ["on a development server the others too", development, [test], ["Development", "Test", "Demo"]],
])("a chain offers %s", (_, own, additionalEnvironments, names) => {
  // Stubbed for every case, so the first three also show that Demo stays hidden from other chains.
  vi.stubEnv(
    "VITE_DEVELOPMENT_ENVIRONMENTS",
    JSON.stringify([environment("Demo", "https://demo.example")]),
  );
  const offered = getEnvironments({ ...own, additionalEnvironments });
  expect(offered.map(({ environmentName }) => environmentName)).toEqual(names);
});
