import { expect, test } from "./chain.ts";
import { button, expectHome, openStep, runInApp } from "./phone.ts";

test("a guest whose seats are gone reads so in the hall, and chooses again", async ({
  page,
  chain,
}) => {
  test.slow();
  await page.goto("/");
  await expectHome(page);
  let reloads = 0;
  page.on("load", () => reloads++);
  await openStep(page, chain, "seats");
  const seat = await runInApp(page, ({ stores }) => {
    const { rowLabel, seatLabel } = stores.order.data.order?.showtimes[0]?.seats[0] ?? {};
    return `Normal seat ${rowLabel}${seatLabel}`;
  });
  // The elements of the seats follow the picture when the browser is idle.
  await expect(button(page, seat)).toBeAttached({ timeout: 15_000 });
  await expect(button(page, seat)).toHaveAttribute("aria-pressed", "true");
  await button(page, "Select tickets").click();

  const quantity = page.getByRole("button", { name: "Decrease quantity" });
  await quantity.first().click();
  await page.getByRole("button", { name: "Increase quantity" }).nth(1).click();
  await chain.interfere("PUT orders/{orderId}/showtimes/{showtimeId}", { errorCode: 10_000 });
  await button(page, "Continue").click();

  const warning = page.getByText("Not enough seats left!");
  await expect(page.getByRole("heading", { name: "Choose your seats" })).toBeVisible();
  await expect(warning).toBeVisible();
  await expect(button(page, seat)).toHaveAttribute("aria-pressed", "false");
  // A page without its choice would reload the app.
  await page.waitForTimeout(1500);
  await expect(warning).toBeVisible();
  expect(reloads).toBe(0);

  await button(page, seat).click({ force: true });
  await button(page, "Select tickets").click();
  await expect(page.getByRole("heading", { name: "Choose your tickets" })).toBeVisible();
  await expect(warning).not.toBeVisible();
});
