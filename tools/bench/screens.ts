// How fast components are, built as guests get them, in a browser slowed down to an old phone.
import { resolve } from "node:path";
import { chromium } from "playwright";
import { build } from "vite";
import type { Rolldown } from "vite";
import { launchOptions } from "../../playwright.config.ts";
import { median, report, reportFigure, runs } from "./measure.ts";
import type { ScreenBench } from "./screensPage.tsx";

declare global {
  interface Window {
    bench: ScreenBench;
  }
}

/**
 * Built in memory only, and without the app's own config file. The library build leaves
 * `process.env.NODE_ENV` to its user, so without `define` the script would look for `process`,
 * which browsers lack. The entry is resolved from the working directory, so the command has to
 * start at the repository's root.
 */
const built = (await build({
  configFile: false,
  logLevel: "error",
  define: { "process.env.NODE_ENV": '"production"' },
  build: {
    write: false,
    lib: { entry: resolve("tools/bench/screensPage.tsx"), formats: ["iife"], name: "page" },
  },
})) as Rolldown.RolldownOutput[];
const files = built[0]?.output ?? [];
const browser = await chromium.launch(launchOptions);
const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
// Only a page that is opened now knows that there is a touch screen.
await page.goto("about:blank");
// Whatever isn't a chunk is added as a stylesheet, so the bench page must not import anything that
// is emitted as another kind of asset.
for (const file of files)
  if (file.type === "chunk") await page.addScriptTag({ content: file.code });
  else await page.addStyleTag({ content: String(file.source) });
const devTools = await page.context().newCDPSession(page);
// Set only after the scripts have been added, so loading them runs at full speed and what follows
// runs at a sixth of it.
await devTools.send("Emulation.setCPUThrottlingRate", { rate: 6 });

const { hall, boxes } = await page.evaluate(() => window.bench.timeHall());
report("The first draw of 800 seats, against 800 boxes", hall, boxes, 1.5);

await page.evaluate(() => window.bench.drawHall());
await page.locator("[data-seat='8R10']").waitFor({ state: "attached" });
const taps: number[] = [];
// The seats go from A1 to A10 and start over: run 0 taps A1, run 9 A10, run 10 A1 again. No seat
// is tapped twice in a row. The id is passed as an argument because the function runs in the page,
// where `run` doesn't exist.
for (const run of runs)
  taps.push(await page.evaluate((id) => window.bench.timeTap(id), `A${(run % 10) + 1}`));
report("A tap on one of 800 seats, against 50 ms", median(taps), 50, 1);

// Focusing fails if several elements match, so this also requires that just one seat can be
// reached with Tab.
await page.locator("[data-seat][tabindex='0']").focus();
const times: number[] = [];
// 25 rounds of five keys make 125 presses, each from the seat where the one before has left the
// focus.
for (const key of runs.flatMap(() => ["End", "ArrowUp", "ArrowLeft", "Home", "ArrowRight"]))
  times.push(await page.evaluate((one) => window.bench.timeKey(one), key));
report("A key press among 800 seats, against 50 ms", median(times), 50, 1);

await page.evaluate(() => window.bench.watchFrames());
await page.evaluate(() => window.bench.timeTap("B7"));
const ofTap = await page.evaluate(() => window.bench.stopWatching());
// The seat and its element, once for the one that was dropped and once for the new one.
reportFigure("Parts drawn by that tap", ofTap.changes.length, "changes", 8);

