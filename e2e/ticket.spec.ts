/*
 * Checks what becomes of a paid ticket on the phone: it must open with stored data when servers or
 * the network fail, open by itself near the film, carry a reminder, and follow refunds, other
 * seats, added food and the time. Every test begins with startWithTicket, which buys at the chain
 * instead of through the app. The tests then move the chain's clock, change its answers or spoil
 * the phone's storage, and bring the guest back by a restart, a return or a tapped reminder. Order
 * matters there: what happens at the chain comes first, and the return afterwards is what lets the
 * app find out.
 */
import type { LocalNotificationsPlugin } from "@capacitor/local-notifications";
import type { Page, Route } from "@playwright/test";
import { buyTickets, findShowtime } from "../packages/demo-chain/src/controls/guest.ts";
import type { CompletedOrderRecord } from "../packages/ulk-domain/src/sales-api/contract/completed-orders.ts";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import { changeSeats, chooseCinema, enterDetails, goBack, heading } from "./guest.ts";
import {
  acceptTerms,
  button,
  countRequests,
  expectHome,
  leaveFor,
  openOutside,
  restart,
  restartOffline,
  tapToOpen,
  writePhone,
} from "./phone.ts";

/**
 * Declares the method that the tests call beyond those of LocalNotificationsPlugin. It hands an
 * event to the app's listeners as if the phone had sent it, and with isKept an event that nobody
 * hears yet waits for the first listener.
 */
interface WithListeners {
  notifyListeners: (event: string, data: unknown, isKept: boolean) => void;
}

/**
 * Capacitor puts its plugins on a global object. The tests cast window to this shape inside
 * page.evaluate, and so reach the same plugin that the app uses.
 */
interface WithPlugins {
  Capacitor: { Plugins: { LocalNotifications: LocalNotificationsPlugin & WithListeners } };
}

/** Starts the app of a guest who has paid for a seat of tomorrow, and whose app was closed since. */
const startWithTicket = async (
  page: Page,
  chain: DemoChain,
  wantsReminders: "Yes" | "No" = "No",
) => {
  // The purchase goes straight to the chain, so the app knows nothing of it until the id is
  // written to the phone below.
  const { showtime, freeSeats } = await findShowtime(chain);
  const orderId = await buyTickets(chain, showtime.id, freeSeats.slice(0, 1));
  // The purchase returns an id only, but the tests recognise a ticket by its booking id, which is
  // in the completed order.
  const { body } = await chain.send<CompletedOrderRecord>(`GET orders/completed/${orderId}`);
  await page.goto("/");
  await expectHome(page);
  // This is the key under which the app keeps an order that it has yet to check. The restart makes
  // it ask about the order, learn that it is completed, and store the tickets.
  await writePhone(page, "order-id", [orderId]);
  await restart(page);
  // With a ticket on the phone the app asks whether it may send reminders. The question has to be
  // answered before a test can use the page.
  await button(page, wantsReminders).click();
  return {
    orderId,
    bookingId: body.order.booking.id,
    startsAt: Date.parse(showtime.schedule.startsAt),
  };
};

/**
 * Opens the only order in a list, and returns the pages with it: behind them the app draws the same ticket for a
 * moment, so that the next one opens at once.
 */
const openTicket = async (page: Page) => {
  // A click needs a locator that matches one element, hence first().
  await tapToOpen(
    page.getByRole("link", { name: /Hafenspeicher/ }).first(),
    heading(page, "Order confirmation"),
  );
  // A locator searches anew each time it is used, so the result still finds the ticket after the
  // app has drawn its pages again.
  return page.locator("#pages");
};

/**
 * Acts out a tap on a reminder without one being shown. The order's id is passed as an argument
 * because the function runs in the browser, where the variables of the test don't exist.
 */
const tapReminder = (page: Page, orderId: string) =>
  page.evaluate((id) => {
    const { LocalNotifications } = (window as unknown as WithPlugins).Capacitor.Plugins;
    const notification = { actionTypeId: "OPEN_COMPLETED_ORDER", extra: { orderId: id } };
    // Kept until the app listens, as phones do.
    LocalNotifications.notifyListeners("localNotificationActionPerformed", { notification }, true);
  }, orderId);

