/*
 * Runs the member balance form in a browser against a demo cinema server, from the guest's sign-in
 * prompt to payments, failures and members who can't pay. Each test starts with a fresh server and
 * fresh stores, and `openForm` then creates an order and draws the form. Members sign in before or
 * after that, depending on the case. Results are read both from the page and from the payments in
 * the order store.
 */
import { findShowtime, mira } from "demo-chain/server";
import { configurationSettings } from "ulk-domain/configuration";
import { signInMember } from "ulk-domain/member/session";
import { getNotifications } from "ulk-domain/notifications";
import { getOrderPayments } from "ulk-domain/order/contents";
import { createStandardOrder, reloadOrder } from "ulk-domain/order/lifecycle";
import { addGiftCardPayment } from "ulk-domain/order/payments";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelMemberBalancePaymentFormComponent } from "./MemberBalancePaymentForm.tsx";

/**
 * One server serves all tests of the file and is set back before each of them.
 */
const chain = await startCinema();

/** Draws the form for an order of 13.75. */
const openForm = async () => {
  const { showtime, freeSeats } = await findShowtime(chain);
  const { id } = await createStandardOrder({ siteId: showtime.siteId });
  // This goes straight to the server, past the order store, so the order has to be reloaded before
  // the form can see the ticket.
  await chain.send(`PUT orders/${id}/showtimes/${showtime.id}`, {
    seats: freeSeats.slice(0, 1),
    tickets: [{ ticketTypeId: "adult" }],
  });
  await reloadOrder();
  const onSignInButtonClicked = vi.fn();
  await draw(<WexelMemberBalancePaymentFormComponent events={{ onSignInButtonClicked }} />);
  return onSignInButtonClicked;
};

// The server and the stores are reset together, as an order or member left in one would not match
// the other. The configuration is set after the stores have been reset.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  configurationSettings.setConfig({ order: { termsAndConditionsMode: "Passive" } });
});

const heading = page.getByRole("heading");
const button = (name: string | RegExp) => page.getByRole("button", { name });
const amount = page.getByRole("textbox");
/**
 * The amounts in the order of the payments, or undefined while there are none to read.
 */
const getPaid = () => getOrderPayments()?.map(({ value }) => value);

test("a guest is offered to sign in, and can pay as soon as they have", async () => {
  const onSignInButtonClicked = await openForm();
  await expect.element(heading).toHaveTextContent("Pay with your Points");
  await button("Sign in").click();
  expect(onSignInButtonClicked).toHaveBeenCalledOnce();
  // The maximum is loaded only for members, so a guest's form must not have asked for it.
  const asked = (await chain.requests()).filter(({ path }) => path.endsWith("member-balance"));
  expect(asked).toEqual([]);

  await signInMember(mira);
  await expect.element(heading).toHaveTextContent("Pay with your Lichtkreis points");
  // The amount follows in the label, hence the pattern. It doesn't match "Applied", which is
  // spelled with an i.
  await button(/^Apply/).click();
  await expect.element(button(/^Applied/)).toBeDisabled();
});

test("a member pays what they choose, and takes it back with 0", async () => {
  await signInMember(mira);
  await openForm();
  await button("Select amount").click();
  await expect.element(amount).toHaveFocus();
  await amount.fill("5");
  await button("Apply").click();
  // The focus returns once the form has closed after a successful submit, so the payment can be
  // read from here on.
  await expect.element(button("Change amount")).toHaveFocus();
  expect(getPaid()).toEqual([5]);

  await button("Change amount").click();
  await expect.element(amount).toHaveValue("5.00");
  // More than the points can pay: the form limits 900 to 12.50.
  await amount.fill("900");
  await button("Apply").click();
  await expect.element(button("Applied $12.50")).toBeVisible();

  await button("Change amount").click();
  await amount.fill("0");
  await button("Apply").click();
  await expect.element(button("Apply $12.50")).toBeVisible();
  expect(getPaid()).toEqual([]);
});

test("an amount that a gift card has paid in part meanwhile is sent as it is shown", async () => {
  await signInMember(mira);
  await openForm();
  await button("Select amount").click();
  await amount.fill("12");
  // The gift card pays 10 of 13.75, which leaves 3.75. The 12 typed before must shrink to that
  // while the form is open.
  await addGiftCardPayment({ cardNumber: "60000010", pin: "1010" });
  await expect.element(amount).toHaveValue("3.75");
  await button("Apply").click();
  await expect.poll(getPaid).toEqual([10, 3.75]);
});

test("a payment that fails is explained, and the amount stays", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  await signInMember(mira);
  await openForm();
  // Makes the server refuse the payment, so that the form takes its failure path.
  await chain.interfere("PUT orders/{orderId}/payments/member-balance", { errorCode: 13_000 });
  await button("Select amount").click();
  await amount.fill("5");
  await button("Apply").click();
  await expect
    .poll(() => getNotifications()[0]?.id)
    .toBe("member-balance-payment-form-error-failed-to-apply-payment");
  await expect.element(amount).toHaveValue("5.00");
});

test("an order that gift cards pay needs no points", async () => {
  await signInMember(mira);
  await openForm();
  // Waits for the form first, as its later absence would otherwise prove nothing.
  await expect.element(heading).toBeVisible();
  await addGiftCardPayment({ cardNumber: "60000500", pin: "5050" });
  await expect.element(heading).not.toBeInTheDocument();
});

// The first case answers 204 without a body, so there is no maximum and the default name "Points"
// is used. The others differ in their units: 0 means nothing to spend, while 300 with a maximum
// value of 0 means that this order can't take them.
test.each([
  { payment: undefined, says: "Points payments are unavailable for your membership" },
  { payment: { availableUnits: 0 }, says: "You have no points to spend" },
  { payment: { availableUnits: 300 }, says: "Your points are not eligible to use on this order" },
])("a member who can't pay reads: $says", async ({ payment, says }) => {
  await signInMember(mira);
  await chain.interfere("GET orders/{orderId}/payments/maximum-member-balance", {
    status: payment ? 200 : 204,
    body: payment && {
      payment: { balanceTypeId: "points", maximumUnits: 0, maximumValue: 0, ...payment },
      relatedData: {
        balanceType: {
          id: "points",
          name: { text: "Kino", translations: [] },
          unitName: { text: "points", translations: [] },
          unitDecimalPlaces: 0,
          paymentConversionRate: 0.01,
        },
      },
    },
  });
  await openForm();
  await expect.element(heading).toHaveTextContent(says);
  // The pattern matches any button with a name: neither signing in nor paying is offered.
  expect(button(/./).elements()).toEqual([]);
});