/** Two fingers that move apart, together and apart again in two seconds. */
const pinch = async () => {
  const { x, y, width } = (await page.locator(".wx-zoom-controller-viewport").boundingBox())!;
  // `distance` is from the middle to each finger, so 40 puts them 80 pixels apart. Without it
  // there are no touch points, as the end of a touch requires.
  const send = (type: "touchStart" | "touchMove" | "touchEnd", distance?: number) =>
    devTools.send("Input.dispatchTouchEvent", {
      type,
      touchPoints:
        distance === undefined
          ? []
          : [-1, 1].map((side, id) => ({ id, x: x + width / 2 + side * distance, y: y + 150 })),
    });
  await page.evaluate(() => window.bench.watchFrames());
  await send("touchStart", 40);
  const start = performance.now();
  // The position follows the clock and not a count of steps: a slow machine sends fewer moves, but
  // the pinch still takes two seconds.
  for (let elapsed = 0; elapsed < 2000; elapsed = performance.now() - start) {
    // The cosine goes through one and a half periods: the distance is 40 at the start, 120 after
    // 667 ms, 40 after 1333 ms and almost 120 at the end. It has to end wide, as the wait for
    // `is-zoomed-in` below depends on it.
    await send("touchMove", 80 - 40 * Math.cos((elapsed / 2000) * 3 * Math.PI));
    await new Promise((resolve) => setTimeout(resolve, 8));
  }
  // Read before the fingers lift, so that what their release changes isn't counted.
  const result = await page.evaluate(() => window.bench.stopWatching());
  await send("touchEnd");
  await page.locator("[class*='is-zoomed-in']").waitFor();
  return result;
};
const frames = { hall: [] as number[], box: [] as number[] };
let otherChanges = 0;
// Hall and box take turns, so a machine that gets slower meanwhile affects both.
for (const _ of runs.slice(0, 5)) {
  await page.evaluate(() => window.bench.drawHall());
  await page.locator("[data-seat='8R10']").waitFor({ state: "attached" });
  const ofHall = await pinch();
  frames.hall.push(ofHall.frames);
  otherChanges += ofHall.changes.length;
  await page.evaluate(() => window.bench.drawBox());
  frames.box.push((await pinch()).frames);
}
const [boxFrames, hallFrames] = [median(frames.box), median(frames.hall)];
// More frames are better, so the hall is the divisor here: 120 frames for the box and 100 for the
// hall give 1.2, which is too much.
report("Frames of an empty box in a pinch, against the hall's", boxFrames, hallFrames, 1.1);
reportFigure("Other parts drawn in a pinch", otherChanges, "changes", 0);

const ticket = await page.evaluate(() => window.bench.timeTicket());
report("A stored ticket with its barcode, against 300 ms", ticket, 300, 1);

const menu = await page.evaluate(() => window.bench.timeMenu());
report("A menu of 250 items on 12 pages, against a second", menu, 1000, 1);

const adding: number[] = [];
let menuChanges = 0;
for (const _ of runs) {
  await page.locator("li:nth-child(2) > .wx-item-picker-item-button__button").click();
  const addButton = page.locator(".wx-item-modal-footer__action-button");
  await addButton.waitFor();
  await page.evaluate(() => window.bench.watchFrames());
  adding.push(await page.evaluate(() => window.bench.timeAdding()));
  const { changes } = await page.evaluate(() => window.bench.stopWatching());
  menuChanges += changes.filter((change) => change.includes("wx-item-picker-item-button")).length;
  // Otherwise the next round could find this button, still on its way out, instead of its own.
  await addButton.waitFor({ state: "detached" });
}
report("Adding an item from it, against 100 ms", median(adding), 100, 1);
reportFigure("Parts of the menu drawn by that", menuChanges, "changes", 0);

await page.evaluate(() => window.bench.drawTickets());
const steps: number[] = [];
for (const [index] of runs.entries())
  for (const button of ["plus", "minus"] as const)
    steps.push(
      await page.evaluate((step) => window.bench.timeStepper(...step), [index, button] as const),
    );
report("A ticket's stepper among 40 ticket types, against 50 ms", median(steps), 50, 1);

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
/**
 * Typed and then deleted letter by letter. Each step keeps its own times, so "haf" after "ha" and
 * "haf" after "hafe" stay apart, and the empty term leaves the field ready for the next round.
 */
const timesByTerm = ["h", "ha", "haf", "hafe", "haf", "ha", "h", ""].map((term) => ({
  term,
  times: [] as number[],
}));
for (const _ of runs)
  for (const { term, times: own } of timesByTerm)
    own.push(await page.evaluate((typed) => window.bench.timeSearch(typed), term));
/**
 * The largest of eight medians: one median of all the times would hide a single slow step.
 */
const slowest = Math.max(...timesByTerm.map(({ times: own }) => median(own)));
report("The slowest key of a search among 500 cinemas, against 50 ms", slowest, 50, 1);

const rewards = await page.evaluate(() => window.bench.timeRewards());
reportFigure("300 rewards of a member", rewards, "ms", 1000);

await page.evaluate(() => window.bench.drawSignUpForm());
await page.getByRole("group", { name: "Question 9" }).waitFor();
// Left once, the field is also validated with each key.
await page.getByLabel("Given name").focus();
await page.getByLabel("Family name").focus();
await page.getByLabel("Given name").focus();
const keys: number[] = [];
for (const _ of runs) keys.push(await page.evaluate(() => window.bench.timeTyping("a")));
reportFigure("A key typed into a long sign-up form", median(keys), "ms", 50);
// An open browser would keep the command from ending, and `process.exitCode`, which a figure above
// its limit sets, counts only once it ends.
await browser.close();