/**
 * Takes a time in milliseconds, while moveClock wants a distance in minutes from the chain's
 * present. If it is 18:00 there and the target is 19:50, the difference of 6,600,000 ms divided by
 * 60,000 gives 110. A target in the past gives a negative distance.
 */
const moveClockTo = async (chain: DemoChain, time: number) => {
  const { now } = await chain.clock();
  await chain.moveClock({ minutes: (time - Date.parse(now)) / 60_000 });
};

// The seat is changed while the app is online, and looked for after an offline restart. The ticket
// must therefore have been stored again after the change, not just when it was bought.
test("a ticket opens hours later without a network, with the seats that it was changed to", async ({
  page,
  chain,
}) => {
  test.slow();
  const { bookingId } = await startWithTicket(page, chain);
  await openTicket(page);
  const [seat = ""] = await changeSeats(page, 1);
  await button(page, "Done").click();
  await chain.moveClock({ hours: 2 });
  await restartOffline(page);
  await button(page, "View offline orders").click();
  const ticket = await openTicket(page);
  await expect(ticket.getByText("NETWORK OFFLINE")).toBeVisible();
  // The booking id is the accessible name of the image, which ties the page to this purchase.
  await expect(ticket.getByRole("img", { name: bookingId })).toBeVisible();
  // Without an exact match, a seat such as A1 would also be found in A10.
  await expect(ticket.getByText(seat, { exact: true })).toBeVisible();
});

test("the films on Home don't move when the tickets above them come, also with large text", async ({
  page,
  chain,
}) => {
  // Font sizes can be set through Chromium's own protocol only. 32 pixels is twice the usual
  // standard size, and it is set before the app is first loaded.
  const client = await page.context().newCDPSession(page);
  await client.send("Page.setFontSizes", { fontSizes: { standard: 32 } });
  await startWithTicket(page, chain);
  await expect(page.getByRole("tab", { name: "My orders" })).toBeVisible();

  let sendCode = () => {};
  // The function given to a Promise runs at once, so sendCode already resolves it when the route
  // below is set up.
  const isWanted = new Promise<void>((resolve) => (sendCode = resolve));
  // Holds back the code of the tabs with the orders until sendCode is called, so that Home can be
  // measured while their place is still empty.
  await page.route(/OrdersAndRewardsTabs/, async (route) => {
    await isWanted;
    await route.continue();
  });
  await restart(page);
  const films = page.getByRole("tab", { name: "Now showing" });
  await expect(films).toBeVisible();
  // Measured while the code is held back, and compared below once the tabs are there. The box has
  // position and size, so a shift of a single pixel fails.
  const place = await films.boundingBox();
  sendCode();
  await expect(page.getByRole("tab", { name: "My orders" })).toBeVisible();
  expect(await films.boundingBox()).toEqual(place);
});

/** Also what says how old it is. */
const changeStoredContent = (page: Page, text?: string) =>
  page.evaluate((newText) => {
    // Object.keys returns a finished list, so entries can be removed during the loop without
    // skipping others. With a text, each matching entry is overwritten with it, otherwise it is
    // removed.
    for (const key of Object.keys(localStorage))
      if (/:(mobile-cms|content-fresh)/.test(key))
        if (newText) localStorage.setItem(key, newText);
        else localStorage.removeItem(key);
  }, text);

/**
 * Answers in the servers' place, so that nothing sent to these three paths reaches them. Other
 * requests, such as those for the app's own files, go on as before, and the route stays in force
 * after a reload.
 */
