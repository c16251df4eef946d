import type { JSHandle, Locator, Page } from "@playwright/test";
import { findShowtime, mira } from "../packages/demo-chain/src/controls/guest.ts";
import type { configurationSettings } from "../packages/ulk-domain/src/configuration/configurationSettings.ts";
import type { now } from "../packages/ulk-domain/src/records/now.ts";
import type { BookingMode } from "../packages/ulk-domain/src/sales-api/contract/shared.ts";
import type { ulkapiClient } from "../packages/ulk-domain/src/sales-api/ulkapiClient.ts";
import type { stores } from "../packages/ulk-domain/src/stores/stores.ts";
import { changingPages, expect } from "./chain.ts";
import type { DemoChain } from "./chain.ts";

// What tests do with the phone and the app on it, on any page.

/** The cinema layer, as developers reach it from the browser's console. */
interface Wexel {
  stores: typeof stores;
  ulkapiClient: typeof ulkapiClient;
  configurationSettings: typeof configurationSettings;
  now: typeof now;
}

export const runInApp = async <Argument, Result>(
  page: Page,
  run: (wexel: Wexel, argument: Argument) => Result,
  argument?: Argument,
) => {
  const wexel = (await page.evaluateHandle("wexel")) as JSHandle<Wexel>;
  return wexel.evaluate(run as (wexel: unknown, argument: unknown) => Result, argument);
};

export const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

export const expectHome = (page: Page) =>
  expect(button(page, "Home")).toHaveAttribute("aria-current", "page");

/** Opens the app, and waits for what keeps its pages in place: that comes once Home is there. */
export const openHeld = async (page: Page) => {
  await Promise.all([page.waitForResponse(/keepInPlace/), page.goto("/")]);
  await expectHome(page);
};

/** For what happens in the page itself. Whatever else Playwright does waits without it. */
export const waitForPages = (page: Page) => expect(page.locator(changingPages)).toHaveCount(0);

/** Taps what opens a page, and waits for that. */
export const tapToOpen = async (link: Locator, heading: Locator) => {
  await link.click();
  await expect(heading).toBeVisible();
};

/** The phone's own button, or its gesture from the edge of the screen. The app ignores it while pages change. */
export const pressBackNow = (page: Page) =>
  page.evaluate(() => void document.dispatchEvent(new Event("backbutton")));

export const pressBack = async (page: Page) => {
  await waitForPages(page);
  await pressBackNow(page);
};

/** Refreshes the page, which notices a pull only a moment after it is there. */
export const pullDown = async (page: Page) => {
  let isRefreshing = false;
  const begun = page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        document.addEventListener("ionRefresh", () => resolve(), { capture: true, once: true });
      }),
  );
  void begun.then(() => (isRefreshing = true));
  await expect(async () => {
    await page.mouse.move(200, 300);
    await page.mouse.down();
    await page.mouse.move(200, 600, { steps: 10 });
    await page.mouse.up();
    await expect.poll(() => isRefreshing, { timeout: 1000 }).toBe(true);
  }).toPass();
};

/** Counts the requests whose "METHOD path" contains all parts. */
export const countRequests = async (chain: DemoChain, ...parts: string[]) => {
  const requests = await chain.requests();
  return requests.filter(({ method, path }) =>
    parts.every((part) => `${method} ${path}`.includes(part)),
  ).length;
};

/** An entry that the app keeps until it is removed. */
export const readPhone = (page: Page, name: string) =>
  page.evaluate(
    (key) => localStorage.getItem(`CapacitorStorage.WexelNolviMobile:${key}`) ?? "",
    name,
  );

export const writePhone = (page: Page, name: string, value: unknown) =>
  page.evaluate(
    ([key, text]) => localStorage.setItem(`CapacitorStorage.WexelNolviMobile:${key}`, text!),
    [name, JSON.stringify(value)],
  );

/** Starts the app anew, as after its process was ended: the session storage is empty. */
export const restart = async (page: Page) => {
  await page.evaluate(() => sessionStorage.clear());
  await page.reload();
};

