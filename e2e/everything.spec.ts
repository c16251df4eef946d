/*
 * Walks one guest through a whole purchase in a single page: seats are taken before signing up,
 * then come tickets, popcorn, details, points and payment. Afterwards the ticket is opened
 * offline, moved to other seats and refunded. A step starts on the page that the one before it
 * left open, so their order is fixed, and the last check reads the balance that results from the
 * whole run.
 */
import { expect, test } from "./chain.ts";
import {
  addPopcorn,
  addTicket,
  beginBooking,
  changeSeats,
  chooseSeats,
  expectTicket,
  heading,
  proceed,
} from "./guest.ts";
import { acceptTerms, button, openOutside, runInApp, tapToOpen } from "./phone.ts";

/** The form to sign in stays behind the one to sign up. */
const visible = { visible: true };

test("a new guest becomes a member on the way, and gets two seats, popcorn and the money back", async ({
  context,
  page,
}) => {
  // Everything takes its time on a busy machine.
  test.setTimeout(180_000);
  await beginBooking(page);
  await proceed(page, "Continue", "Choose your seats");
  await chooseSeats(page);

  await button(page, "Sign in or sign up").click();
  await page.getByRole("tab", { name: "Sign up" }).click();
  await page.getByLabel("First name").fill("Ann");
  await page.getByLabel("Last name").fill("Okafor");
  await page.getByLabel("Email").filter(visible).fill("ann@postkasten.example");
  await page.getByLabel("Password", { exact: true }).filter(visible).fill("Harbour7Lights");
  await page.getByRole("checkbox", { name: /^Yes, I agree/ }).check({ force: true });
  await button(page, "Sign up").click();
  await expect(heading(page, "Choose your seats")).toBeVisible();

  await proceed(page, "Select tickets", "Choose your tickets");
  await addTicket(page, "Adult");
  await addTicket(page, "Adult");
  await proceed(page, "Continue", "Add food & drink");
  await addPopcorn(page);
  await proceed(page, "Checkout", "Your order");
  await proceed(page, "Continue", "Your details");
  // The address from the sign-up has to be filled in already, so just the phone number is typed.
  await expect(page.getByLabel("Email address")).toHaveValue("ann@postkasten.example");
  await page.getByLabel("Phone number").fill("0431 55 00 12");
  await proceed(page, "Payment", "Payment");

  await button(page, "Apply €5.00").click();
  await expect(button(page, "Applied €5.00")).toBeVisible();
  await acceptTerms(page);
  const popup = await openOutside(page, "Pay by card");
  await button(popup, "Pay €27.89").click();
  await expectTicket(page);
  await button(page, "Back to home").click();

  // Without a network, the ticket has to come from what the phone has kept. Changing seats needs
  // the server again, so the connection returns before that.
  await context.setOffline(true);
  const order = page.getByRole("link", { name: /Hafenspeicher/ }).first();
  await tapToOpen(order, heading(page, "Order confirmation"));
  await expect(page.getByText("NETWORK OFFLINE")).toBeVisible();
  await context.setOffline(false);

  const seats = await changeSeats(page, 2);
  await expect(page.getByRole("definition").filter({ hasText: seats.join("-") })).toBeVisible();

  const refund = button(page, "Refund order");
  await refund.click();
  await expect(page.getByRole("heading", { name: "Refund summary" })).toBeVisible();
  // The locator is looked up anew at each use, so with the summary open last() takes the last
  // button of that name.
  await refund.last().click();
  await expect(page.getByText("Refund successful").first()).toBeVisible();
  // Without a balance for points this gives undefined, and the comparison fails instead of the
  // lookup.
  const points = await runInApp(page, async ({ ulkapiClient }) => {
    const { member } = await ulkapiClient.instance.v1.loyalty.members.getCurrent();
    return member.balances?.find(({ balanceTypeId }) => balanceTypeId === "points")?.availableUnits;
  });
  // The booking fee is kept, and earns two.
  expect(points).toBe(502);
});
