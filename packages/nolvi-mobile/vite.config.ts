import { execSync } from "node:child_process";
import { existsSync } from "node:fs";
import { resolve } from "node:path";
import react from "@vitejs/plugin-react";
import { build, defineConfig, runnerImport } from "vite";
import type { Plugin } from "vite";
// By their paths, so that they are bundled into this file: Node 20 runs no TypeScript.
import { firstTenant } from "../demo-chain/src/chain/chain.ts";
import { demoChainMiddleware, pageMiddleware } from "../demo-chain/src/server/index.ts";
import { thingsToTry } from "../demo-chain/src/server/thingsToTry.ts";
import { firstFrame } from "./build-tools/firstFrame.ts";
import { importForStart } from "./build-tools/importForStart.ts";
import { lateFiles } from "./build-tools/lateFiles.ts";
import { lateStyles } from "./build-tools/lateStyles.ts";
import { startScripts } from "./build-tools/startScripts.ts";
import { tenantBuild } from "./build-tools/tenantBuild.ts";
import { chooseTenant } from "./build-tools/tenants.ts";
import { toolkitInParts } from "./build-tools/toolkitInParts.ts";
import { userAgentParser } from "./build-tools/userAgentParser.ts";

const tenant = chooseTenant(firstTenant);
// Not imported above: they import from another package by its name, which isn't bundled into this file.
const { module: texts } = await runnerImport<{ builtInTexts: object }>(
  resolve(import.meta.dirname, "build-tools/builtInTexts.ts"),
);
const demoChain = demoChainMiddleware({ tenant: tenant.id, builtInTexts: texts.builtInTexts });
const page = pageMiddleware(tenant.id);

/** The toolkit registers every part it has at import; this lets the build drop the unused ones. */
const unusedToolkitParts = {
  test: /node_modules\/(@ionic\/(core|react)|ionicons)\/(?!.*\.css)/,
  sideEffects: false,
};

/** The library for masks makes one and never uses it. An old phone's first page would come later for it. */
const unusedDateFormat: Plugin = {
  name: "unused-date-format",
  apply: "build",
  transform: {
    filter: { id: /@maskito\/kit/ },
    handler: (code) =>
      code.replace("= Intl.DateTimeFormat(", "= /*@__PURE__*/ Intl.DateTimeFormat("),
  },
};

/**
 * With a page that a guest taps, the files that it imports are requested at once: in a slow network they
 * would come one after the other. What the app itself loads at the start can wait: adding a link for each
 * of its files took an old phone half a second.
 */
const chooseFilesToRequestAhead = (file: string, imported: string[], { hostType = "" }) => {
  if (hostType === "html") return imported;
  if (!/Page-[\w-]+\.js$/.test(file)) return [];
  // The start's code is there.
  return imported.filter((path) => !path.includes("/startPart-"));
};

/** Names the state of the source that the app is built from; without git, the moment. */
const getBuildCommit = () => {
  try {
    return execSync("git rev-parse --short=10 HEAD", { encoding: "utf8", stdio: "pipe" }).trim();
  } catch {
    return Date.now().toString(16).slice(-10);
  }
};

export default defineConfig({
  define: {
    "import.meta.env.VITE_BUILD_COMMIT": JSON.stringify(getBuildCommit()),
    "import.meta.env.VITE_APPLE_ID": JSON.stringify(tenant.appleId),
  },
  plugins: [
    react(),
    toolkitInParts(),
    importForStart(),
    userAgentParser(),
    unusedDateFormat,
    tenantBuild(tenant),
    firstFrame(),
    startScripts(),
    lateFiles(),
    lateStyles(),
    {
      name: "demo-chain",
      configureServer: (server) => {
        server.middlewares.use(demoChain);
        const printUrls = server.printUrls.bind(server);
        server.printUrls = () => {
          printUrls();
          server.config.logger.info(`\n${thingsToTry}\n`);
        };
        return () => void server.middlewares.use(page);
      },
      configurePreviewServer: async ({ config, middlewares }) => {
        const { root, build: options } = config;
        if (!existsSync(resolve(root, options.outDir))) await build({ root });
        middlewares.use(demoChain);
        return () => void middlewares.use(page);
      },
    },
  ],
  // Not the copies in the phone projects.
  optimizeDeps: { entries: ["index.html"] },
  build: {
    target: ["chrome79", "safari14"],
    // Each further file would have an old phone work out the styles of the whole page again.
    cssCodeSplit: false,
    modulePreload: { resolveDependencies: chooseFilesToRequestAhead },
    rolldownOptions: {
      treeshake: { moduleSideEffects: [unusedToolkitParts] },
    },
  },
});
