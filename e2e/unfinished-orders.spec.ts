/*
 * Checks what becomes of orders that were begun but not seen through: seats that nobody has paid
 * are given back, while an order that may be paid is kept until its outcome is known. The tests
 * book through the app, settle or fail the payment at the chain, and then restart, reload or
 * return. They watch the phone's storage, the cart of the running app and the requests that the
 * chain recorded, where a DELETE means that the app gave up the order.
 */
import type { BrowserContext, Page } from "@playwright/test";
import { giftCard, jonas } from "../packages/demo-chain/src/controls/guest.ts";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import {
  acceptTerms,
  beginRedirectPayment,
  bookSeat,
  button,
  countRequests,
  expectHome,
  getCartId,
  leaveFor,
  openOutside,
  openStep,
  readPhone,
  restart,
  restartOffline,
  runInApp,
  signIn,
} from "./phone.ts";

/**
 * Pages of one context share their local storage, while each has its own session storage. A new
 * page therefore stands for an app that is opened again, or for a second tab.
 */
const openApp = async (context: BrowserContext) => {
  const page = await context.newPage();
  await page.goto("/");
  await expectHome(page);
  return page;
};

/** The phone has the tickets, and no order is left to check. */
const expectTickets = async (page: Page, orderId: string, key = "completed-order-records") => {
  // The values are polled because the app brings them up to date in its own time. Members' tickets
  // are kept under another key, which the caller passes.
  await expect.poll(() => readPhone(page, key)).toContain(orderId);
  await expect.poll(() => readPhone(page, "order-id")).toBe("");
  await expect.poll(() => getCartId(page)).toBeUndefined();
};

test("a seat that nobody has paid is free again after a restart", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  const orderId = await bookSeat(page, chain);
  // The restart can check only an order whose id has been stored, so this has to come first.
  await expect.poll(() => readPhone(page, "order-id")).toContain(orderId);
  // As long as there is no answer, the guest may have paid.
  await chain.interfere("GET orders/{orderId}/completion", { status: 400 });
  await restart(page);
  await expect.poll(() => countRequests(chain, "GET", orderId, "completion")).toBe(1);
  // Looked at after the request for the completion has arrived, so that the app had its failed
  // answer and still kept the order. The second restart gets a proper answer, and the seat is
  // given back.
  expect(await countRequests(chain, "DELETE", orderId)).toBe(0);
  await restart(page);
  await expect.poll(() => countRequests(chain, "DELETE", orderId)).toBe(1);
  await expect.poll(() => readPhone(page, "order-id")).toBe("");
});

test("without a network nobody reads that they have no orders if they may have paid", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  const orderId = await bookSeat(page, chain);
  await beginRedirectPayment(page, orderId);
  await expect.poll(() => readPhone(page, "order-id")).toContain(orderId);
  // The payment succeeds at the chain, but the phone goes offline without hearing of it. An empty
  // list would be wrong then, so the app has to say that it can't tell.
  await chain.settlePayment("Completed", orderId);
  await restartOffline(page);
  await button(page, "View offline orders").click();
  await expect(page.getByText("This can't be shown at the moment.")).toBeVisible();

  // Removes the routes on the page, and with them what kept it offline.
  await page.unrouteAll();
  await leaveFor(page, 1);
  await expect(page.getByRole("link", { name: /Hafenspeicher/ })).toBeVisible();
});

test("a guest who pays while the app is closed finds the tickets in it", async ({
  context,
  chain,
}) => {
  const page = await openApp(context);
  const orderId = await bookSeat(page, chain);
  await beginRedirectPayment(page, orderId);
  // Closed before the payment is settled, so only the newly opened app can find the tickets.
  await page.close();
  await chain.settlePayment("Completed", orderId);
  await expectTickets(await openApp(context), orderId);
  expect(await countRequests(chain, "DELETE")).toBe(0);
});

test("a gift card and its order's seats are free again after a restart", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  const orderId = await bookSeat(page, chain);
  // The card is charged at the chain, behind the app's back. It covers a part of the order without
  // completing it, so the restart must still give the order up.
  await chain.send(`POST orders/${orderId}/payments/gift-cards`, giftCard);
  await expect.poll(() => readPhone(page, "order-id")).toContain(orderId);
  await restart(page);
  await expect.poll(() => countRequests(chain, "DELETE", orderId)).toBe(1);
});

test("a guest who left a payment open reads that their time is over", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  await openStep(page, chain, "payment");
  await acceptTerms(page);
  const popup = await openOutside(page, "Kwik");
  await popup.close();
  // The payment may still succeed for a while.
  await expect(button(page, "Kwik")).toBeEnabled({ timeout: 25_000 });
  await chain.moveClock({ minutes: 15 });
  await expect(page.getByText("Session expired")).toBeVisible();
  await button(page, "Restart booking").click();
  await expectHome(page);
  await expect.poll(() => getCartId(page)).toBeUndefined();
  // The order's time has run out, so the app drops its cart without asking the server to delete
  // anything.
  expect(await countRequests(chain, "DELETE")).toBe(0);
});