const answerAll = (page: Page, response: Parameters<Route["fulfill"]>[0]) =>
  page.route(/\/(cms|zav-token|ulkapi)\//, (route) => route.fulfill(response));

// Each row brings about one failure between the purchase and the moment when the ticket is opened.
// isHomeThere says how the guest gets to it: through the usual Home if true, otherwise by "View
// offline orders".
for (const { what, happen, isHomeThere = false } of [
  {
    what: "the server refuses the chain's content",
    isHomeThere: true,
    happen: async (page: Page, chain: DemoChain) => {
      // The clock moves before the restart, so that the app starts with content that is 31 minutes
      // old and asks for it again.
      await chain.moveClock({ minutes: 31 });
      await page.route(/\/cms\/api/, (route) => route.fulfill({ status: 401, json: {} }));
      await restart(page);
    },
  },
  {
    what: "the phone has lost the chain's content, and its network",
    happen: async (page: Page) => {
      await changeStoredContent(page);
      await restartOffline(page);
    },
  },
  {
    what: "the content on the phone is spoilt, and all servers refuse",
    happen: async (page: Page) => {
      // This text is valid JSON with an empty configuration. Parsing it succeeds, so the damage
      // shows only where the app looks for a setting.
      await changeStoredContent(page, '{"payload":{"configuration":{}}}');
      await answerAll(page, { status: 403, json: {} });
      await restart(page);
    },
  },
  {
    what: "a hotel's network answers everything with its own page",
    happen: async (page: Page) => {
      // With nothing stored, the app depends on the answers. These have status 200, as fulfill
      // sets it by default, so only their HTML tells them from real ones.
      await changeStoredContent(page);
      await answerAll(page, { contentType: "text/html", body: "<h1>Welcome</h1>" });
      await restart(page);
    },
  },
  {
    what: "the app is for members only, and their session has ended",
    happen: async (page: Page, chain: DemoChain) => {
      await chain.changeContent("configuration", "configuration.loyalty.signIn.isRequired", true);
      await chain.moveClock({ minutes: 31 });
      await restart(page);
      // Once this button is there, the new setting has reached the app, and the ticket is looked
      // for behind the demand to sign in.
      await expect(button(page, "Sign up")).toBeVisible();
    },
  },
  {
    what: "the app is too old for all else",
    happen: async (page: Page, chain: DemoChain) => {
      await chain.changeContent(
        "configuration",
        "configuration.languageVariantConfiguration.en.shared.initial.services.minimumAppVersion",
        "6.13.0",
      );
      await chain.moveClock({ minutes: 31 });
      await restart(page);
    },
  },
])
  test(`a ticket opens although ${what}`, async ({ page, chain }) => {
    test.slow();
    const { bookingId } = await startWithTicket(page, chain);
    await happen(page, chain);
    if (isHomeThere) await expectHome(page);
    else await button(page, "View offline orders").click();
    const ticket = await openTicket(page);
    await expect(ticket.getByRole("img", { name: bookingId })).toBeVisible();
  });

test("a ticket opens by itself shortly before the film, but only once", async ({ page, chain }) => {
  const { orderId, startsAt } = await startWithTicket(page, chain);
  // Ten minutes before the start: 19:50 for a film at 20:00.
  await moveClockTo(chain, startsAt - 10 * 60_000);
  await restart(page);
  await expect(page).toHaveURL(new RegExp(`/order/${orderId}/Browsing`));
  await button(page, "Done").click();
  await expectHome(page);
  await restart(page);
  await expect(page.getByRole("tab", { name: "My orders" })).toBeVisible();
  // A ticket that wrongly opened again would do so a moment after the orders have loaded. Without
  // this pause the check below could pass before that happens.
  await page.waitForTimeout(1000);
  await expectHome(page);
});

test("without a network a ticket opens by itself, too, and by a tap on its reminder", async ({
  page,
  chain,
}) => {
  test.slow();
  const { orderId, startsAt } = await startWithTicket(page, chain);
  await moveClockTo(chain, startsAt - 10 * 60_000);
  await restartOffline(page);
  // Without a network the ticket has an address of its own, so this also tells which of the two
  // pages has opened.
  const ticket = new RegExp(`/offline/orders/${orderId}/Browsing`);
  await expect(page).toHaveURL(ticket);
  await button(page, "Done").click();
  await expect(button(page, "View offline orders")).toBeVisible();
  // The ticket has already opened by itself once and been closed. A tap is the guest's own wish
  // and must open it again.
  await tapReminder(page, orderId);
  await expect(page).toHaveURL(ticket);
});

test("a tapped reminder opens the ticket over any page, also after a while away", async ({
  page,
  chain,
}) => {
  const { orderId } = await startWithTicket(page, chain);
  await tapToOpen(
    page.getByAltText("Theatrical poster for Last Ferry to Sandholm").first(),
    page.getByText("No cinemas selected"),
  );
  await leaveFor(page, 15 * 60);
  await page.waitForTimeout(500);
  await tapReminder(page, orderId);
  await expect(page).toHaveURL(new RegExp(`/order/${orderId}/Browsing`));
  // The ticket was laid over the film's page, so closing it must lead back there and not to Home.
  await button(page, "Done").click();
  await expect(page).toHaveURL(/\/films\/ferry/);
});

test("a guest is reminded of the film, unless the ticket is refunded", async ({ page, chain }) => {
  // A browser without windows has no notifications, and refuses them to every page.
  await page.addInitScript(() => {
    // An init script runs before the page's own at each load, so it has to be added before
    // startWithTicket opens the app. permission has a getter but no setter, which is why a plain
    // assignment wouldn't do.
    Notification.requestPermission = () => Promise.resolve("granted");
    Object.defineProperty(Notification, "permission", { value: "granted" });
  });
  const { orderId, startsAt } = await startWithTicket(page, chain, "Yes");
  const getReminders = () =>
    page.evaluate(async () => {
      const { LocalNotifications } = (window as unknown as WithPlugins).Capacitor.Plugins;
      const { notifications } = await LocalNotifications.getPending();
      return notifications.map(({ extra, schedule }) => [
        (extra as { orderId: string }).orderId,
        // In minutes, as the phone's clock goes on while the app looks at it.
        Math.round((schedule?.at?.getTime() ?? 0) / 60_000),
        // Otherwise a sleeping phone shows it when it wakes.
        schedule?.allowWhileIdle,
      ]);
    });
  // The reminder is due 15 minutes before the start, at 19:45 for a film at 20:00. The whole list
  // is compared, so a second reminder fails as well. It is polled because the app schedules it in
  // its own time after the answer.
  await expect.poll(getReminders).toEqual([[orderId, startsAt / 60_000 - 15, true]]);

  // At the cinema's counter.
  await chain.send(`POST orders/completed/${orderId}/refunds/full`, {});
  // The refund was made at the chain, so the app learns of it by opening the ticket, and must then
  // withdraw the reminder.
  const ticket = await openTicket(page);
  await expect(ticket.getByRole("button", { name: "Refund unavailable" })).toBeVisible();
  await expect.poll(getReminders).toEqual([]);
});

/**
 * Ways to come back to the app, each with the same signature so that one test can run them all.
 * The negative span covers stored times that suddenly lie in the future: something loaded at 20:00
 * is read at 18:00.
 */
const returns: Record<string, (page: Page) => Promise<unknown>> = {
  "after a while": (page) => leaveFor(page, 11 * 60),
  "to a phone whose clock was set back": (page) => leaveFor(page, -2 * 60 * 60),
  // It may have been closed before it heard of a change that they have made.
  "to an app that was closed": restart,
};

for (const [when, comeBack] of Object.entries(returns))
  test(`a guest who returns ${when} sees at home what has changed`, async ({ page, chain }) => {
    const { orderId } = await startWithTicket(page, chain);
    const refunded = page.getByRole("link", { name: /Hafenspeicher.*Refunded/ });
    await chain.send(`POST orders/completed/${orderId}/refunds/full`, {});
    // Shows that the app hasn't heard of the refund yet, so that what appears later is due to the
    // return.
    await expect(refunded).toHaveCount(0);
    await comeBack(page);
    await expect(refunded).toBeVisible();
  });

test("an open ticket follows what was changed elsewhere as soon as the guest returns", async ({
  page,
  chain,
}) => {
  const { orderId } = await startWithTicket(page, chain);
  const ticket = await openTicket(page);
  // The note has to come before its going means anything: the second check alone would pass before
  // the update had begun. The refund follows afterwards, so this update can't have brought it.
  await expect(ticket.getByText("UPDATING")).toBeVisible();
  await expect(ticket.getByText("UPDATING")).not.toBeVisible();
  await chain.send(`POST orders/completed/${orderId}/refunds/full`, {});
  await button(page, "Add food").click();
  await button(page, "Continue").click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  // The open ticket still offers food, as it doesn't know of the refund. The attempt to add some
  // is where the guest is told.
  await expect(page.getByText("Your booking has been refunded")).toBeVisible();
  await goBack(page, "Food & drink");
  await leaveFor(page, 60);
  await expect(page.getByRole("button", { name: "Refund unavailable" })).toBeVisible();
});

test("an open ticket follows the time without a request", async ({ page, chain }) => {
  const { startsAt } = await startWithTicket(page, chain);
  const ticket = await openTicket(page);
  await expect(ticket.getByText("UPDATING")).toBeVisible();
  await expect(ticket.getByText("UPDATING")).not.toBeVisible();
  // Counted when the first update is over, as its request would otherwise spoil the comparison at
  // the end.
  const before = await countRequests(chain, "orders/completed");
  // Minutes from the start of the film, in rising order so that the clock goes forward from row to
  // row. The ticket is for tomorrow, so the first step leads to the day of the film: 17:00 if it
  // starts at 20:00.
  for (const [minutes, text] of [
    [-180, /^Today.*PM$/],
    [-50, /^Starting soon/],
    [-10, "Admitting now"],
    [1, "Now playing"],
  ] as const) {
    await moveClockTo(chain, startsAt + minutes * 60_000);
    await expect(page.getByText(text)).toBeVisible();
  }
  // An unchanged count proves that the four texts came from the clock and not from a newly loaded
  // order.
  expect(await countRequests(chain, "orders/completed")).toBe(before);
});

test("food that a guest adds to a ticket becomes a second order on it, wherever it opens", async ({
  page,
  chain,
  context,
}) => {
  test.slow();
  const { orderId } = await startWithTicket(page, chain);
  // What waits in the cart of a menu is only lost if they agree.
  await button(page, "Food & drink").click();
  await chooseCinema(page, "Hafenspeicher");
  await page.getByRole("button", { name: "Käselaugenstange" }).click();
  await page.getByRole("button", { name: "Add to cart" }).click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await button(page, "Home").click();
  await openTicket(page);
  await button(page, "Add food").click();
  await button(page, "Continue").click();
  const question = page.getByRole("alertdialog", { name: "Your cart" });
  // The guest agrees here, so the food from the first menu is dropped and the cart now belongs to
  // the ticket.
  await question.getByRole("button", { name: "OK" }).click();
  await page.getByRole("button", { name: "Käselaugenstange" }).click();
  await page.getByRole("button", { name: "Add to cart" }).click();
  // They look at the ticket once more, and for the same food in the tab of all menus.
  await button(page, "Back").click();
  await tapToOpen(button(page, "Done"), button(page, "Food & drink"));
  await tapToOpen(button(page, "Food & drink"), question);
  // Cancelling keeps the ticket's cart. The proof comes below, where "Checkout" can be pressed
  // without adding the food again.
  await question.getByRole("button", { name: "Cancel" }).click();
  await expectHome(page);
  await openTicket(page);
  await button(page, "Add food").click();
  await button(page, "Continue").click();
  await button(page, "Checkout").click();
  await button(page, "Continue").click();
  await enterDetails(page);
  await button(page, "Payment").click();
  await acceptTerms(page);
  const popup = await openOutside(page, "Pay by card");
  await popup.getByRole("button", { name: /0001/ }).click();
  await popup.getByRole("button", { name: /^Pay €/ }).click();
  await expect(page).toHaveURL(/\/order\/[^/]+\/Order/, { timeout: 15_000 });
  // The food has an order and an id of its own, though it belongs to the same booking.
  expect(page.url()).not.toContain(orderId);
  await expect(page.getByRole("main").getByText("Order 1 of 2")).toBeVisible();
  // The seat is changed from the page of the food order. The check at the end expects it on the
  // ticket's order too.
  const [seat = ""] = await changeSeats(page, 1);
  await button(page, "Back to home").click();
  await expect(page.getByText("x 2 orders")).toBeVisible();

  // The ticket itself was opened before the food and the other seat.
  await context.setOffline(true);
  await openTicket(page);
  // Home shows both orders as one entry, and it opens the ticket's order rather than the later one
  // for food.
  expect(page.url()).toContain(orderId);
  await expect(page.getByRole("main").getByText("Order 1 of 2")).toBeVisible();
  await expect(page.getByRole("main").getByText(seat, { exact: true })).toBeVisible();
});
