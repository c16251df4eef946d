/*
 * Follows a guest from the payment page to a stored ticket, by card in a popup or at the provider
 * behind "Kwik", and through declines, lost requests, closed views and changed sums. Home is
 * loaded before each test, since the helpers plant the order and switch pages inside the running
 * app. Faults are injected either in the browser with page.route or at the demo chain with
 * chain.interfere. The outcome is read from the page's address, the phone's storage and the
 * requests that reached the chain.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import { goBack } from "./guest.ts";
import {
  acceptTerms,
  button,
  countRequests,
  expectHome,
  getCartId,
  openOutside,
  openPath,
  openStep,
  pressBack,
  readPhone,
  restart,
  runInApp,
  signIn,
  tapToOpen,
} from "./phone.ts";

test.beforeEach(async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
});

/** Opens the payment of a seat, whose terms are accepted. Returns the order's id. */
const openPayment = async (page: Page, chain: DemoChain) => {
  const orderId = await openStep(page, chain, "payment");
  await acceptTerms(page);
  return orderId;
};

/** The ticket is open, and stored on the phone. */
const expectTicket = async (page: Page, orderId: string) => {
  // The address alone would only show that the page opened. Storage is polled separately, because
  // the ticket may be written a little later.
  await expect(page).toHaveURL(new RegExp(`/order/${orderId}/Order`), { timeout: 15_000 });
  await expect.poll(() => readPhone(page, "completed-order-records")).toContain(orderId);
};

/**
 * Returns right after the tap on "Pay", without waiting for an outcome, so callers check that
 * themselves. The card matching 0001 goes through, while tests that need a decline pick 0002 and
 * those that need the bank's question pick 0003.
 */
const payByCard = async (page: Page) => {
  const popup = await openOutside(page, "Pay by card");
  await popup.getByRole("button", { name: /0001/ }).click();
  await popup.getByRole("button", { name: /^Pay €/ }).click();
};

test("a guest pays by card and gets the ticket", async ({ page, chain }) => {
  const orderId = await openPayment(page, chain);
  await payByCard(page);
  await expectTicket(page, orderId);
  expect(await countRequests(chain, "DELETE")).toBe(0);
});

test("a guest who tries again isn't told meanwhile that the payment has failed", async ({
  page,
  chain,
}) => {
  await openPayment(page, chain);
  const popup = await openOutside(page, "Pay by card");
  await popup.getByRole("button", { name: /0002/ }).click();
  await popup.getByRole("button", { name: /^Pay €/ }).click();
  const message = page.getByText("Payment failed. Please try again.");
  // It would go by itself, but not from under the pointer.
  await message.hover();
  // Holds the second attempt open, so the old message has to vanish while no new result exists
  // yet.
  await chain.interfere("POST orders/{orderId}/payments/redirect", { delay: 30_000 });
  // The key leaves the pointer resting on the message. A click would move it away, and the message
  // could then go by itself, which would prove nothing.
  await button(page, "Kwik").press("Enter");
  await expect(message).toHaveCount(0);
});

test("a member pays although their points can't be loaded", async ({ page, chain }) => {
  await signIn(page);
  // A handler that neither answers nor aborts leaves the request pending for good, so the payment
  // must not wait for the points.
  await page.route("**/maximum-member-balance", () => {});
  const orderId = await openPayment(page, chain);
  await payByCard(page);
  await expect(page).toHaveURL(new RegExp(`/order/${orderId}/Order`));
});

test("a guest whose paid order wasn't completed can ask again", async ({ page, chain }) => {
  const orderId = await openPayment(page, chain);
  // Answered in the browser, so the chain never hears of these completions. The route has to be
  // lifted before "Retry", or the second attempt would get the same "Failed".
  await page.route("**/completion", (route) =>
    route.fulfill({ json: { orderId, status: "Failed" } }),
  );
  await payByCard(page);
  await expect(button(page, "Retry")).toBeVisible();
  await page.unrouteAll();
  await button(page, "Retry").click();
  await expectTicket(page, orderId);
});

test("a guest whose browser has lost the code that opens tickets finds theirs at Home", async ({
  page,
  chain,
}) => {
  // Set before the reload, because the app is already running and may have loaded this script;
  // only a fresh start is sure to ask for it again.
  await page.route("**/assets/followOrderEnd-*.js", (route) => route.abort());
  await page.reload();
  await expectHome(page);
  const orderId = await openPayment(page, chain);
  await payByCard(page);
  await expect(page).toHaveURL(/\/home$/);
  // The page may load anew meanwhile, for the code that is lost.
  await expect(async () => {
    expect(await readPhone(page, "completed-order-records")).toContain(orderId);
  }).toPass();
});

/**
 * Anchored at the end, so it matches the request for the ticket itself and no longer path below
 * it.
 */
const ticketUrl = /orders\/completed\/[\w-]{36}$/;

