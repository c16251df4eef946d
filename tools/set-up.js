// Installs what is missing; with --browser the browsers for tests, too.
import { execSync } from "node:child_process";
import { existsSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { setTimeout } from "node:timers/promises";
import { findChromium } from "./chromium.js";
import { hasWebKit } from "./webKit.js";

/** @returns {Record<string, { version?: string, optional?: boolean }>} */
const readPackages = (/** @type {string} */ file) =>
  existsSync(file) ? JSON.parse(readFileSync(file, "utf8")).packages : {};

/** Compares with the list that npm writes after a complete installation. */
const isInstalled = () => {
  const { "": _project, ...packages } = readPackages("package-lock.json");
  const installed = readPackages("node_modules/.package-lock.json");
  return Object.entries(packages).every(
    ([path, { version, optional }]) =>
      optional || (installed[path] && installed[path].version === version),
  );
};

/** Contains the id of the installing process. */
const turn = ".installing";

const isTaken = () => {
  try {
    return process.kill(Number(readFileSync(turn, "utf8")), 0);
  } catch {
    return false;
  }
};

/** Keeps two commands started together from installing at the same time. */
const waitForTurn = async () => {
  for (;;)
    try {
      return writeFileSync(turn, String(process.pid), { flag: "wx" });
    } catch (error) {
      const { code } = /** @type {NodeJS.ErrnoException} */ (error);
      if (code !== "EEXIST") throw error;
      if (isTaken()) await setTimeout(300);
      // Left behind by a command that was stopped.
      else rmSync(turn, { force: true });
    }
};

if (!isInstalled()) {
  console.log("Installing packages, which takes about a minute…");
  await waitForTurn();
  try {
    if (!isInstalled()) execSync("npm ci --no-audit --no-fund", { stdio: "inherit" });
  } finally {
    rmSync(turn);
  }
}

/** Root can, on Debian and Ubuntu. Takes the first choice that there is. */
const installBrowser = (/** @type {string[]} */ ...choices) => {
  if (process.getuid?.() !== 0) return;
  const install = choices.map(
    (packages) => `apt-get install -y -qq --no-install-recommends ${packages}`,
  );
  execSync(`apt-get update -qq && (${install.join(" || ")}) >/dev/null || true`, {
    stdio: "inherit",
  });
};

if (process.argv.includes("--browser")) {
  // Without windows that nobody would see, the tests take a tenth less time. Other tools look for the usual one.
  if (!findChromium()) installBrowser("chromium chromium-headless-shell", "chromium");
  if (!findChromium()) {
    console.error("The tests need Chrome or Chromium: install one, or set CHROME_PATH to it.");
    process.exit(1);
  }
  if (!hasWebKit()) installBrowser("webkit2gtk-driver xvfb");
  if (!hasWebKit()) {
    console.error(
      "WebKit, the engine of iPhones, isn't tried: webkit2gtk-driver or xvfb is missing.",
    );
    if (process.env.CI) process.exit(1);
  }
}
