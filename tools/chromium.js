import { existsSync } from "node:fs";

const { CHROME_PATH, ProgramFiles } = process.env;

/** A Chrome or Chromium of this machine, or undefined. */
export const findChromium = () =>
  [
    CHROME_PATH,
    "/usr/bin/chromium-headless-shell",
    "/usr/bin/chromium",
    "/usr/bin/google-chrome",
    "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
    `${ProgramFiles}/Google/Chrome/Application/chrome.exe`,
  ].find((path) => path && existsSync(path));
