/*
 * Tests the gift card form in a browser, next to the order payment form and against a demo server.
 * The cases follow a card from entry to payment and removal, then through refusals, tidied input,
 * input that is never sent, and a reservation. Every test starts from a fresh server and empty
 * stores, and openForm creates the order before it draws.
 */
import { findShowtime } from "demo-chain/server";
import { configurationSettings } from "ulk-domain/configuration";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { createStandardOrder, reloadOrder, setOrderBookingMode } from "ulk-domain/order/lifecycle";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelOrderPaymentFormComponent } from "../form/OrderPaymentForm.tsx";
import { WexelGiftCardPaymentFormComponent } from "./GiftCardPaymentForm.tsx";
import { WexelGiftCardPaymentFormFieldComponent } from "./GiftCardPaymentFormField.tsx";

/**
 * Started once for the whole file; startAfresh resets it before each test.
 */
const chain = await startCinema();

beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  // Later tests read the first notification or expect exactly one, so none may be left over.
  clearNotifications();
  configurationSettings.setConfig({ order: { termsAndConditionsMode: "Passive" } });
});

/**
 * Locators search only when they are used, so they can be defined before anything is drawn.
 */
const cardNumber = page.getByRole("textbox", { name: "Enter a card number" });
const pin = page.getByRole("textbox", { name: "PIN" });
const apply = page.getByRole("button", { name: "Apply" });

/** Draws the payment of a ticket for 13.75. */
const openForm = async ({ isPinRequired = true } = {}) => {
  const { showtime, freeSeats } = await findShowtime(chain);
  const { id } = await createStandardOrder({ siteId: showtime.siteId });
  await chain.send(`PUT orders/${id}/showtimes/${showtime.id}`, {
    seats: freeSeats.slice(0, 1),
    tickets: [{ ticketTypeId: "adult" }],
  });
  // The ticket went straight to the server, so the local order has to be loaded again before the
  // forms read its amount.
  await reloadOrder();
  // The order payment form is drawn as well because it shows the cards, the remaining amount and
  // the button to complete the order.
  await draw(
    <>
      <WexelGiftCardPaymentFormComponent
        config={{ validation: { pin: { required: isPinRequired } } }}
      >
        <WexelGiftCardPaymentFormFieldComponent name="CardNumber" />
        <WexelGiftCardPaymentFormFieldComponent name="Pin" />
      </WexelGiftCardPaymentFormComponent>
      <WexelOrderPaymentFormComponent />
    </>,
  );
};

const addCard = async (number: string, itsPin: string) => {
  await cardNumber.fill(number);
  await pin.fill(itsPin);
  await apply.click();
};

test("cards pay until nothing remains, and can be taken back", async () => {
  await openForm();
  await addCard("60000010", "1010");
  await expect.element(page.getByText("Gift card: ...0010")).toBeVisible();
  await expect.element(page.getByText("Remaining")).toBeVisible();
  // A card that was accepted empties the field; a refused one stays, as the next test shows.
  await expect.element(cardNumber).toHaveValue("");
  await addCard("60000500", "5050");
  // With nothing left to pay, the gift card form is disabled and the guest's focus is lost.
  // useFocusAfterPayment then moves it to the first button after the summary.
  await expect.element(page.getByRole("button", { name: "Complete order" })).toHaveFocus();
  await expect.element(page.getByRole("status")).toHaveTextContent("Remaining$0.00");
  await expect.element(cardNumber).toBeDisabled();

  const remove = page.getByRole("button", { name: "Remove gift card" });
  // Two cards match here, so one has to be picked. After its removal only one is left, and the
  // plain locator is enough.
  await remove.last().click();
  await expect.element(cardNumber).toBeEnabled();
  await remove.click();
  // Without payments the label changes from "Remaining" back to "Total", and the full price is due
  // again.
  await expect.element(page.getByText("Total")).toBeVisible();
  await expect.element(page.getByText("13.75", { exact: false })).toBeVisible();
});

// Each row gives a card with its PIN, the end of the notification's id and a part of its message.
// The expired card, for instance, leads to "gift-card-payment-form-error-gift-card-expired".
test.each([
  { card: ["60000010", "9999"], id: "gift-card-credentials-invalid", message: "is invalid" },
  { card: ["60000066", "6060"], id: "gift-card-expired", message: "has expired" },
  { card: ["60000000", "1234"], id: "insufficient-gift-card-balance", message: "no balance" },
])("$card is refused: $message", async ({ card: [number = "", itsPin = ""], id, message }) => {
  vi.spyOn(console, "error").mockReturnValue();
  await openForm();
  await addCard(number, itsPin);
  await expect
    .poll(() => getNotifications()[0])
    .toMatchObject({
      id: `gift-card-payment-form-error-${id}`,
      messages: [expect.stringContaining(message)],
    });
  await expect.element(cardNumber).toHaveValue(number);
});

// Spaces within the number, around it and after the PIN must not matter: both rows pay with the
// card ending in 0010.
test.each([
  { as: "printed on the card", number: "6000 0010" },
  { as: "copied from a message", number: " 60000010 " },
])("a number is taken as it is $as", async ({ number }) => {
  await openForm();
  await addCard(number, "1010 ");
  await expect.element(page.getByText("Gift card: ...0010")).toBeVisible();
});

test("wrong numbers are explained and never sent", async () => {
  await openForm();
  // While they load, the form is disabled, and a click may come to nothing.
  await expect.element(page.getByText("Your payment options")).toBeVisible();
  await apply.click();
  await expect.element(page.getByText("You must enter a card number.")).toBeVisible();
  await expect.element(page.getByText("You must enter a PIN.")).toBeVisible();
  // Both entries are filled in but break the rule for digits, unlike the empty fields before, so
  // other messages appear.
  await addCard("-12.5", "12a");
  await expect.element(page.getByText("Your card number contains invalid")).toBeVisible();
  await expect.element(page.getByText("A gift card PIN only contains numbers.")).toBeVisible();
  const sent = (await chain.requests()).filter(({ path }) => path.endsWith("gift-cards"));
  expect(sent).toEqual([]);
});

test("a long number arrives unchanged, and no PIN if there is none", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  await openForm({ isPinRequired: false });
  // Two zeros and 48 more digits make 50, the greatest length allowed by default. As a JavaScript
  // number it would lose its leading zeros and its last digits.
  const number = "00".padEnd(50, "1234567890");
  await cardNumber.fill(number);
  await apply.click();
  // Waiting for the notification makes sure that the request has been made before the list is
  // read.
  await expect.poll(() => getNotifications().length).toBe(1);
  const sent = (await chain.requests()).find(({ path }) => path.endsWith("gift-cards"));
  expect(sent?.body).toEqual({ cardNumber: number });
});

test("a reservation, which is paid at the cinema, takes no card", async () => {
  setOrderBookingMode("Unpaid");
  await openForm();
  // Waits until the payment form is there; otherwise the missing field would prove nothing, as the
  // page might still be empty.
  await expect.element(page.getByRole("button", { name: "Complete order" })).toBeVisible();
  expect(cardNumber.elements()).toEqual([]);
});
