/*
 * Runs the payment form in a browser against a demo cinema chain that stands in for the server.
 * Each test opens the form through openForm with a fresh order of one ticket, then acts on it by
 * clicks, by calls to the domain functions or by orders to the chain. The form reads the same
 * domain stores as the tests, so a changed store shows up in the page without drawing it again.
 * Outcomes are read from the page, the event spies, the notifications and the requests that the
 * chain has recorded.
 */
import { findShowtime } from "demo-chain/server";
import { configurationSettings } from "ulk-domain/configuration";
import { getNotifications } from "ulk-domain/notifications";
import {
  createStandardOrder,
  getOrder,
  getOrderId,
  reloadOrder,
  setWebPaymentStatuses,
  storeOrderAnswer,
} from "ulk-domain/order/lifecycle";
import {
  addGiftCardPayment,
  createRedirectPayment,
  loadCurrentRedirectPayment,
} from "ulk-domain/order/payments";
import type { OrderRelatedData } from "ulk-domain/sales-api/contract";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { cleanup } from "vitest-browser-react";
import { exampleMoney } from "../../order/exampleOrder.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelOrderPaymentFormComponent } from "./OrderPaymentForm.tsx";
import { setRedirectPaymentToken } from "./redirectPaymentToken.ts";

const chain = await startCinema();

// The chain and the domain stores outlive a test, so both have to start anew, or an order and its
// payments would leak into the next one. The terms mode is set here again because the last test
// switches it to Explicit.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  configurationSettings.setConfig({ order: { termsAndConditionsMode: "Passive" } });
});

/** Draws the payment of one ticket for 13.75, after what is to happen before. */
const openForm = async (prepare?: (orderId: string) => Promise<unknown>) => {
  const { showtime, freeSeats } = await findShowtime(chain);
  const { id } = await createStandardOrder({ siteId: showtime.siteId });
  const seats = freeSeats.slice(0, 1);
  await chain.send(`PUT orders/${id}/showtimes/${showtime.id}`, {
    seats,
    tickets: [{ ticketTypeId: "adult" }],
  });
  // The seats went straight to the chain, past the domain stores, so the order has to be fetched
  // again before the form can know its total.
  await reloadOrder();
  // Runs once the order has its ticket but before the form is drawn, so that the form meets the
  // prepared state on its first render, like a page that has just been opened.
  await prepare?.(id);
  const events = { onPaymentSuccessful: vi.fn(), onPaymentFailed: vi.fn() };
  await draw(<WexelOrderPaymentFormComponent events={{ ...events }} />);
  return events;
};

/**
 * Counts what the chain has received rather than what the page shows, so a superfluous payment
 * that the guest would never notice is found too.
 */
const countEmbeddedPayments = async (orderId = "") =>
  (await chain.requests()).filter(
    ({ method, path }) => method === "POST" && path.endsWith(`${orderId}/payments/embedded`),
  ).length;

const payNow = page.getByRole("button", { name: "Pay now" });

test("a gift card pays a part, until it is removed", async () => {
  await openForm();
  await expect.element(page.getByText("Total")).toBeVisible();
  // This card pays 10 of the 13.75, which leaves the 3.75 expected below.
  await addGiftCardPayment({ cardNumber: "60000010", pin: "1010" });
  await expect.element(page.getByText("Gift card: ")).toBeVisible();
  await expect.element(page.getByText("Remaining")).toBeVisible();
  // The text is matched in part, and "13.75" contains "3.75" as well, so the last match is taken
  // to reach the remaining amount and not the total.
  await expect.element(page.getByText("3.75", { exact: false }).last()).toBeVisible();
  // As after other seats, beside food
  const payments = getOrder()!.payments.map((payment) => ({ ...payment, value: 4 }));
  // The card's payment falls from 10 to 4 while the order still costs 13.75. It is thus reduced
  // with something left to pay, the two conditions under which the form asks for the card again.
  storeOrderAnswer({ order: { ...getOrder()!, payments }, relatedData: {} as OrderRelatedData });
  await expect.element(page.getByText("Please enter gift card ...0010 again")).toBeVisible();
  await page.getByRole("button", { name: "Remove gift card" }).click();
  await expect.element(page.getByText("Total")).toBeVisible();
  await expect.element(page.getByText("13.75", { exact: false })).toBeVisible();
});

