/*
 * Runs the deal voucher form in a browser against a demo cinema chain, from typing a code to the
 * order's tags and the notifications. Most tests draw the form within an order context for a
 * cinema, add a voucher through the page and then wait for the outcome. The demo server also lets
 * them change an order behind the page's back, make a request fail and see what was sent.
 */
import { findShowtime } from "demo-chain/server";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { getOrderId, hasOrder, reloadOrder } from "ulk-domain/order/lifecycle";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { WexelStandardOrderContextComponent } from "../../order/context/StandardOrderContext.tsx";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelDealVoucherFormComponent } from "./DealVoucherForm.tsx";
import { WexelDealVoucherFormFieldComponent } from "./DealVoucherFormField.tsx";

/**
 * One server serves the whole file, which is why its data is renewed before each test.
 */
const chain = await startCinema();

// Server and page are both reset: an order kept in the stores would otherwise outlive the server's
// data. The mock keeps the errors that these tests provoke out of the console.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  clearNotifications();
  vi.spyOn(console, "error").mockReturnValue();
});

const form = (
  <WexelDealVoucherFormComponent>
    <WexelDealVoucherFormFieldComponent name="Barcode" />
    <WexelDealVoucherFormFieldComponent name="Pin" />
  </WexelDealVoucherFormComponent>
);
const atCinema = (
  <WexelStandardOrderContextComponent type="Site" siteId="hafenspeicher">
    {form}
  </WexelStandardOrderContextComponent>
);

const barcode = page.getByRole("textbox", { name: "Promo code" });
const apply = page.getByRole("button", { name: "Apply" });
const tag = page.getByRole("listitem");
const getNotificationIds = () => getNotifications().map(({ id }) => id);

const addVoucher = async (number: string, pin = "") => {
  await barcode.fill(number);
  await page.getByRole("textbox", { name: "PIN" }).fill(pin);
  await apply.click();
};

test("a voucher begins an order, and is marked until the order has what it is for", async () => {
  await draw(atCinema);
  await addVoucher("2050001111");
  // The tag shows just the last four digits, here of 2050001111.
  await expect.element(tag).toHaveTextContent("...1111 not applied");
  await expect.element(barcode).toHaveValue("");
  // The list has to match in length too, so this is the only notification.
  expect(getNotifications()).toMatchObject([
    { title: "...1111 not applied", messages: ["This voucher is not valid for this order"] },
  ]);

  // The tickets are sent straight to the server, so the page learns of them only through
  // `reloadOrder`.
  const { showtime, freeSeats } = await findShowtime(chain);
  const adult = { ticketTypeId: "adult" };
  await chain.send(`PUT orders/${getOrderId()}/showtimes/${showtime.id}`, {
    seats: freeSeats.slice(0, 2),
    tickets: [adult, adult],
  });
  await reloadOrder();
  // The anchors matter: as plain text, "...1111" would also match "...1111 not applied".
  await expect.element(tag).toHaveTextContent(/^\.\.\.1111$/);

  await tag.getByRole("button").click();
  // Waits for the removal, so that the same voucher is then added to an order that no longer has
  // it.
  await expect.poll(() => tag.elements()).toEqual([]);
  clearNotifications();
  await addVoucher("2050001111");
  await expect
    .poll(getNotifications)
    .toMatchObject([{ type: "Success", messages: ["Voucher added successfully"] }]);
});

test("a voucher that can't be removed says so, and can be removed later", async () => {
  await draw(atCinema);
  await addVoucher("2050001111");
  // Affects just one request: the second click on the same button gets through.
  await chain.interfere("DELETE orders/{orderId}/vouchers/{voucherId}", { errorCode: 13_000 });
  await tag.getByRole("button").click();
  // Looks for one id among several, since adding this voucher to an order without tickets already
  // leaves a notification.
  await expect.poll(getNotificationIds).toContain("deal-voucher-form-error-failed-to-remove");
  await tag.getByRole("button").click();
  await expect.poll(() => tag.elements()).toEqual([]);
});

test.each([
  { number: "2050009999", id: "voucher-credentials-invalid" },
  { number: "2040004821", id: "voucher-invalid-for-order" },
  { number: "2050003333", id: "deal-not-available-on-sale-channel" },
])("$number is refused as $id, and stays to be corrected", async ({ number, id }) => {
  await draw(atCinema);
  await addVoucher(number);
  await expect.poll(getNotificationIds).toContain(`deal-voucher-form-error-${id}`);
  // `CredentialsForm` empties its fields only after `onSubmit` has succeeded, so a refused number
  // stays.
  await expect.element(barcode).toHaveValue(number);
  const sent = (await chain.requests()).find(({ path }) => path.endsWith("vouchers"));
  expect(sent?.body).toMatchObject({ credentials: { barcode: number } });
  // A PIN that wasn't entered is left out of the request.
  expect(sent?.body).not.toHaveProperty("credentials.pin");
});

// The form is drawn without the order context. The resulting error has no entry of its own in
// `dealVoucherRefusals`, so the general one is shown.
test("without a cinema there is no order to begin", async () => {
  await draw(form);
  await addVoucher("2050001111");
  await expect.poll(getNotificationIds).toEqual(["deal-voucher-form-error-failed-to-add"]);
  expect(hasOrder()).toBe(false);
});

test("a missing code is explained with each attempt, but not when the guest leaves", async () => {
  await draw(atCinema);
  // Focusing and leaving an empty field before the first attempt counts as untouched, so
  // `CredentialsForm` reports it as valid.
  await barcode.click();
  await userEvent.keyboard("{Tab}");
  await expect.element(barcode).toHaveAttribute("aria-invalid", "false");
  expect(getNotifications()).toEqual([]);
  const messages = [{ messages: ["You must enter a voucher or promo code."] }];
  await apply.click();
  await expect.poll(getNotifications).toMatchObject(messages);
  // Cleared in between, so that the second attempt has to show the message anew. The error is the
  // same, but the count of attempts goes from 1 to 2, which runs the form's effect again.
  clearNotifications();
  await apply.click();
  await expect.poll(getNotifications).toMatchObject(messages);
  // One character satisfies `required`, and the message goes away without another attempt.
  await barcode.fill("2");
  await expect.poll(getNotifications).toEqual([]);
});
