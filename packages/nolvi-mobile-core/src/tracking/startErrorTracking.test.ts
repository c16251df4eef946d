/*
 * Starts error tracking with a mocked log provider, and checks which settings reach it and which
 * loggers report to it. The loggers are shared by all tests here, so their providers stay
 * registered from one test to the next.
 */
import { datadogLogProvider, logger } from "ulk-domain/logger";
import { localStorageOrMemory } from "ulk-domain/records";
import { beforeEach, expect, it, vi } from "vitest";
import { mobileAppLogger, mobileCoreLogger } from "../logs/loggers.ts";
import { defaultTenantMobileConfig } from "../settings/build-files/defaultTenantMobileConfig.ts";
import { storeMobileConfigOverride } from "../settings/build-files/mobileConfigOverride.ts";
import { startErrorTracking } from "./startErrorTracking.ts";

const initialise = vi.spyOn(datadogLogProvider, "initialise").mockReturnValue();
const setTrackingEnabled = vi.spyOn(datadogLogProvider, "setTrackingEnabled").mockReturnValue();
const log = vi.spyOn(datadogLogProvider, "log").mockReturnValue();
for (const method of ["info", "error"] as const) vi.spyOn(console, method).mockReturnValue();
// Forgets the chosen environment, which would otherwise set the name for later tests.
beforeEach(() => localStorageOrMemory.clear());

const { domain } = defaultTenantMobileConfig;
/**
 * The service and the switch differ from what is expected below, which shows that neither is taken
 * from here.
 */
const datadogConfig = {
  applicationId: "app",
  clientToken: "token",
  version: "6.12.1",
  service: "another",
  trackingEnabled: true,
};

// A rate of 0 has to survive: it is a choice and must not fall back to 100. The replay rate of 20
// is the default when neither side gives one.
it.each([
  ["nothing", undefined, { trackingEnabled: false, sessionSampleRate: 100 }],
  ["yes", { trackingEnabled: true }, { trackingEnabled: true, sessionReplaySampleRate: 20 }],
  [
    "how much",
    { trackingEnabled: true, sessionSampleRate: 0 },
    { sessionSampleRate: 0, sessionReplaySampleRate: 20 },
  ],
])("goes by the chain, which says %s", async (_, datadogCmsConfig, settings) => {
  await startErrorTracking({ domain, datadogConfig, datadogCmsConfig });
  expect(initialise).toHaveBeenLastCalledWith(
    expect.objectContaining({ service: "nolvi-mobile", version: "6.12.1", ...settings }),
  );
  expect(setTrackingEnabled).toHaveBeenLastCalledWith(datadogCmsConfig?.trackingEnabled ?? false);
});

it("names the environment that a developer has chosen, and reports nothing of the shell", async () => {
  storeMobileConfigOverride({ environmentName: "Orla Test" });
  await startErrorTracking({ domain, datadogConfig });
  expect(initialise.mock.lastCall?.[0].env).toBe("orla-test");
  // Forgets what was logged during the start, so that only the three errors below count.
  log.mockClear();
  for (const one of [mobileCoreLogger, mobileAppLogger, logger]) one.error("Lost");
  // Two of the three loggers report: mobileCoreLogger has no such provider. The tests before have
  // registered the same names, so a higher number would also reveal doubled providers.
  expect(log).toHaveBeenCalledTimes(2);
});
