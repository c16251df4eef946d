import type { Page, Request } from "@playwright/test";
import { homeZone } from "../../packages/demo-chain/src/browsing/chainCinemas.ts";
import { businessDateAt } from "../../packages/demo-chain/src/browsing/days.ts";
import { addDays, atLocalTime, minute } from "../../packages/demo-chain/src/chain/time.ts";
import { changingPages } from "../chain.ts";
import type { DemoChain } from "../chain.ts";
import { closeNotifications, prepareApp, readScreen } from "./screen.ts";
import type { Screen } from "./screen.ts";

// All times in milliseconds
/** The app rests if two of them change nothing: more than a second, so any countdown has gone on. */
const moment = 600;
/** After this time on the phone, a guest would give up. */
const longestWait = 5 * minute;

/**
 * A phone whose clock stands still, except while the app is busy: so no walk waits for a timer, and
 * none depends on how fast the machine is.
 */
export const createPhone = async (page: Page, chain: DemoChain, siteId = "hafenspeicher") => {
  const context = page.context();
  context.setDefaultTimeout(5000);
  /** Requests that the app will wait for in vain. */
  const held = new Set<Request>();
  context.on("requestfailed", (request) => void held.delete(request));
  page.on("domcontentloaded", () => held.clear());
  /** Requests that the network delivers later than the app waits for them. */
  const late: (() => Promise<unknown>)[] = [];
  /** Whether one of them has changed an order since the app asked for it. */
  let isOutdated = false;
  page.on("response", (response) => {
    if (/\/orders\/[\w-]{36}(\/(showtimes|items|tip|expiry)[^?]*)?$/.test(response.url()))
      isOutdated = false;
  });

  // The chain's second day has the same showtimes whenever it was started, and all are still to come.
  const today = businessDateAt(Date.parse((await chain.clock()).now), homeZone);
  const morning = atLocalTime(addDays(today, 1), 9 * 60, homeZone);
  await page.clock.install({ time: morning });
  await page.clock.pauseAt(morning + minute);
  // The browser's own animations follow another clock, and would keep notifications that were closed.
  await page.emulateMedia({ reducedMotion: "reduce" });
  await page.addInitScript(prepareApp);
  await page.addInitScript((id) => {
    localStorage["CapacitorStorage.WexelNolviMobile:selected-site-ids"] ??= JSON.stringify([id]);
  }, siteId);

  // Pages change only while its time passes, which it does in `rest`.
  await page.removeLocatorHandler(page.locator(changingPages));
  // Some come after the app has come to rest, and cover what the guest is about to tap.
  await page.addLocatorHandler(
    page.getByRole("button", { name: "Close notification" }).first(),
    async () => {
      await closeNotifications(page);
      await page.clock.runFor(moment);
    },
    { noWaitAfter: true },
  );

  const getShown = () => context.pages().at(-1)!;
  const getTime = () => page.evaluate(() => Date.now());

  /** Lets the chain's clock follow the phone's. */
  const followPhone = async () => {
    const difference = (await getTime()) - Date.parse((await chain.clock()).now);
    if (Math.abs(difference) > 1000) await chain.moveClock({ minutes: difference / minute });
  };

  await followPhone();

  /** Lets time pass until the app has nothing more to do, and returns what the guest sees then. */
  const rest = async (): Promise<Screen> => {
    let passed = 0;
    let looked = performance.now();
    for (let calmMoments = 0; ;) {
      const shown = getShown();
      const screen = await readScreen(shown).catch(() => undefined);
      const isWaiting = !screen || screen.requestCount > held.size;
      const isBusy =
        isWaiting || screen.isLoading || held.size > 0 || (screen.isApp && shown !== page);
      calmMoments = isBusy ? 0 : calmMoments + 1;
      if (calmMoments > 2) {
        await followPhone();
        await closeNotifications(shown);
        return screen!;
      }
      if (passed > longestWait) throw new Error("The app never comes to rest.");
      // Servers answer in real time.
      const time = isWaiting ? performance.now() - looked : moment;
      looked = performance.now();
      await page.clock.runFor(Math.ceil(time));
      passed += time;
    }
  };
  return {
    page,
    chain,
    held,
    late,
    getShown,
    rest,
    /** Whether the network is gone. */
    isOffline: false,
    isOutdated: () => isOutdated,
    deliverLate: async () => {
      await late.shift()?.();
      isOutdated = true;
    },
  };
};

export type Phone = Awaited<ReturnType<typeof createPhone>>;
