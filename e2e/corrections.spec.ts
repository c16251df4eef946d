/*
 * Lets the order that the app shows and the one that the chain holds drift apart on the way to
 * payment, and checks what the guest is told. The first test changes tickets without saving them;
 * the others change the order directly at the chain. Each opens the app first and then jumps to a
 * step of the booking.
 */
import { findShowtime } from "../packages/demo-chain/src/controls/guest.ts";
import { expect, test } from "./chain.ts";
import { addTicket } from "./guest.ts";
import { acceptTerms, button, expectHome, openPath, openStep } from "./phone.ts";

test.beforeEach(async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
});

test("a guest who skips the saving of other tickets sees what they would pay for", async ({
  page,
  chain,
}) => {
  await openStep(page, chain, "tickets");
  // The step comes last in the address and the showtime before it, so ".../showtime/42/tickets"
  // gives "42".
  const showtimeId = page.url().split("/").at(-2);
  await expect(page.getByText("€13.75").last()).toBeVisible();
  // Opens the payment by its path, so that the history has an entry to go forward to later. Going
  // forward passes by the button that would save the changed tickets.
  await openPath(page, `/showtime/${showtimeId}/payment`);
  await expect(button(page, "Pay by card")).toBeVisible();
  await page.goBack();
  await button(page, "Decrease quantity, Adult").click();
  await addTicket(page, "Over 65");
  await page.goForward();
  // The right amount may show at first and be replaced later, so the checks wait until a late
  // change would have come.
  await page.waitForTimeout(1500);
  await expect(page.getByText("Remaining €13.75")).toBeVisible();
  await expect(page.getByText("1x Adult")).toBeVisible();
  await button(page, "Choose your tickets").click();
  await expect(page.getByRole("heading", { name: "Choose your tickets" })).toBeVisible();
});

test("an order that has lost its seats can't be paid, and leads to the seats", async ({
  page,
  chain,
}) => {
  const orderId = await openStep(page, chain, "payment");
  await acceptTerms(page);
  const showtimeId = page.url().split("/").at(-2);
  // Sent past the app, which therefore still believes in its seats until the guest tries to pay.
  await chain.send(`PUT orders/${orderId}/showtimes/${showtimeId}`, {
    seats: [],
    tickets: [{ ticketTypeId: "adult" }],
  });
  await button(page, "Pay by card").click();
  await expect(button(page, "Pay by card")).toHaveCount(0);
  await button(page, "Choose your seats").first().click();
  await expect(page.getByRole("heading", { name: "Choose your seats" })).toBeVisible();
});

test("a guest whose seats were undone reads so, also if they find out by a voucher that is refused", async ({
  page,
  chain,
}) => {
  const orderId = await openStep(page, chain, "payment");
  const { freeSeats } = await findShowtime(chain);
  const showtimeId = page.url().split("/").at(-2);
  await button(page, "Add voucher").click();
  // Filled in before the order is changed, so that adding the voucher is what the guest does next,
  // and the news has to come with its refusal.
  await page.getByLabel("Voucher code").fill("123456");
  await chain.send(`PUT orders/${orderId}/showtimes/${showtimeId}`, {
    seats: freeSeats.slice(0, 1),
    tickets: [{ ticketTypeId: "adult" }],
  });
  await button(page, "Add").click();
  await expect(page.getByText("The voucher number or PIN you entered was incorrect")).toBeVisible();
  await button(page, "Close modal").click();
  // The modal shows it, too, until it has gone.
  const notification = page.locator("#pages .wx-notification");
  // Both parts must stand in one notification, the amount before the way to the seats.
  await expect(notification).toContainText(/Remaining €13.75.*Choose your seats/);
});
