import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import { button, expectHome, openStep } from "./phone.ts";

test.beforeEach(async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
});

/** Buys a seat in the app. Returns the order's id. */
const buy = async (page: Page, chain: DemoChain) => {
  const orderId = await openStep(page, chain, "payment");
  await page.getByRole("checkbox", { name: "Yes, I agree to the Terms" }).click({ force: true });
  const [popup] = await Promise.all([
    page.waitForEvent("popup"),
    button(page, "Pay by card").click(),
  ]);
  await popup.getByRole("button", { name: /^Pay €/ }).click();
  await expect(page).toHaveURL(new RegExp(`/order/${orderId}/Order`));
  return orderId;
};

test("a ticket that was just paid is shown with its barcode", async ({ page, chain }) => {
  const orderId = await buy(page, chain);
  const { body } = await chain.send(`GET orders/completed/${orderId}`);
  const { order } = body as { order: { booking: { id: string } } };
  await expect(page.getByRole("img", { name: order.booking.id })).toBeVisible();
  await button(page, "Back to home").click();
  await expectHome(page);
});
