/*
 * Runs tip saving against a demo server and checks both the requests sent and the state left
 * behind. The tests save the food with saveOrderItems and expect the tip to go along with it. Each
 * one starts with tips enabled, sundries excluded and a new, empty order.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it } from "vitest";
import type { Configuration } from "../../configuration/Configuration.ts";
import { startBookings } from "../booking.fixture.ts";
import { beginFoodOrder, chooseFood, pickUpFood } from "../food.fixture.ts";
import { saveOrderItems } from "../items/saveOrderItems.ts";
import { abandonOrder } from "../lifecycle/abandonOrder.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { saveOrderTip } from "./saveOrderTip.ts";
import { getOrderTipAmount, setOrderTipAmount, setOrderTipPercentage } from "./tipAmounts.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { startAfresh } = startBookings(chain);

const tips = { isEnabled: true, includeSundryItems: false };
const saving = "PUT orders/{orderId}/tip";
/**
 * The bodies of the tip requests alone, so that a test can also prove that none was sent.
 */
const sentTips = async () =>
  (await chain.requests()).filter(({ operation }) => operation === saving).map(({ body }) => body);

beforeEach(async () => {
  setOrderSettings({ tip: tips });
  await startAfresh();
  await beginFoodOrder();
});

it("saves the cinema's suggested tip with the food, and only once", async () => {
  chooseFood("tub-for-a-row");
  chooseFood("3d-glasses");
  pickUpFood();
  await saveOrderItems();
  await saveOrderItems();
  // The tip is 10 percent of 20; the glasses add nothing. The second save finds the amount in sync
  // and sends no request.
  expect(await sentTips()).toEqual([{ amount: 2 }]);
  // The guest chose nothing: saving the suggestion has put it into the selections, still as a
  // percentage.
  expect(getOrderSelections().tip).toEqual({ type: "Percentage", percentage: 10 });

  // With tips disabled the amount is undefined, which saveOrderTip treats as a removal.
  setOrderSettings({ tip: { ...tips, isEnabled: false } });
  await saveOrderTip();
  expect(getOrder()?.tip).toBeFalsy();
});

it("retries a tip that could not be saved with the next save", async () => {
  chooseFood("tub-for-a-row");
  pickUpFood();
  setOrderTipAmount(3);
  // The failures are limited in number so that the save after the rejected one can get through.
  await chain.interfere(saving, { status: 500, times: 3 });
  await expect(saveOrderItems()).rejects.toMatchObject({ statusCode: 500 });
  await saveOrderItems();
  expect(getOrder()?.tip?.amount.valueIncludingTax).toBe(3);
});

it("sends no tip of 0, none for sundries, and none after the guest has declined one", async () => {
  chooseFood("3d-glasses");
  await saveOrderItems();
  chooseFood("water");
  setOrderTipPercentage(0);
  await saveOrderItems();
  abandonOrder();
  await beginFoodOrder();
  // No tip is chosen for this order. The 0 from the abandoned one is remembered and turns the
  // suggestion into 0 percent.
  chooseFood("water");
  await saveOrderItems();
  expect(await sentTips()).toEqual([]);
});

it.each<[Configuration["order"]["taxMode"], number]>([
  ["Inclusive", 2],
  ["Exclusive", 1.68],
])("calculates the tip from the price with tax %s", (taxMode, amount) => {
  setOrderSettings({ taxMode, tip: tips });
  chooseFood("tub-for-a-row");
  expect(getOrderTipAmount()).toEqual({
    valueIncludingTax: amount,
    valueExcludingTax: amount,
    tax: 0,
  });
});
