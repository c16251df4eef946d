// How fast a guest gets to showtimes in the built app, on an old phone and with the large chain.
import { connect } from "../../packages/demo-chain/src/controls/connect.ts";
import type { stores } from "../../packages/ulk-domain/src/stores/stores.ts";
import { median, report, reportFigure } from "./measure.ts";
import { createPhone, rest } from "./phone.ts";
import { serveApp, serveBarePage, timeBarePage } from "./serve.ts";

declare global {
  interface Window {
    find: typeof find;
    rest: typeof rest;
    timeTap: typeof timeTap;
    countFrames: typeof countFrames;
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

/** In milliseconds, until each thing that a tap leads to is there. */
const timeTap = async (tapped: string, ...expected: string[]) => {
  const element = await window.find(tapped);
  const startedAt = performance.now();
  element.click();
  const times: number[] = [];
  for (const selector of expected) {
    await window.find(selector);
    times.push(performance.now() - startedAt);
  }
  return times;
};

/** The frames of a second. */
const countFrames = async (onFrame: () => void) => {
  const startedAt = performance.now();
  let frames = 0;
  for (; performance.now() < startedAt + 1000; frames += 1) {
    onFrame();
    await new Promise(requestAnimationFrame);
  }
  return frames;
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
  window.timeTap = ${String(timeTap)};
  window.countFrames = ${String(countFrames)};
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

  const [title, times] = await window.timeTap(
    ".nm-mobile-home-page img[alt*=poster]",
    ".nm-film-page:not(.ion-page-invisible) h2",
    ".nm-film-page .wx-showtime-list time",
  );
  await window.rest();
  const { shift } = window;
  const chooseDay = async (index: number) => {
    const day = `.nm-film-page [role=tab]:nth-of-type(${index})`;
    const [time] = await window.timeTap(day, `${day}[aria-selected=true]`);
    await window.rest();
    return time;
  };
  const countRequests = () =>
    performance.getEntriesByType("resource").filter(({ name }) => name.includes("/ulkapi/")).length;
  await chooseDay(2);
  await chooseDay(1);
  const requests = countRequests();
  const knownDay = await chooseDay(2);
  const repeated = countRequests() - requests;

  await window.timeTap("[aria-current=page]", ".nm-films-page li img");
  await window.rest();
  const list = (await window.find(".nm-films-page li")).closest("ion-content");
  const scroller = await list!.getScrollElement();
  const framesAtRest = await window.countFrames(() => {});
  const framesScrolling = await window.countFrames(() => scroller.scrollBy(0, 20));
  return { title, times, knownDay, repeated, framesAtRest, framesScrolling, shift };
};

const origin = await serveApp();
const barePageUrl = await serveBarePage();

const barePages: number[] = [];
const visits: Awaited<ReturnType<typeof browse>>[] = [];
for (const _ of [1, 2, 3, 4, 5]) {
  const chain = connect(origin);
  await chain.startAfresh("large");
  // At noon: late in the evening no showtimes are left.
  await chain.moveClock({ hours: 12 - new Date().getUTCHours() });
  const phone = await createPhone({ latency: 0, bandwidth: 9 });
  visits.push(await (await phone.open(origin, prepare)).ask(browse));
  await phone.close();
  barePages.push(await timeBarePage(barePageUrl));
}
const of = (figure: keyof (typeof visits)[number]) =>
  median(visits.map((visit) => visit[figure] ?? 0));
const barePage = median(barePages);
report("A tap on a film until its page shows", of("title"), barePage, 0.6);
report("A tap on a film until its times show", of("times"), barePage, 1.5);
report("Another day that is known", of("knownDay"), barePage, 0.2);
reportFigure("Requests for a known day", of("repeated"), "", 0);
report("Frames at rest, against scrolling", of("framesAtRest"), of("framesScrolling"), 1.2);
reportFigure("What moved by itself", of("shift") * 100, "% of the screen", 1);
process.exit();
