// Brings a fresh web build and the tenant's pictures into a phone project:
// node tools/run.js packages/nolvi-mobile/build-tools/syncPhone.ts android -- [TENANT]
import { execSync } from "node:child_process";
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { build } from "vite";
import { devDependencies } from "../package.json";
import { drawTenant } from "./drawTenant.ts";
import type { Platform } from "./drawTenant.ts";
import { readTenant } from "./tenants.ts";

const project = join(import.meta.dirname, "..");
const platform = process.argv[3] as Platform;

// Its settings read the tenant's name from this command.
await build({ root: project });
const { tenant } = JSON.parse(readFileSync(join(project, "dist/app-info.json"), "utf8"));
await drawTenant(readTenant(tenant), platform, project);

// Fetched only here, with the newer Node that it needs. Without the log level npm warns of the older one.
const tool = `@capacitor/cli@${devDependencies["@capacitor/android"]}`;
execSync(`npx --yes --loglevel=error -p node@24.21.0 -p ${tool} -c "cap sync ${platform}"`, {
  cwd: project,
  stdio: "inherit",
});