test("a ticket whose first requests fail is stored as soon as it shows", async ({
  page,
  chain,
}) => {
  const orderId = await openPayment(page, chain);
  // The first two requests are aborted and the third gets through, so no unroute is needed.
  await page.route(ticketUrl, (route) => route.abort(), { times: 2 });
  await payByCard(page);
  await expectTicket(page, orderId);
});

// With true the browser itself goes offline and online again, which the app can notice. With false
// only the ticket's requests fail while the phone believes it is connected, so the app has to find
// out by looking again.
for (const isNoticed of [true, false])
  test(`a guest who leaves a ticket without a network has it once there is one: noticed by the phone ${isNoticed}`, async ({
    page,
    chain,
    context,
  }) => {
    const orderId = await openPayment(page, chain);
    await page.route(ticketUrl, (route) => route.abort());
    await payByCard(page);
    await expect(button(page, "Back to home")).toBeVisible();
    if (isNoticed) await context.setOffline(true);
    await button(page, "Back to home").click();
    await expectHome(page);
    // The order has left the app's state although its ticket isn't stored yet, so the ticket can't
    // depend on the cart to be fetched later.
    await expect.poll(() => getCartId(page)).toBeUndefined();
    // readPhone gives an empty string for a missing entry. Without this check the last poll could
    // pass on a ticket stored earlier.
    expect(await readPhone(page, "completed-order-records")).toBe("");
    // Comes before the network returns; otherwise an attempt made at that moment would still be
    // aborted.
    await page.unrouteAll();
    if (isNoticed) await context.setOffline(false);
    // The app looks every 20 seconds.
    await expect
      .poll(() => readPhone(page, "completed-order-records"), { timeout: 40_000 })
      .toContain(orderId);
  });

test("a guest who leaves the provider's page can pay there after all", async ({ page, chain }) => {
  const orderId = await openPayment(page, chain);
  const left = await openOutside(page, "Kwik");
  await button(left, "Back to the cinema").click();
  await expect(button(page, "Try again")).toBeVisible();
  // Coming back unpaid isn't a failure, so only the way to try again may show.
  await expect(page.getByText("Payment failed. Please try again.")).toHaveCount(0);
  // Going to sign in and returning shows the payment page anew, which is when an old message could
  // appear a second time.
  await button(page, "Sign in").click();
  await goBack(page, "Sign in or sign up");
  // What has been said once isn't said again.
  await expect(button(page, "Kwik")).toBeVisible();
  await expect(page.getByText(/Payment failed|declined/)).toHaveCount(0);
  const popup = await openOutside(page, "Kwik");
  await button(popup, "Pay").click();
  await expectTicket(page, orderId);
});

test("a guest who closes the view can't pay again while their bank decides", async ({
  page,
  chain,
}) => {
  const orderId = await openPayment(page, chain);
  const popup = await openOutside(page, "Pay by card");
  await popup.getByRole("button", { name: /0003/ }).click();
  await popup.getByRole("button", { name: /^Pay €/ }).click();
  await expect(popup.getByText("Your bank asks")).toBeVisible();
  await popup.close();
  await expect(page.getByText("Processing payment")).toBeVisible();
  await expect(button(page, "Pay by card")).not.toBeVisible();
  await expect(page.locator("ion-modal:not(.overlay-hidden)")).toHaveCount(0);
  await pressBack(page);
  // The address is right already, so the next check would pass at once. The pause gives a wrong
  // step back time to happen.
  await page.waitForTimeout(500);
  await expect(page).toHaveURL(/\/payment$/);
  // The bank's answer comes only here, so everything above was checked while the payment was
  // undecided.
  await chain.settlePayment("Completed", orderId);
  await expectTicket(page, orderId);
});

/** What a guest does after their card was declined, while another payment is still open elsewhere, and is made now. */
const afterDecline: Record<string, (page: Page, payElsewhere: () => Promise<unknown>) => unknown> =
  {
    "who wants to pay again": async (page, payElsewhere) => {
      // The open payment is made before the tap, so the app meets an order that is already paid. A
      // plain click is used because no popup is awaited.
      await payElsewhere();
      await button(page, "Pay by card").click();
    },
    "who orders food instead": async (page, payElsewhere) => {
      await openPath(page, "/home");
      await tapToOpen(button(page, "Food & drink"), page.getByText("Choose a cinema"));
      // Only now: the app looks every 20 seconds, and its question about reminders would lie over the page.
      await payElsewhere();
      // Clears the session storage but not the local storage that readPhone reads, so the app must
      // recover the order as a new process would.
      await restart(page);
    },
  };

