// Brings a fresh web build and the tenant's pictures into a phone project:
// node tools/run.js packages/nolvi-mobile/build-tools/syncPhone.ts android -- [TENANT]
import { execSync } from "node:child_process";
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { build } from "vite";
import { drawTenant } from "./drawTenant.ts";
import type { Platform } from "./drawTenant.ts";
import { readTenant } from "./tenants.ts";

const project = join(import.meta.dirname, "..");
const platform = process.argv[3] as Platform;

// Its settings read the tenant's name from this command.
await build({ root: project });
const { tenant } = JSON.parse(readFileSync(join(project, "dist/app-info.json"), "utf8"));
await drawTenant(readTenant(tenant), platform, project);

// The tool reads its settings in TypeScript, which needs a newer Node than all the rest.
const runsTypeScript = "typescript" in process.features && process.features.typescript;
const command = `cap sync ${platform}`;
execSync(runsTypeScript ? `npx ${command}` : `npx --yes -p node@24.21.0 -c "${command}"`, {
  cwd: project,
  stdio: "inherit",
});
