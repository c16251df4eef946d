import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";

/** In kilobytes. */
export const mostOfFirstLoad = 320;

declare global {
  interface Window {
    startFigures: { usableAt?: number; largestPaintAt?: number; longTasks: PerformanceEntry[] };
  }
}

/**
 * Records when the app can be used: the tab bar and a page are visible, and nothing is loading. Run it in
 * the page before anything else.
 */
export const watchStart = () => {
  window.startFigures = { longTasks: [] };
  new PerformanceObserver((list) =>
    window.startFigures.longTasks.push(...list.getEntries()),
  ).observe({ type: "longtask" });
  // Each entry is for something larger than all before it.
  new PerformanceObserver((list) => {
    window.startFigures.largestPaintAt = list.getEntries().at(-1)?.startTime;
  }).observe({ type: "largest-contentful-paint" });
  const look = () => {
    const tab = document.querySelector("[aria-current=page], .tab-selected");
    const page = document.querySelector(".ion-page:not(.ion-page-invisible) ion-content");
    const isReady = page?.textContent?.trim() && !page.querySelector("[role=status]");
    if (tab && isReady && !tab.closest("[inert]")) window.startFigures.usableAt = performance.now();
    else requestAnimationFrame(look);
  };
  look();
};

/**
 * Resolves once the page has been usable for a second without a task long enough to delay a tap, with the
 * time when that second began. Runs in the page too.
 */
export const findQuiet = () => {
  const { usableAt, longTasks } = window.startFigures;
  if (!usableAt) return undefined;
  let quietAt = usableAt;
  for (const { startTime, duration } of longTasks)
    if (startTime < quietAt + 1000) quietAt = Math.max(quietAt, startTime + duration);
  return performance.now() > quietAt + 1000 ? quietAt : undefined;
};

/**
 * Resolves with the time when the largest thing on the screen was painted. That may be a picture that comes when
 * the page has long been quiet, so it waits until five seconds after the page could be used. Runs in the page too.
 */
export const findLargestPaint = async () => {
  const { usableAt = 0 } = window.startFigures;
  await new Promise((resolve) => setTimeout(resolve, usableAt + 5000 - performance.now()));
  return window.startFigures.largestPaintAt ?? 0;
};

/** The page's requests so far. Runs in the page too. */
export const listFirstLoad = () =>
  performance
    .getEntriesByType("resource")
    .filter(({ startTime }) => startTime < (window.startFigures.usableAt ?? 0))
    .map(({ name }) => new URL(name).pathname);

/** In kilobytes, as a server sends it. */
export const weigh = (content: string | Uint8Array) =>
  Number((gzipSync(content).length / 1000).toFixed(1));

const dist = join(import.meta.dirname, "../../packages/nolvi-mobile/dist");

/** The built app's files among them, with their sizes. */
export const weighFirstLoad = (paths: readonly string[]) =>
  ["/index.html", ...new Set(paths)]
    .filter((path) => /\.(html|js|css)$/.test(path) && existsSync(join(dist, path)))
    .map((path) => ({ path, kB: weigh(readFileSync(join(dist, path))) }));

export const sum = (files: readonly { kB: number }[]) =>
  files.reduce((total, { kB }) => total + kB, 0);