// Each row gets the popup of a payment under way, and pays in it under circumstances in which the
// app can't show the tickets. The shared test then expects the careful message and not the one
// about the expired session.
for (const { why, happen } of [
  {
    why: "somebody else has signed in in another tab",
    happen: async (page: Page, _: DemoChain, popup: Page) => {
      const other = await openApp(page.context());
      await signIn(other, jonas);
      // Playwright treats each page as focused, so the return to this tab has to be announced by
      // hand. That lets the app notice the other member.
      await page.evaluate(() => window.dispatchEvent(new Event("focus")));
      await button(popup, "Pay").click();
    },
  },
  {
    why: "the server couldn't complete the order in time",
    happen: async (page: Page, chain: DemoChain, popup: Page) => {
      // The request itself succeeds and reports a failed completion. The high number covers the
      // repeated questions of the app.
      const failed = { status: 200, body: { status: "Failed" }, times: 99 };
      await chain.interfere("GET orders/{orderId}/completion", failed);
      await button(popup, "Pay").click();
      await expect(page.getByText("Please contact cinema support")).toBeVisible();
      await chain.moveClock({ minutes: 15 });
      await leaveFor(page, 1);
    },
  },
])
  test(`nobody who may have paid reads that their time was up, such as when ${why}`, async ({
    page,
    chain,
  }) => {
    await page.goto("/");
    await expectHome(page);
    await signIn(page);
    await openStep(page, chain, "payment");
    await acceptTerms(page);
    const popup = await openOutside(page, "Kwik");
    await happen(page, chain, popup);
    await expect(page.getByText("You may have paid already")).toBeVisible();
    await expect(page.getByText("Session expired")).toHaveCount(0);
  });

test("tickets whose order couldn't be completed at first open when the guest returns", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  const orderId = await openStep(page, chain, "payment");
  // Fails once, so that the app gives up at first, but gets the true answer when the guest
  // returns.
  await chain.interfere("GET orders/{orderId}/completion", {
    status: 200,
    body: { orderId, status: "Failed" },
    times: 1,
  });
  await acceptTerms(page);
  const popup = await openOutside(page, "Kwik");
  await button(popup, "Pay").click();
  await expect(page.getByText("Please contact cinema support")).toBeVisible();
  await leaveFor(page, 1);
  await expect(page).toHaveURL(new RegExp(`/order/${orderId}/`));
  await expectTickets(page, orderId);
});

test("a guest who reloads the app while paying keeps the order", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  const orderId = await bookSeat(page, chain);
  await beginRedirectPayment(page, orderId);
  await page.reload();
  await expect.poll(() => countRequests(chain, "GET", orderId, "completion")).toBe(1);
  // The order isn't completed, as in the test of the unpaid seat, but here a payment has begun.
  // The cart must therefore keep it.
  expect(await getCartId(page)).toBe(orderId);

  await chain.settlePayment("Completed", orderId);
  await page.reload();
  await expectTickets(page, orderId);
  expect(await countRequests(chain, "DELETE")).toBe(0);
});

test("a member whose session ends while they pay gets their tickets", async ({
  context,
  chain,
}) => {
  // The session lasts as long as the clock is moved below, one minute, and can't be renewed after
  // that.
  await chain.setMemberTokens({ life: 60, refreshes: "refused" });
  const page = await openApp(context);
  await signIn(page);
  const isSignedIn = () =>
    runInApp(page, (wexel) => wexel.stores.loyaltyTemporary.data.isMemberSignedIn);
  expect(await isSignedIn()).toBe(true);

  const orderId = await bookSeat(page, chain);
  await beginRedirectPayment(page, orderId);
  await chain.moveClock({ minutes: 1 });
  // The result doesn't matter: the app notices the end of the session when a request is refused.
  await runInApp(page, (wexel, id) => wexel.ulkapiClient.instance.v1.orders.getById(id), orderId);
  await expect.poll(isSignedIn).toBe(false);
  // Signing the member out must not clear the cart, as the payment is still under way.
  expect(await getCartId(page)).toBe(orderId);

  await page.close();
  await chain.settlePayment("Completed", orderId);
  // They are still the member's.
  await expectTickets(await openApp(context), orderId, "loyalty-completed-order-records");
  expect(await countRequests(chain, "DELETE")).toBe(0);
});

test("an order that is open in another tab is left alone", async ({ context, chain }) => {
  const first = await openApp(context);
  const orderId = await bookSeat(first, chain);
  // A new tab starts with a copy of the first one's session storage.
  const [second] = await Promise.all([
    context.waitForEvent("page"),
    first.evaluate(() => void window.open("/")),
  ]);
  await expectHome(second);
  // The copy of the session storage names the first tab's order, and the second tab must let go of
  // it without deleting it.
  await expect.poll(() => getCartId(second)).toBeUndefined();
  // A reload is the moment when the app checks for unfinished orders, so the second tab gets
  // another chance to touch the wrong one.
  await second.reload();
  await expectHome(second);

  await beginRedirectPayment(first, orderId);
  await chain.settlePayment("Completed", orderId);
  await first.reload();
  await expectTickets(first, orderId);
  expect(await countRequests(chain, "DELETE")).toBe(0);
});
