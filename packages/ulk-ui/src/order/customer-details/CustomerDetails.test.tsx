/*
 * Runs the customer form and the summary in a real browser against a demo chain that is started
 * once for all tests. Each test begins with reset stores and a new order, because the form and the
 * summary both work on the order in progress. Together they follow the details from typing or
 * signing in, through saving, to the summary and on to the next order.
 */
import { mira } from "demo-chain/server";
import { signInMember } from "ulk-domain/member/session";
import {
  clearOrderState,
  createStandardOrder,
  loadOrderCustomer,
} from "ulk-domain/order/lifecycle";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelCustomerDetailsComponent } from "./CustomerDetails.tsx";
import type { CustomerDetailsFormFieldName } from "./customerDetailsFields.ts";
import { WexelCustomerDetailsFormComponent } from "./CustomerDetailsForm.tsx";
import { WexelCustomerDetailsFormFieldComponent } from "./CustomerDetailsFormField.tsx";

const chain = await startCinema();
// The reset comes before the order is created, so that the new order starts from stores that hold
// nothing of the test before.
beforeEach(async () => {
  vi.spyOn(console, "info").mockReturnValue();
  resetDomainStores();
  await createStandardOrder({ siteId: "hafenspeicher" });
});

const drawFields = (...names: CustomerDetailsFormFieldName[]) =>
  names.map((name) => <WexelCustomerDetailsFormFieldComponent key={name} name={name} />);
/**
 * Both addresses have a city field, but this order shows just one of them, so a lookup by "City"
 * finds a single textbox.
 */
const fields = drawFields(
  "GivenName",
  "FamilyName",
  "Email",
  "PhoneNumber",
  "TaxName",
  "DeliveryAddressCity",
  "BillingAddressCity",
);
const config = { submitButton: { show: true } };

/**
 * Locators are looked up anew at each use. That is why they can be made before anything is drawn
 * and still work after a form is replaced.
 */
const field = (name: string) => page.getByRole("textbox", { name });
const submitButton = page.getByRole("button", { name: "Submit" });

test("only complete details are saved, with what the order has no use for left empty", async () => {
  const events = { onAfterSuccessfulSubmit: vi.fn(), onAfterFailedSubmit: vi.fn() };
  await draw(
    <WexelCustomerDetailsFormComponent config={config} events={events}>
      {fields}
    </WexelCustomerDetailsFormComponent>,
  );
  await expect.element(field("City")).toBeVisible(); // That of the bill.
  await field("Given name").fill("Ida");
  await field("Family name").fill("Brandt");
  await field("Email address").fill("ida@post.example");
  // The phone number is still empty here, so this click has to end in a validation message rather
  // than a save.
  await submitButton.click();
  await expect.element(page.getByText("Please enter your phone number.")).toBeVisible();

  await field("Phone number").fill("+49 30 555 0142");
  vi.spyOn(console, "error").mockReturnValue();
  // The request is made to fail three times, yet the form must report one failure only, and the
  // next click must succeed.
  await chain.interfere("PUT orders/{orderId}/customer", { status: 500, times: 3 });
  await submitButton.click();
  // Waits for the failure first. Checked right after the click, the line below would pass even if
  // a success came later.
  await expect.poll(() => events.onAfterFailedSubmit.mock.calls).toHaveLength(1);
  expect(events.onAfterSuccessfulSubmit).not.toHaveBeenCalled();

  await submitButton.click();
  await expect.poll(() => events.onAfterSuccessfulSubmit.mock.calls).toHaveLength(1);
  // The tax name and the billing city were never filled in, and are expected as empty strings
  // rather than missing.
  expect(await loadOrderCustomer()).toMatchObject({
    name: { givenName: "Ida", familyName: "Brandt" },
    email: "ida@post.example",
    phoneNumber: "+49 30 555 0142",
    preferences: { languageTag: "en" },
    taxDetails: { name: "" },
    billingAddress: { city: "" },
  });
});

test("a member who signs in halfway finds their details, and can change them for this order", async () => {
  // The form and the summary are drawn side by side, to show that signing in reaches both.
  await draw(
    <>
      <WexelCustomerDetailsFormComponent>{fields}</WexelCustomerDetailsFormComponent>
      <WexelCustomerDetailsComponent>{fields}</WexelCustomerDetailsComponent>
    </>,
  );
  // The empty field is checked before signing in, to prove that "Mira" comes from the member's
  // details.
  await expect.element(field("Given name")).toHaveValue("");
  await signInMember(mira);
  await expect.element(field("Given name")).toHaveValue("Mira");
  // The area of the button covers the text.
  await page.getByText(/^Mira Halvorsen, .*, mira/).click({ force: true });
  // Lookups are limited to the dialog, because the form behind it has fields with the same labels.
  const modal = page.getByRole("dialog");
  await modal.getByRole("textbox", { name: "Given name" }).fill("Ida");
  await modal.getByRole("button", { name: "Done" }).click();
  // Only the given name was changed, so the summary goes from "Mira Halvorsen" to "Ida Halvorsen".
  await expect.element(page.getByText(/^Ida Halvorsen, /)).toBeVisible();
  await expect.element(modal).not.toBeInTheDocument();
});

test("what a guest has typed outlives the form, and gives way only to what they save later", async () => {
  const form = (
    <WexelCustomerDetailsFormComponent config={config}>{fields}</WexelCustomerDetailsFormComponent>
  );
  const first = await draw(form);
  await field("Given name").fill("Ida");
  await field("Email address").fill("ida@pots.example");
  // Unmounting throws away the component's own state, so whatever the second form shows must have
  // been kept outside it.
  await first.unmount();

  await draw(
    <>
      {form}
      <WexelCustomerDetailsComponent>{fields}</WexelCustomerDetailsComponent>
    </>,
  );
  await signInMember(mira);
  // The family name was left empty and is taken from the member, while the typed "Ida" wins over
  // "Mira".
  await expect.element(field("Family name")).toHaveValue("Halvorsen");
  await expect.element(field("Given name")).toHaveValue("Ida");
  await submitButton.click();
  // The pattern stops at "ida@", so the same locator finds the summary both with the mistyped
  // address and with the corrected one.
  const summary = page.getByText(/^Ida Halvorsen, .*, ida@/);
  await expect.element(summary).toHaveTextContent("ida@pots.example");

  const modal = page.getByRole("dialog");
  const email = modal.getByRole("textbox", { name: "Email address" });
  await summary.click({ force: true });
  await email.fill("discarded@post.example");
  await page.getByRole("button", { name: "Close" }).click();
  await expect.element(modal).not.toBeInTheDocument();
  // The form behind the modal shares what is typed, so it must be back at the saved address and
  // not show the discarded one.
  await expect.element(field("Email address")).toHaveValue("ida@pots.example");

  await summary.click({ force: true });
  await email.fill("ida@post.example");
  await modal.getByRole("button", { name: "Done" }).click();
  await expect.element(modal).not.toBeInTheDocument();
  await expect.element(field("Email address")).toHaveValue("ida@post.example");
  // Their next order is for the same customer.
  clearOrderState();
  await createStandardOrder({ siteId: "hafenspeicher" });
  await expect.element(field("Given name")).toHaveValue("Ida");
});