for (const [who, proceed] of Object.entries(afterDecline))
  test(`a payment left open still counts for a guest ${who}`, async ({ page, chain }) => {
    test.setTimeout(90_000);
    const orderId = await openPayment(page, chain);
    const left = await openOutside(page, "Kwik");
    await expect(button(left, "Pay")).toBeVisible();
    // Kept so that the same unfinished payment can be opened again in another tab after this one
    // is closed.
    const providerUrl = left.url();
    await left.close();
    await expect(button(page, "Pay by card")).toBeEnabled({ timeout: 30_000 });
    const popup = await openOutside(page, "Pay by card");
    await popup.getByRole("button", { name: /0002/ }).click();
    await popup.getByRole("button", { name: /^Pay €/ }).click();
    await expect(page.getByText("Payment failed. Please try again.")).toBeVisible({
      timeout: 15_000,
    });
    // Handed over as a function, so each kind of guest decides when the payment elsewhere happens.
    await proceed(page, async () => {
      const provider = await page.context().newPage();
      await provider.goto(providerUrl);
      await button(provider, "Pay").click();
    });
    // Only the storage is checked, not the address, as the guest who ordered food need not end up
    // on the ticket's page.
    await expect.poll(() => readPhone(page, "completed-order-records")).toContain(orderId);
    expect(await countRequests(chain, "DELETE", orderId)).toBe(0);
  });

test("an order doesn't end while it is being paid", async ({ page, chain }) => {
  const orderId = await openPayment(page, chain);
  await chain.moveClock({ minutes: 5 });
  const popup = await openOutside(page, "Pay by card");
  // The web shop has given the order more time, which the app doesn't know.
  await chain.moveClock({ minutes: 6 });
  // The clock has now moved 5 + 6 = 11 minutes, past the ten that an order shows at most. A dialog
  // needs time to appear, and its absence would otherwise be confirmed at once.
  await page.waitForTimeout(2500);
  await expect(page.getByRole("dialog", { name: /Session expired|Still here/ })).not.toBeVisible();
  await popup.getByRole("button", { name: /^Pay €/ }).click();
  await expectTicket(page, orderId);
  expect(await countRequests(chain, "DELETE")).toBe(0);
});

test("a guest whose gift card covers all completes the order without a payment", async ({
  page,
  chain,
}) => {
  const orderId = await openPayment(page, chain);
  await runInApp(
    page,
    async (wexel, id) => {
      const { orders } = wexel.ulkapiClient.instance.v1;
      await orders.payments.giftCard.add(id, { cardNumber: "60000500", pin: "5050" });
      // The gift card was added behind the page's back, so the fetched order is put into the store
      // for the page to see that nothing is left to pay.
      wexel.stores.order.data.order = (await orders.getById(id)).order;
    },
    orderId,
  );
  await chain.interfere("POST orders/{orderId}/completion", { status: 400 });
  await button(page, "Complete order").click();
  await button(page, "Try again").click();
  await button(page, "Complete order").click();
  await expectTicket(page, orderId);
});

for (const method of ["Pay by card", "Kwik"])
  test(`a guest sees another sum before paying it with "${method}"`, async ({ page, chain }) => {
    const orderId = await openPayment(page, chain);
    const water = { id: "1", itemId: "water", type: "Normal", modifierGroups: [] };
    // Changes the order at the chain only, so the app still shows the old sum when the guest taps.
    await chain.send(`PUT orders/${orderId}/items`, { items: [water], itemDeliveries: [] });
    // A plain click, since this tap should bring up the new sum and no popup; openOutside would
    // wait for one.
    await button(page, method).click();
    await expect(page.locator(".wx-notification").getByText("€")).toBeVisible();
    await expect(page.getByText("Payment failed")).not.toBeVisible();
    // Changes the sum a second time, so having been told once isn't enough. Only the third tap,
    // made with the current sum on the page, may open the payment.
    await chain.send(`PUT orders/${orderId}/tip`, { amount: 3 });
    await button(page, method).click();
    await expect(page.getByText("Remaining €19.65")).toBeVisible();
    const popup = await openOutside(page, method);
    await popup.getByRole("button", { name: /^Pay/ }).click();
    await expectTicket(page, orderId);
  });

test("nobody pays without having accepted the terms", async ({ page, chain }) => {
  // Uses openStep directly, because openPayment would accept the terms.
  await openStep(page, chain, "payment");
  for (const name of ["Pay by card", "Kwik"]) {
    await button(page, name).click();
    await expect(page.getByRole("alert")).toContainText("accept the terms");
    // A click may miss it, as the message is still rising.
    await page.getByRole("alert").getByRole("button").press("Enter");
    // The message must be gone before the next round, or that round could pass on the old one.
    await expect(page.getByRole("alert")).toHaveCount(0);
  }
  // The app's page is the only one in the context, so neither tap opened a payment.
  expect(page.context().pages()).toEqual([page]);
});

test("a payment without an order leads home", async ({ page }) => {
  await openPath(page, "/food-and-drink/payment");
  await expectHome(page);
});

test("a guest can pay after a provider's page could not be opened", async ({ page, chain }) => {
  const orderId = await openPayment(page, chain);
  await chain.interfere("POST orders/{orderId}/payments/redirect", { status: 400 });
  await button(page, "Kwik").click();
  // The click waits for the button, so it also shows that the refused request led to a way to try
  // again.
  await button(page, "Try again").click();
  const popup = await openOutside(page, "Kwik");
  await button(popup, "Pay").click();
  await expectTicket(page, orderId);
});
