// How fast the built app starts on a phone six times slower than this machine, with ten languages in
// the chain's content and a full log.
import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium } from "playwright";
import type { BrowserContext } from "playwright";
import { build, preview } from "vite";
import { connect } from "../../packages/demo-chain/src/controls/connect.ts";
import type { LanguageTextDocument } from "../../packages/nolvi-mobile-core/src/content/documents.ts";
import { SessionStorageKeys } from "../../packages/nolvi-mobile-core/src/device/storageKey.ts";
import { launchOptions } from "../../playwright.config.ts";
import { getFirstLoad, mostOfFirstLoad, sum, watchStart } from "./firstLoad.ts";
import { median } from "./measure.ts";

const slowdown = 6;
const runs = [1, 2, 3, 4, 5];
const furtherLanguages = ["de", "es", "it", "ja", "nl", "pl", "pt", "sv"];

const configFile = "packages/nolvi-mobile/vite.config.ts";
const logLevel = "error";

const serve = async (root: string, outDir = "dist") => {
  const server = await preview({ root, configFile, logLevel, build: { outDir } });
  return new URL(server.resolvedUrls?.local[0] ?? "").origin;
};

const serveBarePage = async (outDir: string) => {
  const root = join(import.meta.dirname, "bare-page");
  await build({ root, configFile, logLevel, build: { outDir, emptyOutDir: true } });
  return serve(root, outDir);
};

/** The chain writes in two languages; the others say what its second does. */
const addLanguages = (context: BrowserContext) =>
  context.route("**/language-text", async (route) => {
    const response = await route.fetch();
    const { languageText } = (await response.json()) as LanguageTextDocument;
    for (const tag of furtherLanguages) languageText[tag] = languageText.fr!;
    await route.fulfill({ response, json: { languageText } });
  });

const log = Array.from({ length: 200 }, (_, index) => ({
  id: String(index),
  date: new Date().toISOString(),
  providerName: "Mobile Core Logger",
  severity: 4,
  message: `Line ${index} of an earlier visit`,
  count: 1,
  errorStack: "    at somewhere (index.js:1:1)\n".repeat(10),
}));

const fillLog = ([key = "", text = ""]: string[]) => sessionStorage.setItem(key, text);

/** Opens an address as a phone opens an app, and looks on until nothing happens any more. */
const start = async (context: BrowserContext, url: string) => {
  const page = await context.newPage();
  const client = await context.newCDPSession(page);
  await client.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  await page.goto(url);
  const files = await getFirstLoad(page);
  await page.waitForLoadState("networkidle");
  const figures = await page.evaluate(() => {
    const [firstDrawing] = performance.getEntriesByName("first-contentful-paint");
    const { usableAt = 0, longTasks } = window.startFigures;
    const later = longTasks.filter(({ startTime }) => startTime > (firstDrawing?.startTime ?? 0));
    return { usableAt, longestTask: Math.max(0, ...later.map(({ duration }) => duration)) };
  });
  await page.close();
  return { ...figures, firstLoad: sum(files) };
};

/** A guest's first start, and the next one. Each run has a phone and a chain of its own. */
const startTwice = async (url: string, run: number) => {
  const extraHTTPHeaders = { "demo-chain": `start-${run}` };
  const context = await browser.newContext({ extraHTTPHeaders });
  await addLanguages(context);
  await context.addInitScript(watchStart);
  await context.addInitScript(fillLog, [SessionStorageKeys.mobileLogs, JSON.stringify(log)]);
  const empty = await start(context, url);
  const requests = await connect(url, extraHTTPHeaders).requests();
  const warm = await start(context, url);
  await context.close();
  const asked = requests.map(({ method, path }) => `${method} ${path}`);
  return { empty, warm, asked };
};

const browser = await chromium.launch(launchOptions);
const outDir = await mkdtemp(join(tmpdir(), "bare-page-"));
const appUrl = await serve("packages/nolvi-mobile");
const barePageUrl = await serveBarePage(outDir);
const app = [];
const barePage = [];
for (const run of runs) {
  app.push(await startTwice(appUrl, run));
  barePage.push(await startTwice(barePageUrl, run));
}

const report = (name: string, figure: number, unit: string, atMost: number) =>
  console.log(
    `${name}: ${Math.round(figure)} ${unit} (at most ${Math.round(atMost)})${figure > atMost ? "  TOO MUCH" : ""}`,
  );
const bare = median(barePage.map(({ warm }) => warm.usableAt));
report("First load", median(app.map(({ empty }) => empty.firstLoad)), "kB", mostOfFirstLoad);
console.log(
  `Start with empty storage: ${Math.round(median(app.map(({ empty }) => empty.usableAt)))} ms`,
);
// The app waits 700 ms by itself, so that it doesn't flash by.
report("Warm start", median(app.map(({ warm }) => warm.usableAt)), "ms", 700 + 1.5 * bare);
for (const kind of ["empty", "warm"] as const)
  report(
    `Longest task after the first drawing, ${kind}`,
    median(app.map((one) => one[kind].longestTask)),
    "ms",
    200,
  );
const asked = app[0]?.asked ?? [];
report("Requests for films", asked.filter((one) => /\/films(\?|$)/.test(one)).length, "", 1);
const repeated = asked.filter((one, index) => asked.indexOf(one) !== index);
report(`Repeated requests ${repeated.join(", ")}`, repeated.length, "", 0);

await browser.close();
await rm(outDir, { recursive: true });
process.exit();
