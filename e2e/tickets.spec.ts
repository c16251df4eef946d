/*
 * Checks the step where a guest picks the kinds of tickets for one seat: vouchers, the back
 * button, prices on a translated page, and a menu that fails to load. The hook before each test
 * leads the app there, with one Adult ticket already counted for the seat. Tests that need a seat
 * without a ticket therefore take that one away first.
 */
import { expect, test } from "./chain.ts";
import { proceed } from "./guest.ts";
import { button, expectHome, openStep, pressBack } from "./phone.ts";

test.beforeEach(async ({ page, chain }) => {
  // Triples the time limit, which the steps of this hook share with the test itself.
  test.slow();
  await page.goto("/");
  await expectHome(page);
  await openStep(page, chain, "tickets");
});

test("a voucher pays for a ticket as long as a seat has none", async ({ page }) => {
  const addVoucher = button(page, "Add voucher or card");
  await expect(page.getByText("1/1")).toBeVisible();
  await addVoucher.click();
  await expect(page.getByText("You have a ticket for each seat.")).toBeVisible();

  // Frees the seat, as 1/1 leaves no room for a voucher's ticket.
  await button(page, "Decrease quantity, Adult").click();
  await addVoucher.click();
  await page.getByLabel("Enter a voucher or card number").fill("2040005510");
  await page.getByRole("button", { name: "Select voucher/card" }).click();
  // The sheet stays in sight behind the open list.
  await expect(page.getByText("Enter a voucher or card number").first()).toBeVisible();
  await page.getByRole("option", { name: "Voucher" }).click();
  await page.getByLabel("PIN").fill("7788");
  await button(page, "Add").click();
  // One of the voucher's five uses is taken, so four remain, and that use fills the seat to 1/1
  // again.
  await expect(page.getByText("...5510 (4/5 remaining)")).toBeVisible();
  await expect(page.getByText("1/1")).toBeVisible();
});

test("the phone's back button closes an open list, and leaves the number beneath it as it is", async ({
  page,
}) => {
  await button(page, "Decrease quantity, Adult").click();
  await button(page, "Add voucher or card").click();
  const number = page.getByLabel("Enter a voucher or card number");
  await number.fill("8401220518");
  await page.getByRole("button", { name: /Uferpass/ }).click();
  await expect(page.getByRole("listbox")).toBeVisible();
  // The list lies above the sheet with the number, so one press must close the list alone.
  await pressBack(page);
  await expect(page.getByRole("listbox")).toBeHidden();
  await expect(number).toHaveValue("8401220518");
});

test("prices follow the guest's choice also on a page that the browser has translated", async ({
  page,
}) => {
  const subtotal = page.locator(".wx-ticket-picker-table-row__subtotal").first();
  const total = page.locator("ion-footer", { hasText: "Seats" });
  await expect(subtotal).toHaveText("€13.75");
  await expect(total).toContainText("€13.75");
  // Browsers put elements of their own in the place of a page's texts.
  await page.evaluate(() => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    // The texts are collected before they are replaced. Taking the walker's current node out of
    // the document would end the walk after the first one.
    const found: Text[] = [];
    while (texts.nextNode()) found.push(texts.currentNode as Text);
    for (const text of found) {
      const translated = document.createElement("font");
      translated.textContent = text.data;
      text.replaceWith(translated);
    }
  });
  // A framework that still writes to the old text nodes would change nothing visible from here on.
  // The amounts must go from €13.75 to €0.00, and then to €11.75 for one ticket of the other kind.
  await button(page, "Decrease quantity, Adult").click();
  await expect(subtotal).toHaveText("€0.00");
  await button(page, "Increase quantity, Over 65").click();
  await expect(total).toContainText("€11.75");
});

test("a cinema whose menu can't be loaded still sells tickets", async ({ page, chain }) => {
  // Several failures in a row, so that a few repeated attempts of the app fail too.
  await chain.interfere("GET sites/{siteId}/item-profile", { status: 500, times: 5 });
  await proceed(page, "Continue", "Your details");
});
