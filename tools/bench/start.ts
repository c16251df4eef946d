// How fast the built app starts on an old phone in a slow network, beside a bare page of the same toolkit.
// The chain's content has ten languages, and the app a full log.
import { writeFile } from "node:fs/promises";
import { connect } from "../../packages/demo-chain/src/controls/connect.ts";
import { SessionStorageKeys } from "../../packages/nolvi-mobile-core/src/storageKeys.ts";
import {
  findLargestPaint,
  findQuiet,
  listFirstLoad,
  mostOfFirstLoad,
  sum,
  watchStart,
  weighFirstLoad,
} from "./firstLoad.ts";
import { median, report, reportFigure } from "./measure.ts";
import { createPhone } from "./phone.ts";
import { serveApp, serveBarePage } from "./serve.ts";
import { weighParts } from "./weighParts.ts";

const oldPhone = { latency: 170, bandwidth: 9, slowdown: 6 };
const runs = [1, 2, 3, 4, 5];

const log = Array.from({ length: 200 }, (_, index) => ({
  id: String(index),
  date: new Date().toISOString(),
  providerName: "Mobile Core Logger",
  severity: 4,
  message: `Line ${index} of an earlier visit`,
  count: 1,
  errorStack: "    at somewhere (index.js:1:1)\n".repeat(10),
}));
const logEntry = [SessionStorageKeys.mobileLogs, JSON.stringify(log)];
const prepare = `sessionStorage.setItem(...${JSON.stringify(logEntry)}); (${String(watchStart)})()`;

/** The chain's content is loaded again after half an hour. The chain's clock moves, too: the app goes by it. */
const moveClock = () => {
  const { now } = Date;
  Date.now = () => now() + 31 * 60_000;
};

const readFigures = () => {
  const [firstDrawing] = performance.getEntriesByName("first-contentful-paint");
  const drawnAt = firstDrawing?.startTime ?? 0;
  const later = window.startFigures.longTasks.filter(({ startTime }) => startTime > drawnAt);
  return {
    usableAt: window.startFigures.usableAt ?? 0,
    longestTask: Math.max(50, ...later.map(({ duration }) => duration)),
  };
};

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

type Phone = Awaited<ReturnType<typeof createPhone>>;

/** Opens an address as a phone opens an app, and waits until the page is quiet. */
const start = async (phone: Phone, url: string, prepareFurther = "") => {
  const page = await phone.open(url, prepare + prepareFurther);
  const openedAt = performance.now();
  let quietAt: number | undefined;
  while (!quietAt) {
    if (performance.now() - openedAt > 60_000)
      throw new Error(`${url} isn't quiet after a minute.`);
    await wait(500);
    quietAt = await page.ask(findQuiet);
  }
  const largestPaintAt = await page.ask(findLargestPaint);
  const figures = { quietAt, largestPaintAt, ...(await page.ask(readFigures)) };
  const firstLoad = weighFirstLoad(await page.ask(listFirstLoad));
  await page.close();
  return { ...figures, firstLoad };
};

const startOften = async (url: string) => {
  const phone = await createPhone(oldPhone);
  const chain = connect(url);
  await chain.startAfresh();
  const first = await start(phone, url);
  const requests = await chain.requests();
  // Browsers keep what they have compiled from the second time on.
  await start(phone, url);
  const later = await start(phone, url);
  await chain.moveClock({ minutes: 31 });
  const afterHalfAnHour = await start(phone, url, `;(${String(moveClock)})()`);
  await phone.close();
  const asked = requests.map(({ method, path }) => `${method} ${path}`);
  return { first, later, afterHalfAnHour, asked };
};

const startWithLargeChain = async (url: string) => {
  const phone = await createPhone(oldPhone);
  await connect(url).startAfresh("large");
  const first = await start(phone, url);
  await phone.close();
  return first;
};

const appUrl = await serveApp();
const barePageUrl = await serveBarePage();
const measure = async () => ({
  app: await startOften(appUrl),
  largeChain: await startWithLargeChain(appUrl),
  barePage: await startOften(barePageUrl),
});

type Figures = Awaited<ReturnType<typeof start>>;
type Run = Awaited<ReturnType<typeof measure>>;

const measured: Run[] = [];
for (const _ of runs) measured.push(await measure());

/** How many times the bare page's time it may take until the largest thing on the screen, Home's banner, is there. */
const paintAtMost = 2.75;

/** A kind of start: the app's, the bare page's beside it, and the same limit for the time until the page is quiet. */
const kinds: [string, (run: Run) => Figures, (run: Run) => Figures, number][] = [
  ["First start", ({ app }) => app.first, ({ barePage }) => barePage.first, 2.3],
  ["Later start", ({ app }) => app.later, ({ barePage }) => barePage.later, 1.8],
  ["After 31 minutes", ({ app }) => app.afterHalfAnHour, ({ barePage }) => barePage.later, 2],
  ["First, large chain", ({ largeChain }) => largeChain, ({ barePage }) => barePage.first, 2.5],
];
for (const [name, ofApp, ofBarePage, quietAtMost] of kinds) {
  const compare = (figure: "usableAt" | "quietAt" | "largestPaintAt" | "longestTask") =>
    [ofApp, ofBarePage].map((of) => median(measured.map((run) => of(run)[figure]))) as [
      number,
      number,
    ];
  const [quiet, bareQuiet] = compare("quietAt");
  report(`${name}, quiet after ${Math.round(quiet)} ms`, quiet, bareQuiet, quietAtMost);
  const [paint, barePaint] = compare("largestPaintAt");
  report(`${name}, largest paint after ${Math.round(paint)} ms`, paint, barePaint, paintAtMost);
  for (const figure of ["usableAt", "longestTask"] as const) {
    const [app, bare] = compare(figure).map(Math.round);
    console.log(`  ${figure}: ${app} ms, bare page ${bare} ms`);
  }
}

const { asked, first } = measured[0]!.app;
const repeated = asked.filter((one, index) => asked.indexOf(one) !== index);
reportFigure("First load", sum(first.firstLoad), "kB", mostOfFirstLoad);
reportFigure("Requests for films", asked.filter((one) => /\/films(\?|$)/.test(one)).length, "", 1);
reportFigure(`Repeated requests ${repeated.join(", ")}`, repeated.length, "", 0);

// By these the check in CI tells what has grown since.
const parts = await weighParts(first.firstLoad.map(({ path }) => path));
await writeFile("tools/bench/firstLoadParts.json", `${JSON.stringify(parts, undefined, 2)}\n`);
process.exit();
