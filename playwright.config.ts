import { defineConfig } from "@playwright/test";
import { findChromium } from "./tools/chromium.js";

export const launchOptions = {
  executablePath: findChromium(),
  // Chromium calls two hosts of its own at every start.
  args: ["--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost"],
};

/** Chromium heeds only the last such list. So this one begins with what Playwright itself turns off. */
const disabledFeatures = [
  "AimEnabled",
  "AvoidCorsURLLoaderRestartOnRedirect",
  "AvoidUnnecessaryBeforeUnloadCheckSync",
  "DestroyProfileOnBrowserClose",
  "HttpsFirstBalancedModeAutoEnable",
  "HttpsUpgrades",
  "LensOverlay",
  "MediaRouter",
  "NetworkTimeServiceQuerying",
  "OptimizationHints",
  "PaintHolding",
  "PreconnectToSearch",
  "SuppressFullscreenFromUnfocusedView",
  "ThirdPartyStoragePartitioning",
  // With each page Chromium also draws an address bar's suggestions, and starts a process for the next one: a fifth
  // of the time of all tests.
  "WebUIOmniboxAimPopup",
  "WebUIOmniboxPopup",
  "SpareRendererForSitePerProcess",
];

export default defineConfig({
  testDir: "e2e",
  // CI would get dots.
  reporter: "list",
  fullyParallel: true,
  workers: "75%",
  // On a busy machine a browser stalls now and then. What only passed again is listed as flaky.
  retries: 1,
  // By default 30 seconds, and five for what is expected, which a busy machine needs for a page alone.
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: `http://localhost:${process.env.PREVIEW_PORT}`,
    hasTouch: true,
    viewport: { width: 390, height: 844 },
    launchOptions: {
      ...launchOptions,
      args: [...launchOptions.args, `--disable-features=${disabledFeatures.join()}`],
    },
  },
  // The port that the preview server found free ends up in PREVIEW_PORT.
  webServer: { command: "npm run preview", wait: { stdout: /localhost:(?<preview_port>\d+)/ } },
});
