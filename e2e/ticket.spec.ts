import type { Page } from "@playwright/test";
import type { CompletedOrderRecord } from "../packages/ulk-domain/src/sales-api/contract/completed-orders.ts";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import { button, expectHome, openStep, readPhone, restart, restartOffline } from "./phone.ts";

test.beforeEach(async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
});

/** Pays for a seat of tomorrow in the app, and answers whether the guest wants reminders. */
const buy = async (page: Page, chain: DemoChain, wantsReminders: "Yes" | "No" = "No") => {
  const orderId = await openStep(page, chain, "payment");
  await page.getByRole("checkbox", { name: "Yes, I agree to the Terms" }).click({ force: true });
  const [popup] = await Promise.all([
    page.waitForEvent("popup"),
    button(page, "Pay by card").click(),
  ]);
  await popup.getByRole("button", { name: /^Pay €/ }).click();
  await button(page, wantsReminders).click();
  await expect.poll(() => readPhone(page, "completed-order-records")).toContain(orderId);
  const { body } = await chain.send<CompletedOrderRecord>(`GET orders/completed/${orderId}`);
  const [showtime] = body.relatedData.showtimes;
  return {
    orderId,
    bookingId: body.order.booking.id,
    startsAt: Date.parse(showtime!.schedule.startsAt),
  };
};

const moveClockTo = async (chain: DemoChain, time: number) => {
  const { now } = await chain.clock();
  await chain.moveClock({ minutes: (time - Date.parse(now)) / 60_000 });
};

test("a ticket opens hours later without a network", async ({ page, chain }) => {
  const { bookingId } = await buy(page, chain);
  await expect(page.getByRole("img", { name: bookingId })).toBeVisible();
  await button(page, "Back to home").click();
  await expect(page.getByRole("tab", { name: "My orders" })).toBeVisible();

  await chain.moveClock({ hours: 2 });
  await restartOffline(page);
  await button(page, "View offline orders").click();
  await page.getByRole("link", { name: /Hafenspeicher/ }).click();
  await expect(page.getByText("NETWORK OFFLINE")).toBeVisible();
  await expect(page.getByRole("img", { name: bookingId })).toBeVisible();
});

test("a ticket opens by itself shortly before the film, but only once", async ({ page, chain }) => {
  const { orderId, startsAt } = await buy(page, chain);
  await button(page, "Back to home").click();
  await expectHome(page);
  await moveClockTo(chain, startsAt - 10 * 60_000);
  await restart(page);
  await expect(page).toHaveURL(new RegExp(`/order/${orderId}/Browsing`));
  await button(page, "Done").click();
  await expectHome(page);
  await restart(page);
  await expect(page.getByRole("tab", { name: "My orders" })).toBeVisible();
  await page.waitForTimeout(1000);
  await expectHome(page);
});

test("a guest is reminded of the film", async ({ page, chain, context }) => {
  await context.grantPermissions(["notifications"]);
  const { orderId, startsAt } = await buy(page, chain, "Yes");
  const getReminders = () =>
    page.evaluate(async () => {
      const { LocalNotifications } = (window as any).Capacitor.Plugins;
      const { notifications } = await LocalNotifications.getPending();
      return notifications.map(({ extra, schedule }: any) => [
        extra.orderId,
        new Date(schedule.at).getTime(),
      ]);
    });
  await expect.poll(getReminders).toEqual([[orderId, startsAt - 15 * 60_000]]);
});
