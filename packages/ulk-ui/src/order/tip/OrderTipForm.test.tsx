/*
 * Plays a guest's visit to the tip form in a real browser page, against a started test cinema with
 * a water order of $11.60. The steps build on each other: suggestion, typed percentages, an
 * invalid one, an empty and a typed amount, then a failing and a successful save. After the input
 * steps it compares both fields and the total, and it checks the stored tip after the rejected and
 * the last submit.
 */
import { configurationSettings } from "ulk-domain/configuration";
import { getNotifications } from "ulk-domain/notifications";
import { getOrderTip } from "ulk-domain/order/deliveries";
import {
  addInProgressItemsToOrder,
  addInProgressItemWithLowestPrice,
  loadSiteItemAvailability,
  loadSiteItemProfile,
  saveOrderItems,
  setInProgressItemQuantity,
} from "ulk-domain/order/items";
import { createStandardOrder } from "ulk-domain/order/lifecycle";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelOrderTipFormComponent } from "./OrderTipForm.tsx";
import { OrderTipFormFieldName, WexelOrderTipFormFieldComponent } from "./OrderTipFormField.tsx";

/** Four bottles of water for 2.90 each, with the cinema's suggested tip of 10 percent. */
const orderWater = async () => {
  const place = { siteId: "hafenspeicher" };
  const { pages } = await loadSiteItemProfile(place);
  await loadSiteItemAvailability(place);
  await createStandardOrder(place);
  const water = pages.flatMap(({ buttons }) => buttons).find(({ itemId }) => itemId === "water")!;
  addInProgressItemWithLowestPrice(water);
  // 4 × 2.90 = 11.60, the base for the sums below.
  setInProgressItemQuantity(water, 4);
  addInProgressItemsToOrder();
  await saveOrderItems();
};

test("a suggestion, a percentage and an amount agree with the total, and only whole percentages are saved", async () => {
  vi.spyOn(console, "info").mockReturnValue();
  const chain = await startCinema();
  // Set before the order is made and the form is drawn.
  configurationSettings.setConfig({ order: { tip: { isEnabled: true } } });
  await orderWater();

  const onAfterSuccessfulSubmit = vi.fn();
  await draw(
    <WexelOrderTipFormComponent events={{ onAfterSuccessfulSubmit }}>
      {Object.values(OrderTipFormFieldName).map((name) => (
        <WexelOrderTipFormFieldComponent key={name} name={name} />
      ))}
    </WexelOrderTipFormComponent>,
  );
  const option = (name: string) => page.getByRole("radio", { name });
  const percentage = page.getByRole("textbox", { name: "Percentage" });
  const amount = page.getByRole("textbox", { name: "Tip amount" });
  // The total is matched as a part of the text, since its line also holds a label.
  const expectTip = async (typed: string, tip: string, sum: string) => {
    await expect.element(percentage).toHaveValue(typed);
    await expect.element(amount).toHaveValue(tip);
    expect(document.querySelector(".wx-order-tip-form__total")?.textContent).toContain(sum);
  };
  const done = page.getByRole("button", { name: "Done" });

  await expect.element(option("10%")).toBeChecked();
  // 10 percent of 11.60 is 1.16, and 11.60 + 1.16 = 12.76.
  await expectTip("10", "1.16", "$12.76");
  await option("No tip").click();
  await expectTip("0", "0.00", "$11.60");
  await percentage.fill("15");
  await expect.element(option("15%")).toBeChecked();
  // Not a whole number, so the amount stays at the 1.74 that 15 percent gave, and the total at
  // 11.60 + 1.74 = 13.34.
  await percentage.fill("12.5");
  await expectTip("12.5", "1.74", "$13.34");
  await done.click();
  await expect.element(page.getByText("The percentage you entered is invalid.")).toBeVisible();
  // The rejected submit left the stored tip at 10 percent; neither 15 nor 12.5 reached it.
  expect(getOrderTip()).toEqual({ type: "Percentage", percentage: 10 });

  await amount.fill("");
  await done.click();
  await expect.element(page.getByText("Please enter the amount or the percentage.")).toBeVisible();
  await amount.fill("3");
  // Typing an amount empties the percentage: 11.60 + 3 = 14.60.
  await expectTip("", "3", "$14.60");

  vi.spyOn(console, "error").mockReturnValue();
  // The first click has to use up all three failures, as the second one is expected to succeed.
  await chain.interfere("PUT orders/{orderId}/tip", { status: 500, times: 3 });
  await done.click();
  await expect.poll(getNotifications).toMatchObject([{ title: "Failed to update tip." }]);
  expect(onAfterSuccessfulSubmit).not.toHaveBeenCalled();
  await done.click();
  await expect.poll(() => onAfterSuccessfulSubmit.mock.calls).toHaveLength(1);
  // Saved as an amount, because the percentage was empty on submit.
  expect(getOrderTip()).toEqual({ type: "Amount", amount: 3 });
});
