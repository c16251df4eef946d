import { getNotifications } from "ulk-domain/notifications";
import {
  clearOrderState,
  createStandardOrder,
  hasOrder,
  storeOrderAnswer,
} from "ulk-domain/order/lifecycle";
import { now } from "ulk-domain/records";
import type { OrderRelatedData } from "ulk-domain/sales-api/contract";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelOrderExpiryCountdownComponent } from "./OrderExpiryCountdown.tsx";

const chain = await startCinema();
beforeEach(clearOrderState);

const soon = { timeout: 4000 };
const onOrderExpired = vi.fn();
const onLeave = vi.fn();

/** Starts an order that is about to end, and returns whether the server has cancelled it. */
const startOrder = async (secondsLeft: number) => {
  const order = await createStandardOrder({ siteId: "hafenspeicher" });
  const expiresAt = new Date(now() + secondsLeft * 1000).toISOString();
  storeOrderAnswer({ order: { ...order, expiresAt }, relatedData: {} as OrderRelatedData });
  return async () =>
    (await chain.requests()).some(
      ({ method, path }) => method === "DELETE" && path.endsWith(order.id),
    );
};

const countdownOn = (isPageVisible: boolean) => (
  <PageVisibilityContext value={isPageVisible}>
    <WexelOrderExpiryCountdownComponent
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

test("more time is offered below two minutes, and given", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  await startOrder(121.5);
  await draw(countdownOn(true));
  await expect.element(bar).toHaveTextContent("2:01");
  await expect.element(bar, soon).toHaveTextContent("2:00");
  await expect.element(warning).not.toBeInTheDocument();
  await expect.element(warning, soon).toHaveTextContent("(1:59)");

  await chain.interfere("POST orders/{orderId}/expiry/reset", { status: 500, times: 1 });
  const extend = page.getByRole("button", { name: "Extend my order time" });
  await extend.click();
  await expect
    .poll(getNotifications)
    .toMatchObject([{ id: "order-expiring-soon-modal-error-reset-expiry" }]);
  await extend.click();
  await expect.element(warning).not.toBeInTheDocument();
  await expect.element(bar, soon).toHaveTextContent(/10:00|9:5/);
});

test("an order can be cancelled when it is about to end", async () => {
  const isCancelled = await startOrder(60);
  await draw(countdownOn(true));
  await page.getByRole("button", { name: "Cancel order" }).click();
  expect(hasOrder()).toBe(false);
  expect(onLeave).toHaveBeenCalledOnce();
  await expect.poll(isCancelled).toBe(true);
});

test("only the visible page ends an order, which can be read until the page is left", async () => {
  const isCancelled = await startOrder(2);
  const { redraw, unmount } = await draw(countdownOn(false));
  await new Promise((resolve) => setTimeout(resolve, 2500));
  expect(onOrderExpired).not.toHaveBeenCalled();
  await redraw(countdownOn(true));
  const notice = page.getByRole("dialog", { name: "Session Expired" });
  await expect.element(notice, soon).toBeVisible();
  await expect
    .element(page.getByRole("button", { name: "Return to home" }))
    .not.toBeInTheDocument();
  await expect.element(warning).not.toBeInTheDocument();
  expect(onOrderExpired).toHaveBeenCalledExactlyOnceWith([]);
  await expect.poll(isCancelled).toBe(true);
  expect(hasOrder()).toBe(true);
  await unmount();
  expect(hasOrder()).toBe(false);
});
