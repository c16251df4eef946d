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
  const showtimeId = page.url().split("/").at(-2);
  await expect(page.getByText("€13.75").last()).toBeVisible();
  await openPath(page, `/showtime/${showtimeId}/payment`);
  await expect(button(page, "Pay by card")).toBeVisible();
  await page.goBack();
  await button(page, "Decrease quantity, Adult").click();
  await addTicket(page, "Over 65");
  await page.goForward();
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
  await chain.send(`PUT orders/${orderId}/showtimes/${showtimeId}`, {
    seats: [],
    tickets: [{ ticketTypeId: "adult" }],
  });
  await button(page, "Pay by card").click();
  await expect(button(page, "Pay by card")).toHaveCount(0);
  await button(page, "Choose your seats").first().click();
  await expect(page.getByRole("heading", { name: "Choose your seats" })).toBeVisible();
});