/** Starts the app where there is no network. */
export const restartOffline = async (page: Page) => {
  await page.addInitScript(() => Object.defineProperty(navigator, "onLine", { value: false }));
  await page.route(/\/(cms|zav-token|ulkapi)\//, (route) => route.abort());
  await restart(page);
};

/** Signs a member in, and starts the app anew. */
export const signIn = async (page: Page, member = mira) => {
  await runInApp(
    page,
    async ({ ulkapiClient, configurationSettings }, credentials) => {
      const token =
        await ulkapiClient.instance.v1.loyalty.members.authentication.createToken(credentials);
      await configurationSettings.data.loyalty.authentication.setToken?.(token);
    },
    member,
  );
  await page.reload();
  await expectHome(page);
};

/** Opens a page that takes many steps to reach. The app always starts at its home page. */
export const openPath = async (page: Page, path: string) => {
  await waitForPages(page);
  await page.evaluate((to) => {
    history.pushState(null, "", to);
    dispatchEvent(new PopStateEvent("popstate"));
  }, path);
};

/** Opens the seats of a showtime in this auditorium, or in any, of which the guest has none yet. */
export const openHall = async (page: Page, chain: DemoChain, screenId?: string) => {
  const { showtime } = await findShowtime(chain, (one) => !screenId || one.screenId === screenId);
  await openPath(page, `/showtime/${showtime.id}/seats`);
};

const setAppActive = (page: Page, isActive: boolean) =>
  page.evaluate((isNowActive) => {
    const visibilityState = isNowActive ? "visible" : "hidden";
    for (const [name, value] of Object.entries({ hidden: !isNowActive, visibilityState }))
      Object.defineProperty(document, name, { value, configurable: true });
    document.dispatchEvent(new Event("visibilitychange", { bubbles: true }));
  }, isActive);

/** Leaves the app while something else happens. */
export const leaveDuring = async (page: Page, happen: () => Promise<unknown>) => {
  await setAppActive(page, false);
  await happen();
  await setAppActive(page, true);
};

export const leaveFor = async (page: Page, seconds: number) => {
  const now = await page.evaluate(() => Date.now());
  await leaveDuring(page, () => page.clock.setSystemTime(now + seconds * 1000));
};

/** The id of the order in progress, if there is one. */
export const getCartId = (page: Page) =>
  runInApp(page, ({ stores }) => stores.order.data.order?.id);

/** Books a seat, as if the guest had chosen it in the app. Returns the order's id. */
export const bookSeat = async (page: Page, chain: DemoChain, bookingMode: BookingMode = "Paid") => {
  const { showtime, freeSeats } = await findShowtime(chain);
  return runInApp(
    page,
    async (wexel, { siteId, showtimeId, seats, mode }) => {
      const { create, showtimes } = wexel.ulkapiClient.instance.v1.orders;
      const { order } = await create.standard({ siteId, bookingMode: mode });
      const tickets = [{ ticketTypeId: "adult" }];
      const saved = await showtimes.set(order.id, showtimeId, undefined, { seats, tickets });
      wexel.stores.order.data.order = saved.order;
      return order.id;
    },
    {
      siteId: showtime.siteId,
      showtimeId: showtime.id,
      seats: freeSeats.slice(0, 1),
      mode: bookingMode,
    },
  );
};

/** Opens a later step of a booking, whose seat is chosen already. */
export const openStep = async (
  page: Page,
  chain: DemoChain,
  step: "seats" | "tickets" | "menu" | "order" | "details" | "payment",
  mode?: BookingMode,
) => {
  const orderId = await bookSeat(page, chain, mode);
  const showtimeId = await runInApp(
    page,
    (wexel) => wexel.stores.order.data.order?.showtimes?.[0]?.showtimeId,
  );
  await openPath(page, `/showtime/${showtimeId}/${step}`);
  return orderId;
};

/** On the payment page, whose controls wait for the order's payments. */
export const acceptTerms = (page: Page) =>
  expect(async () => {
    const box = page.getByRole("checkbox", { name: "Yes, I agree to the Terms" });
    await box.setChecked(true, { force: true, timeout: 2000 });
  }).toPass();

/** Taps what opens a page outside the app, such as a way to pay, and returns that page. */
export const openOutside = async (page: Page, name: string) => {
  const [outside] = await Promise.all([page.waitForEvent("popup"), button(page, name).click()]);
  return outside;
};

/** After this the guest would be on the payment provider's page. */
export const beginRedirectPayment = (page: Page, orderId: string) =>
  runInApp(
    page,
    async (wexel, id) => {
      const { redirect } = wexel.ulkapiClient.instance.v1.orders.payments;
      const redirectReturnUrl = `${location.origin}/index.html`;
      await redirect.create(id, { webPaymentMethodId: 3, redirectReturnUrl });
    },
    orderId,
  );
