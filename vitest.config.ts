import react from "@vitejs/plugin-react";
import { playwright } from "@vitest/browser-playwright";
import type { Plugin } from "vite";
import { defineConfig } from "vitest/config";
import type { Reporter } from "vitest/reporters";
import { startDemoChain } from "./packages/demo-chain/src/server/index.ts";
import { launchOptions } from "./playwright.config.ts";

const browser = {
  enabled: true,
  headless: true,
  provider: playwright({ launchOptions }),
  instances: [{ browser: "chromium" as const }],
  viewport: { width: 390, height: 844 },
  // Component tests run in the page and cannot listen on a port: the runner starts their chains.
  commands: { startDemoChain: async () => (await startDemoChain()).url },
};

/** Each file of component tests is a page of its own, which would ask again for every module. */
const keepModules: Plugin = {
  name: "keep-modules",
  configureServer: ({ middlewares }) => {
    // Otherwise somebody changes them meanwhile.
    if (!process.argv.includes("run")) return;
    middlewares.use(({ headers }, response, next) => {
      const setHeader = response.setHeader.bind(response);
      if (headers["sec-fetch-dest"] === "script")
        response.setHeader = (name, value) =>
          setHeader(name, name === "Cache-Control" ? "max-age=3600" : value);
      next();
    });
  },
};

/** Lists what only passed again, as the journeys do. */
const flakyTests: Reporter = {
  onTestRunEnd: (files) => {
    for (const { relativeModuleId, children } of files)
      for (const test of children.allTests("passed"))
        if (test.diagnostic()?.flaky) {
          const [error] = test.result().errors ?? [];
          console.warn(
            `Flaky: ${relativeModuleId} > ${test.fullName}\n  ${error?.message.split("\n", 1)[0]}`,
          );
        }
  },
};

/** `*.test.ts` runs in Node, `*.test.tsx` in Chromium. */
export default defineConfig({
  test: {
    reporters: ["default", flakyTests],
    projects: [
      {
        test: {
          name: "unit",
          include: ["packages/*/{src,build-tools}/**/*.test.ts"],
          // By default 5 seconds, and one for what is expected, which a busy machine needs for the first test of a file.
          testTimeout: 20_000,
          expect: { poll: { timeout: 10_000 } },
        },
      },
      {
        plugins: [react(), keepModules],
        // Found while tests run, a library would reload the page under them.
        optimizeDeps: {
          entries: ["packages/*/src/**/*.tsx"],
          include: ["@zxing/library", "axe-core", "vitest-browser-react"],
        },
        test: {
          name: "screen",
          include: ["{packages/*/src,tools}/**/*.test.tsx"],
          setupFiles: "packages/ulk-ui/src/root/testing/freshBrowser.ts",
          browser,
          // After the others: side by side, both take longer.
          sequence: { groupOrder: 1 },
          // As for the journeys. By default 15 seconds, and one for what is expected, which a busy machine needs for a page alone.
          testTimeout: 60_000,
          expect: { poll: { timeout: 15_000 } },
          // On a busy machine a browser loses a tap now and then.
          retry: 2,
        },
      },
    ],
  },
});
