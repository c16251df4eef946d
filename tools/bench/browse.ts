// How long the built app computes until a guest gets to showtimes, with the large chain.
import { connect } from "../../packages/demo-chain/src/controls/connect.ts";
import type { stores } from "../../packages/ulk-domain/src/stores/stores.ts";
import { median, report, reportFigure } from "./measure.ts";
import { createPhone, rest } from "./phone.ts";
import { serveApp, serveBarePage, timeBarePage } from "./serve.ts";

declare global {
  interface Window {
    find: typeof find;
    rest: typeof rest;
    tap: typeof tap;
    releaseTimes: () => void;
    /** How much of the screen has moved by itself, and not because of a choice. */
    shift: number;
  }
}

/** Waits for an element. Runs in the page, as all of these do. */
const find = async (selector: string) => {
  const startedAt = performance.now();
  for (;;) {
    const element = document.querySelector<HTMLElement>(selector);
    if (element) return element;
    if (performance.now() > startedAt + 30_000) throw new Error(`${selector} is missing.`);
    await new Promise(requestAnimationFrame);
  }
};

/** Taps an element, and waits for what this leads to. */
const tap = async (tapped: string, expected: string) => {
  const element = await window.find(tapped);
  performance.mark("start");
  element.click();
  await window.find(expected);
};

/**
 * Holds a film's first showtimes back until `releaseTimes`. By themselves they would come before its page is drawn or
 * after: that depends on the machine, and the page takes twice as long with them.
 */
const holdTimes = () => {
  const request = window.fetch;
  const released = new Promise<void>((resolve) => (window.releaseTimes = resolve));
  window.fetch = async (...options) => {
    const response = await request(...options);
    if (response.url.includes("/by-business-date/first")) await released;
    return response;
  };
};

const watchShift = () => {
  window.shift = 0;
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries() as (PerformanceEntry & { value: number })[])
      window.shift += entry.value;
  }).observe({ type: "layout-shift", buffered: true });
};

const prepare = `
  window.find = ${String(find)};
  window.rest = ${String(rest)};
  window.tap = ${String(tap)};
  (${String(holdTimes)})();
  (${String(watchShift)})();`;

/** Opens a film from Home, looks at two days, and scrolls through all films. */
const browse = async () => {
  await window.find("img[alt*=poster]");
  // The code of a film's page is among the last that is loaded.
  await window.rest(["longtask", "resource"]);
  const shiftAtStart = window.shift;
  const { wexel } = window as unknown as { wexel: { stores: typeof stores } };
  wexel.stores.browsing.data.selectedSiteIds = ["schauburg", "zeche", "hafenspeicher"];
  await window.rest();
  window.shift = shiftAtStart;

  await window.tap(
    ".nm-mobile-home-page img[alt*=poster]",
    ".nm-film-page:not(.ion-page-invisible) h2",
  );
  performance.mark("title");
  await window.rest();
  const time = ".nm-film-page .wx-showtime-list time";
  if (document.querySelector(time)) throw new Error("The times weren't held back.");
  performance.mark("start");
  window.releaseTimes();
  await window.find(time);
  performance.mark("times");
  await window.rest();
  const { shift } = window;
  const chooseDay = async (index: number) => {
    const day = `.nm-film-page [role=tab]:nth-of-type(${index})`;
    await window.tap(day, `${day}[aria-selected=true]`);
    performance.mark("day");
    await window.rest();
  };
  const countRequests = () =>
    performance.getEntriesByType("resource").filter(({ name }) => name.includes("/ulkapi/")).length;
  await chooseDay(2);
  await chooseDay(1);
  const requests = countRequests();
  await chooseDay(2);
  const repeated = countRequests() - requests;

  await window.tap("[aria-current=page]", ".nm-films-page li img");
  await window.rest();
  const list = (await window.find(".nm-films-page li")).closest("ion-content");
  const scroller = await list!.getScrollElement();
  performance.mark("start");
  for (let frame = 0; frame < 60; frame += 1) {
    scroller.scrollBy(0, 20);
    await new Promise(requestAnimationFrame);
  }
  performance.mark("scrolling");
  return { repeated, shift };
};

const origin = await serveApp();
const barePageUrl = await serveBarePage();

const barePages: number[] = [];
const visits: Record<string, number>[] = [];
for (const _ of [1, 2, 3, 4, 5]) {
  const chain = connect(origin);
  await chain.startAfresh("large");
  // At noon: late in the evening no showtimes are left.
  await chain.moveClock({ hours: 12 - new Date().getUTCHours() });
  const phone = await createPhone({ latency: 0, bandwidth: 9 });
  const page = await phone.open(origin, prepare);
  await phone.startClock();
  visits.push({ ...(await page.ask(browse)), ...(await phone.readClock()) });
  await phone.close();
  barePages.push(await timeBarePage(barePageUrl));
}
const of = (figure: string) => median(visits.map((visit) => visit[figure] ?? NaN));
const barePage = median(barePages);
report("A tap on a film until its page shows", of("title"), barePage, 1.2);
report("Its times, once the server has answered", of("times"), barePage, 0.4);
report("Another day that is known", of("day"), barePage, 0.45);
reportFigure("Requests for a known day", of("repeated"), "", 0);
report("Sixty frames of scrolling", of("scrolling"), barePage, 2.6);
reportFigure("What moved by itself", of("shift") * 100, "% of the screen", 1);
process.exit();
