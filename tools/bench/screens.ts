// How fast components are, built as guests get them, in a browser slowed down to an old phone.
import { resolve } from "node:path";
import { chromium } from "playwright";
import { build } from "vite";
import type { Rolldown } from "vite";
import { launchOptions } from "../../playwright.config.ts";
import { median, report, runs } from "./measure.ts";
import type { ScreenBench } from "./screensPage.tsx";

declare global {
  interface Window {
    bench: ScreenBench;
  }
}

const built = (await build({
  configFile: false,
  logLevel: "error",
  define: { "process.env.NODE_ENV": '"production"' },
  build: {
    write: false,
    lib: { entry: resolve("tools/bench/screensPage.tsx"), formats: ["iife"], name: "page" },
  },
})) as Rolldown.RolldownOutput[];
const script = built[0]?.output[0].code;
const browser = await chromium.launch(launchOptions);
const page = await browser.newPage();
await page.addScriptTag({ content: script });
const devTools = await page.context().newCDPSession(page);
await devTools.send("Emulation.setCPUThrottlingRate", { rate: 6 });

await page.evaluate(() => window.bench.drawSeats());
await page.locator("[tabindex='0']").waitFor();
await page.keyboard.press("Tab");
await page.locator("button:focus").waitFor();
const times: number[] = [];
for (const key of runs.flatMap(() => ["End", "ArrowUp", "ArrowLeft", "Home", "ArrowRight"]))
  times.push(await page.evaluate((one) => window.bench.timeKey(one), key));
report("A key press among 800 seats, against 50 ms", median(times), 50, 1);

const { filled, fixed } = await page.evaluate(() => window.bench.timeLines());
report("500 lines with date, time and price, against fixed texts", filled, fixed, 2);

const filmDay = await page.evaluate(() => window.bench.timeFilmDay());
report("Another day of a film at four cinemas, against 100 ms", filmDay, 100, 1);
const siteDay = await page.evaluate(() => window.bench.timeSiteDay());
report("Another day of three films at a cinema, against 100 ms", siteDay, 100, 1);

const filtered = await page.evaluate(() => window.bench.timeFilter());
report("Another filter for 150 films, against 100 ms", filtered, 100, 1);

await page.evaluate(() => window.bench.drawCinemas());
await page.getByRole("searchbox").waitFor();
const timesByTerm = ["h", "ha", "haf", "hafe", "haf", "ha", "h", ""].map((term) => ({
  term,
  times: [] as number[],
}));
for (const _ of runs)
  for (const { term, times: own } of timesByTerm)
    own.push(await page.evaluate((typed) => window.bench.timeSearch(typed), term));
const slowest = Math.max(...timesByTerm.map(({ times: own }) => median(own)));
report("The slowest key of a search among 500 cinemas, against 50 ms", slowest, 50, 1);
await browser.close();