test("an order that has become cheaper than its payments goes on once one is removed", async () => {
  await openForm();
  await addGiftCardPayment({ cardNumber: "60000010", pin: "1010" });
  // On a server that leaves the card's payment as it was
  const order = { ...getOrder()!, totalPrice: exampleMoney(3.75) };
  // The card has paid 10 for an order that now costs 3.75, hence the 6.25 too much.
  storeOrderAnswer({ order, relatedData: {} as OrderRelatedData });
  await expect.element(page.getByText("Paid too much")).toBeVisible();
  await expect.element(page.getByText("6.25", { exact: false })).toBeVisible();
  await expect.element(page.getByText("Remove a payment to continue")).toBeVisible();
  // This looks at the page once, without waiting. It proves something only because the overpaid
  // message, drawn in the same render, has been awaited before.
  expect(page.getByRole("button", { name: "Complete order" }).elements()).toEqual([]);
  await page.getByRole("button", { name: "Remove gift card" }).click();
  await expect.element(payNow).toBeVisible();
});

test("a form that stands idle creates one payment, with which the guest can pay", async () => {
  const { onPaymentSuccessful } = await openForm();
  await expect.element(payNow).toBeVisible();
  // The wait takes ten real seconds, so the time limit of the test must be longer. A form that
  // created payments again on a later render or effect would raise the count above 1.
  await new Promise((resolve) => setTimeout(resolve, 10_000));
  // Read before paying, because completing the order clears it from the store.
  const orderId = getOrderId();
  expect(await countEmbeddedPayments(orderId)).toBe(1);

  await payNow.click();
  await expect
    .poll(() => onPaymentSuccessful.mock.calls)
    .toEqual([[{ orderId, status: "Completed" }]]);
});

test("a declined card can be followed by another", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  const { onPaymentFailed, onPaymentSuccessful } = await openForm();
  // The chain declines the card whose button has 0002 in its name.
  await page.getByRole("button", { name: /0002/ }).click();
  await payNow.click();
  await expect.element(page.getByText("Sorry, your payment was declined.")).toBeVisible();
  expect(onPaymentFailed).toHaveBeenCalledOnce();
  // Trying again mounts a new connector. No card is picked this time, and the payment goes
  // through.
  await page.getByRole("button", { name: "Try again" }).click();
  await payNow.click();
  await expect.poll(() => onPaymentSuccessful.mock.calls.length).toBe(1);
});

test("a guest reads only once that a provider has declined their payment", async () => {
  // Rebuilds the state of a guest who comes back from the provider's page: a redirect payment
  // exists, the chain has declined it, the store has loaded it, and the token of the return is
  // set.
  await openForm(async (orderId) => {
    await createRedirectPayment({ webPaymentMethodId: 3, redirectReturnUrl: location.href });
    await chain.settlePayment("Declined", orderId);
    await loadCurrentRedirectPayment(true);
    setRedirectPaymentToken("declined");
  });
  const declined = page.getByText("Sorry, your payment was declined.");
  await expect.element(declined).toBeVisible();
  // As after a look at their order.
  await cleanup();
  await draw(<WexelOrderPaymentFormComponent />);
  await expect.element(payNow).toBeVisible();
  // Checked after the pay button has appeared, when loading is over and a message would have taken
  // the place of the methods.
  expect(declined.elements()).toEqual([]);
});

test("a guest can retry when the server had no way to pay for them", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  const body = { webPaymentMethods: [] };
  // The request itself succeeds with status 200. It is the empty list that the form treats as a
  // failure to load, which brings up the retry button.
  await chain.interfere("GET web-payment-methods", { status: 200, body });
  await openForm();
  await page.getByRole("button", { name: "Retry" }).click();
  await expect.element(payNow).toBeVisible();
});

test("a payment that has succeeded before a reload completes the order", async () => {
  let orderId = "";
  // The payment is made and settled on the chain before the form is drawn, while the client knows
  // it only as pending. The form has to find out by itself that it has succeeded, for nobody
  // clicks on anything here.
  const { onPaymentSuccessful } = await openForm(async (id) => {
    orderId = id;
    const path = `orders/${orderId}/payments/embedded`;
    await chain.send(`POST ${path}`, { webPaymentMethodId: 1 });
    await chain.settlePayment("Completed", orderId);
    setWebPaymentStatuses({ Embedded: "Pending" });
  });
  await expect.poll(() => onPaymentSuccessful.mock.calls.length).toBe(1);
  // The one request is that of the preparation, so the form has taken up the existing payment
  // instead of creating a second.
  expect(await countEmbeddedPayments(orderId)).toBe(1);
});

test("nobody pays without having accepted the terms", async () => {
  await openForm();
  await expect.element(payNow).toBeVisible();
  // Switched after the form has been drawn, which shows that the terms are checked at the click
  // and not when the form is rendered.
  configurationSettings.setConfig({ order: { termsAndConditionsMode: "Explicit" } });
  await payNow.click();
  expect(getNotifications()).toMatchObject([
    { messages: ["Please agree to the terms and conditions to continue."] },
  ]);
});
