/*
 * Runs the form in a browser against a demo cinema chain, next to a ticket picker that shares its
 * order context. Each test starts from a fresh chain, empty stores and a newly drawn form, types a
 * number, and mostly goes on to choose a type and submit. Results are read from the page or, for
 * refusals, from the notification store.
 */
import { findShowtime } from "demo-chain/server";
import { configurationSettings } from "ulk-domain/configuration";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelStandardOrderContextComponent } from "../context/StandardOrderContext.tsx";
import { WexelTicketPickerComponent } from "../tickets/TicketPicker.tsx";
import { WexelTicketRedemptionCodeFormComponent } from "./TicketRedemptionCodeForm.tsx";
import { WexelTicketRedemptionCodeFormFieldComponent } from "./TicketRedemptionCodeFormField.tsx";

const chain = await startCinema();

/**
 * Locators are looked up when they are used, so they can be made before anything is drawn and also
 * find fields that appear later.
 */
const code = page.getByRole("textbox", { name: "Enter a voucher or card number" });
const type = page.getByRole("button", { name: "Select voucher/card" });
const pin = page.getByRole("textbox", { name: "PIN" });
/**
 * Without `exact`, every button whose name merely contains "Add" would match too.
 */
const submit = page.getByRole("button", { name: "Add", exact: true });

beforeEach(async () => {
  // The chain and the stores outlive a test, so both are reset before drawing. Otherwise an order
  // or a notification of the previous test could decide the result of the next.
  await chain.startAfresh();
  resetDomainStores();
  clearNotifications();
  configurationSettings.setConfig({ order: { ticketingMode: "TicketFirst" } });
  const { showtime } = await findShowtime(
    chain,
    ({ areaCategories }) => areaCategories.length === 1,
  );
  await draw(
    <WexelStandardOrderContextComponent type="Showtime" showtimeId={showtime.id}>
      <WexelTicketRedemptionCodeFormComponent>
        <WexelTicketRedemptionCodeFormFieldComponent name="Code" />
        <WexelTicketRedemptionCodeFormFieldComponent name="Type" />
        <WexelTicketRedemptionCodeFormFieldComponent name="VoucherPin" />
      </WexelTicketRedemptionCodeFormComponent>
      <WexelTicketPickerComponent />
    </WexelStandardOrderContextComponent>,
  );
});

const choose = async (name: string) => {
  await type.click();
  await page.getByRole("option", { name }).click();
};

test("a voucher adds its only ticket at once, and says how many more it pays for", async () => {
  // Three characters are one short of the default `minLength` of 4, so the type field isn't drawn
  // yet.
  await code.fill("204");
  expect(type.elements()).toEqual([]);
  await code.fill("2040005510");
  await choose("Voucher");
  await pin.fill("7788");
  await submit.click();
  // One of five redemptions is used by the ticket that was added without touching the picker.
  await expect.element(page.getByText("(4/5 remaining)")).toBeVisible();
  // Success empties the form, which also removes the PIN field. This waiting check comes first
  // because `elements()` below looks just once.
  await expect.element(code).toHaveValue("");
  expect(pin.elements()).toEqual([]);
});

test("a voucher's number can be typed in groups", async () => {
  // The same voucher as 2040005510, typed with spaces between the groups and one at the end.
  await code.fill("2040 0055 10 ");
  await choose("Voucher");
  await pin.fill("7788");
  await submit.click();
  await expect.element(page.getByText("(4/5 remaining)")).toBeVisible();
});

test("the number tells whose card it is, until the guest says otherwise", async () => {
  await code.fill("8401220518");
  // Nothing was chosen, so this type was detected from the number. It isn't a voucher, hence no
  // PIN field.
  await expect.element(type).toHaveTextContent("Uferpass Nordhaven");
  expect(pin.elements()).toEqual([]);
  await choose("Voucher");
  // The explicit choice outranks detection, so a new number leaves the type as it is.
  await code.fill("8422007314");
  await expect.element(type).toHaveTextContent("Voucher");
  await choose("Filmklub der Eisenbahner");
  await submit.click();
  await expect.element(page.getByText("Emil Rasch")).toBeVisible();
});

test.each([
  { number: "2040008002", id: "voucher-expired", message: "This voucher has expired" },
  { number: "2040008001", id: "no-voucher-redemption-left", message: "no redemptions left" },
  { number: "2040009999", id: "voucher-credentials-invalid", message: "was incorrect" },
])("$number is refused: $message", async ({ number, id, message }) => {
  await code.fill(number);
  await choose("Voucher");
  // The PIN stays empty, which the default config allows, so the refusal comes from adding the
  // voucher and not from validation.
  await submit.click();
  await expect
    .poll(() => getNotifications()[0])
    .toMatchObject({
      id: `ticket-redemption-code-form-error-${id}`,
      messages: [expect.stringContaining(message)],
    });
});
