/*
 * Loads the start page as a new guest would, lists what was fetched until the app could be used,
 * and holds its total weight below a limit. Two checks on the built files come first, and the
 * parts are weighed one by one just when the limit is reached.
 */
import { readFileSync } from "node:fs";
import {
  listFirstLoad,
  mostOfFirstLoad,
  sum,
  watchStart,
  weighFirstLoad,
} from "../tools/bench/firstLoad.ts";
import { weighParts } from "../tools/bench/weighParts.ts";
import { expect, test } from "./chain.ts";

const readLastWeights = () =>
  JSON.parse(readFileSync("tools/bench/firstLoadParts.json", "utf8")) as Record<string, number>;

/** Compared with the last measurement of the start. */
const findGrownParts = async (paths: readonly string[]) => {
  const last = readLastWeights();
  // A part without an earlier weight counts from 0, so a new one of 3 kB shows as 3.0 more, while
  // one that went from 10 to 10.4 kB is left out.
  return Object.entries(await weighParts(paths))
    .map(([name, kB]) => ({ name, kB, growth: kB - (last[name] ?? 0) }))
    .filter(({ growth }) => growth >= 0.5)
    .toSorted((one, other) => other.growth - one.growth)
    .map(({ name, kB, growth }) => `${name}: ${kB} kB, ${growth.toFixed(1)} more`);
};

test("the first load stays small", async ({ page }) => {
  // Has to be added before the page is opened, or the start would go unwatched.
  await page.addInitScript(watchStart);
  await page.goto("/");
  await page.waitForFunction(() => window.startFigures.usableAt);
  const paths = await page.evaluate(listFirstLoad);
  const markup = readFileSync("packages/nolvi-mobile/dist/index.html", "utf8");
  const lateCode = paths.filter((path) => path.endsWith(".js") && !markup.includes(path));
  expect(lateCode, "Name them in importForStart.ts, or import them later").toEqual([]);
  const startCode = markup.match(/\.script\.js"/g);
  expect(
    startCode,
    "What its parts share has become a file: startPart.ts can export it",
  ).toHaveLength(2);
  const files = weighFirstLoad(paths);
  // Takes a build of its own.
  const grown =
    sum(files) < mostOfFirstLoad ? [] : await findGrownParts(files.map(({ path }) => path));
  expect(sum(files), `In the first load these have grown:\n${grown.join("\n")}`).toBeLessThan(
    mostOfFirstLoad,
  );
});
