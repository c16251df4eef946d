// How fast the built app starts on a phone six times slower than this machine, with ten languages in
// the chain's content and a full log.
import { mkdtemp, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build, preview } from "vite";
import type { Plugin } from "vite";
import { connect } from "../../packages/demo-chain/src/controls/connect.ts";
import type { LanguageTextDocument } from "../../packages/nolvi-mobile-core/src/content/documents.ts";
import { SessionStorageKeys } from "../../packages/nolvi-mobile-core/src/storageKeys.ts";
import { listFirstLoad, mostOfFirstLoad, sum, watchStart, weighFirstLoad } from "./firstLoad.ts";
import { median } from "./measure.ts";
import { createPhone } from "./phone.ts";
import { weighParts } from "./weighParts.ts";

const slowdown = 6;
const runs = [1, 2, 3, 4, 5];
const furtherLanguages = ["de", "es", "it", "ja", "nl", "pl", "pt", "sv"];

/** The chain writes in two languages; the others say what its second does. */
const tenLanguages = (): Plugin => ({
  name: "ten-languages",
  enforce: "pre",
  configurePreviewServer: ({ middlewares }) =>
    void middlewares.use((request, response, next) => {
      if (!request.url?.endsWith("/language-text")) return next();
      void fetch(`http://${request.headers.host}${request.url}?as-written`).then(async (answer) => {
        const { languageText } = (await answer.json()) as LanguageTextDocument;
        for (const tag of furtherLanguages) languageText[tag] = languageText.fr!;
        for (const name of ["Content-Type", "ETag"])
          response.setHeader(name, answer.headers.get(name) ?? "");
        response.end(JSON.stringify({ languageText }));
      });
    }),
});

const configFile = "packages/nolvi-mobile/vite.config.ts";
const logLevel = "error";

const serve = async (root: string, outDir = "dist") => {
  const plugins = [tenLanguages()];
  const server = await preview({ root, configFile, logLevel, plugins, build: { outDir } });
  return new URL(server.resolvedUrls?.local[0] ?? "").origin;
};

const serveBarePage = async (outDir: string) => {
  const root = join(import.meta.dirname, "bare-page");
  await build({ root, configFile, logLevel, build: { outDir, emptyOutDir: true } });
  return serve(root, outDir);
};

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

const readFigures = () => {
  const { usableAt, longTasks } = window.startFigures;
  const [firstDrawing] = performance.getEntriesByName("first-contentful-paint");
  const later = longTasks.filter(({ startTime }) => startTime > (firstDrawing?.startTime ?? 0));
  return { usableAt, longestTask: Math.max(0, ...later.map(({ duration }) => duration)) };
};

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Opens an address as a phone opens an app, and looks on until all has been fetched. */
const start = async (phone: Awaited<ReturnType<typeof createPhone>>, url: string) => {
  const page = await phone.open(url, prepare);
  await wait(3000);
  const { usableAt, longestTask } = await page.ask(readFigures);
  const firstLoad = weighFirstLoad(await page.ask(listFirstLoad));
  await page.close();
  if (!usableAt) throw new Error(`${url} can't be used after three seconds.`);
  return { usableAt, longestTask, firstLoad };
};

/** A guest's first start, and one as on any later day. */
const startOften = async (url: string) => {
  const phone = await createPhone(slowdown);
  const chain = connect(url);
  await chain.startAfresh();
  const empty = await start(phone, url);
  const requests = await chain.requests();
  // Browsers keep what they have compiled from the second time on.
  await start(phone, url);
  const warm = await start(phone, url);
  await phone.close();
  return { empty, warm, asked: requests.map(({ method, path }) => `${method} ${path}`) };
};

const outDir = await mkdtemp(join(tmpdir(), "bare-page-"));
const appUrl = await serve("packages/nolvi-mobile");
const barePageUrl = await serveBarePage(outDir);
const app: Awaited<ReturnType<typeof startOften>>[] = [];
const barePage: typeof app = [];
for (const _ of runs) {
  app.push(await startOften(appUrl));
  barePage.push(await startOften(barePageUrl));
}
await rm(outDir, { recursive: true });

const report = (name: string, figure: number, unit: string, atMost: number) => {
  const verdict = figure <= atMost ? "" : "  TOO MUCH";
  console.log(`${name}: ${Math.round(figure)}${unit} (at most ${Math.round(atMost)})${verdict}`);
};
const [asked = []] = app.map((one) => one.asked);
const repeated = asked.filter((one, index) => asked.indexOf(one) !== index);
const bare = median(barePage.map(({ warm }) => warm.usableAt));
const [firstLoad = []] = app.map(({ empty }) => empty.firstLoad);
report("First load", sum(firstLoad), " kB", mostOfFirstLoad);
console.log(`First start: ${Math.round(median(app.map(({ empty }) => empty.usableAt)))} ms`);
// The app waits 700 ms by itself, so that it doesn't flash by.
report("Later start", median(app.map(({ warm }) => warm.usableAt)), " ms", 700 + 1.5 * bare);
for (const kind of ["empty", "warm"] as const) {
  const longestTask = median(app.map((one) => one[kind].longestTask));
  report(`Longest task after the first drawing, storage ${kind}`, longestTask, " ms", 200);
}
report("Requests for films", asked.filter((one) => /\/films(\?|$)/.test(one)).length, "", 1);
report(`Repeated requests ${repeated.join(", ")}`, repeated.length, "", 0);

// By these the check in CI tells what has grown since.
const parts = await weighParts(firstLoad.map(({ path }) => path));
await writeFile("tools/bench/firstLoadParts.json", `${JSON.stringify(parts, undefined, 2)}\n`);
process.exit();
