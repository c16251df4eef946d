// Installs what is missing; with --browser a Chromium too.
import { execSync } from "node:child_process";
import { copyFileSync, existsSync, readFileSync } from "node:fs";
import { findChromium } from "./chromium.js";

const [lock, installed] = ["package-lock.json", "node_modules/.installed.json"];
if (!existsSync(installed) || readFileSync(lock, "utf8") !== readFileSync(installed, "utf8")) {
  execSync("npm ci --no-audit --no-fund", { stdio: "inherit" });
  copyFileSync(lock, installed);
}
if (process.argv.includes("--browser") && !findChromium()) {
  if (process.getuid?.() === 0)
    execSync(
      "apt-get update -qq && apt-get install -y -qq --no-install-recommends chromium >/dev/null || true",
      { stdio: "inherit" },
    );
  if (!findChromium()) {
    console.error("The tests need Chrome or Chromium: install one, or set CHROME_PATH to it.");
    process.exit(1);
  }
}
