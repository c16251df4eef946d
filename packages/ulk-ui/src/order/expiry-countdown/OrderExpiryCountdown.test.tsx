/*
 * Runs the countdown in a browser against a simulated cinema server, from the offer of more time
 * to the end of an order. Orders are created on that server, but their expiry is shortened only in
 * the local state, so the server still believes that there is time. Some tests therefore make its
 * answers fail. Requests are counted to see whether an order was cancelled there, and the order
 * state is cleared before each test.
 */
import { getNotifications } from "ulk-domain/notifications";
import {
  clearOrderState,
  createStandardOrder,
  hasOrder,
  setWebPaymentStatuses,
  storeOrderAnswer,
} from "ulk-domain/order/lifecycle";
import { now } from "ulk-domain/records";
import type { OrderRelatedData } from "ulk-domain/sales-api/contract";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { isExpiringSoon } from "./isExpiringSoon.ts";
import { WexelOrderExpiryCountdownComponent } from "./OrderExpiryCountdown.tsx";

const chain = await startCinema();
beforeEach(clearOrderState);

const onOrderExpired = vi.fn();
const onLeave = vi.fn();

/** Starts an order that is about to end, and returns how often the server was told to cancel it. */
const startOrder = async (secondsLeft: number) => {
  const order = await createStandardOrder({ siteId: "hafenspeicher" });
  // Only the local copy gets this expiry. The empty related data means that no showtimes are known
  // for the order.
  const expiresAt = new Date(now() + secondsLeft * 1000).toISOString();
  storeOrderAnswer({ order: { ...order, expiresAt }, relatedData: {} as OrderRelatedData });
  // Reads the requests anew on each call, so a test can poll it until the cancellation has
  // arrived.
  return async () =>
    (await chain.requests()).filter(
      ({ method, path }) => method === "DELETE" && path.endsWith(order.id),
    ).length;
};

/**
 * There is no handler for the cancel button of the expired modal. Both the restart button and the
 * cancelling of an order call onLeave.
 */
const countdownOn = (isPageVisible: boolean, config = {}) => (
  <PageVisibilityContext value={isPageVisible}>
    <WexelOrderExpiryCountdownComponent
      config={config}
      events={{
        onOrderExpired,
        onExpiredModalAcceptButtonClicked: onLeave,
        onExpiringSoonModalCancelButtonClicked: onLeave,
      }}
    />
  </PageVisibilityContext>
);

const warning = page.getByRole("dialog", { name: "Still here?" });
const bar = page.getByText("Time remaining");

// With a threshold of 120 seconds, exactly two minutes isn't soon yet and 1:59 is. Hours count
// too, and an order with no time left is over, so it gets no offer.
test.each([
  { left: { minutes: 2, seconds: 0 }, isSoon: false },
  { left: { minutes: 1, seconds: 59 }, isSoon: true },
  { left: { hours: 1, minutes: 1, seconds: 59 }, isSoon: false },
  { left: { seconds: 0 }, isSoon: false },
])("more time is offered with $left left: $isSoon", ({ left, isSoon }) => {
  const none = { days: 0, hours: 0, minutes: 0, seconds: 0 };
  expect(isExpiringSoon({ ...none, ...left }, 120)).toBe(isSoon);
});

test("a guest who is still there gets more time", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  await startOrder(100);
  await draw(countdownOn(true));
  await expect.element(warning).toHaveTextContent("(1:");

  // Fails just once, so the first click shows the error and the second one, in the modal that is
  // still open, succeeds.
  await chain.interfere("POST orders/{orderId}/expiry/reset", { status: 400, times: 1 });
  const extend = page.getByRole("button", { name: "Extend my order time" });
  await extend.click();
  await expect
    .poll(getNotifications)
    .toMatchObject([{ id: "order-expiring-soon-modal-error-reset-expiry" }]);
  await extend.click();
  await expect.element(warning).not.toBeInTheDocument();
  // The server grants ten minutes. The pattern also accepts 9:50 to 9:59, as a few seconds may
  // pass before the text is read.
  await expect.element(bar).toHaveTextContent(/10:00|9:5/);
});

test("an order can be cancelled when it is about to end", async () => {
  const countCancellations = await startOrder(60);
  await draw(countdownOn(true));
  await page.getByRole("button", { name: "Cancel order" }).click();
  // The order is gone locally right after the click, while the request to the server is waited for
  // below.
  expect(hasOrder()).toBe(false);
  expect(onLeave).toHaveBeenCalledOnce();
  await expect.poll(countCancellations).toBe(1);
});

test("only the visible page ends an order, which can be read until the page is left", async () => {
  const countCancellations = await startOrder(2);
  // Its answer would be that there is more time.
  await chain.interfere("GET orders/{orderId}", { status: 500, times: 3 });
  const { redraw, unmount } = await draw(countdownOn(false));
  // Long enough for the two seconds to run out while the page is hidden, which must not end the
  // order.
  await new Promise((resolve) => setTimeout(resolve, 2500));
  expect(onOrderExpired).not.toHaveBeenCalled();
  await redraw(countdownOn(true));
  const notice = page.getByRole("dialog", { name: "Session Expired" });
  await expect.element(notice).toBeVisible();
  // The button is absent because countdownOn passes no handler for it.
  await expect
    .element(page.getByRole("button", { name: "Return to home" }))
    .not.toBeInTheDocument();
  await expect.element(warning).not.toBeInTheDocument();
  expect(onOrderExpired).toHaveBeenCalledExactlyOnceWith([]);
  await expect.poll(countCancellations).toBe(1);
  // The order is cancelled on the server by now but is kept locally until the component is
  // unmounted. Unmounting must not send a second cancellation.
  expect(hasOrder()).toBe(true);
  await unmount();
  expect(hasOrder()).toBe(false);
  expect(await countCancellations()).toBe(1);
});

test("a guest whose time ends while they pay isn't disturbed, and keeps the order", async () => {
  const countCancellations = await startOrder(2);
  // A pending payment is what sets this test apart: with two seconds left the warning would be
  // due, and after them the order would be ended.
  setWebPaymentStatuses({ Embedded: "Pending" });
  await chain.interfere("GET orders/{orderId}", { status: 500, times: 9 });
  const { unmount } = await draw(countdownOn(true));
  await expect.element(bar).toBeVisible();
  expect(warning.elements()).toEqual([]);
  await new Promise((resolve) => setTimeout(resolve, 2500));
  await unmount();
  expect(hasOrder()).toBe(true);
  expect(await countCancellations()).toBe(0);
});

test("a chain that asks as early as an order can last asks again only when half of it is over", async () => {
  await startOrder(590);
  await draw(countdownOn(true, { orderExpiryExtensionTime: 600 }));
  await page.getByRole("button", { name: "Extend my order time" }).click();
  await expect.element(warning).not.toBeInTheDocument();
  // Gives the timer of the modal, which ticks once a second, the chance to open it again.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  await expect.element(warning).not.toBeInTheDocument();
  const left = { days: 0, hours: 0, seconds: 0 };
  // After the extension to ten minutes the limit is half of that and no longer the 600 seconds
  // passed in: 5:00 isn't soon, 4:00 is.
  expect([5, 4].map((minutes) => isExpiringSoon({ ...left, minutes }, 600))).toEqual([false, true]);
});
