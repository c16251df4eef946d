/*
 * Checks that the tip which a guest picks for their food is the one sent to the server. Both tests
 * use the pages like a guest, then read the requests that the chain has recorded. They compare the
 * complete list of amounts in order, so a missing or doubled request fails as well as a wrong sum.
 */
import { expect, test } from "./chain.ts";
import { addPopcorn, enterDetails, proceed } from "./guest.ts";
import { button, expectHome, openStep } from "./phone.ts";

test("a guest who changes the tip of a snack pays that tip", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  await button(page, "Food & drink").click();
  await expect(page.getByText("No cinema selected.")).toBeVisible();
  // Pages that are out of sight can hold the same button, and a click needs a single match.
  await button(page, "Add a location").filter({ visible: true }).click();
  await page.getByRole("button", { name: /^Hafenspeicher/ }).click();
  await page.getByRole("button", { name: /Popcorn for a whole row/ }).click();
  await button(page, "Add to cart €20.00").click();
  await button(page, "Open cart").click();
  await expect(page.getByText("Tip (10%)")).toBeVisible();
  await button(page, "Change tip").click();
  await page.getByRole("radio", { name: "15%" }).click();
  await button(page, "Done").click();
  await expect(page.getByText("Tip (15%)")).toBeVisible();

  await button(page, "Checkout").click();
  await enterDetails(page);
  await button(page, "Payment").click();
  await expect(page).toHaveURL(/\/food-and-drink\/payment$/);
  const requests = await chain.requests();
  const tips = requests.filter(({ operation }) => operation === "PUT orders/{orderId}/tip");
  // 15% of €20.00 is 3. The 10% shown at first would have been 2, and must not be sent, as the
  // guest changed it before the checkout.
  expect(tips.map(({ body }) => body)).toEqual([{ amount: 3 }]);
});

test("a tip that couldn't be saved at first is saved when the guest goes on", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  await openStep(page, chain, "menu");
  await addPopcorn(page);
  await proceed(page, "Checkout", "Your order");
  // Set after the order was made, so that the failure meets the changed tip and not the first one.
  await chain.interfere("PUT orders/{orderId}/tip", { status: 400, times: 1 });
  await button(page, "Change tip").click();
  await page.getByRole("radio", { name: "15%" }).click();
  await button(page, "Done").click();
  await expect(page.getByText("Your tip is not saved")).toBeVisible();
  await page.keyboard.press("Escape");
  await proceed(page, "Continue", "Your details");
  const saves = (await chain.requests()).filter(({ path }) => path.endsWith("/tip"));
  // The first amount is the suggested 10%, the second is the refused change, and the third is its
  // repetition on "Continue". 10% is 0.49, so 15% is 0.735, rounded to 0.74.
  expect(saves.map(({ body }) => body)).toEqual([
    { amount: 0.49 },
    { amount: 0.74 },
    { amount: 0.74 },
  ]);
});
