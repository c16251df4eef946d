import { expect, test } from "./chain.ts";

test("the app shows whose cinema it is", async ({ page }) => {
  await page.goto("/");
  await expect(page.getByRole("heading", { name: "Orla Lichtspiele" })).toBeVisible();
  const logo = page.locator("img");
  await expect
    .poll(() => logo.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .not.toBe(0);
});

test("a dead content system ends in a message, and Retry starts the app", async ({
  page,
  chain,
}) => {
  await chain.interfere("GET /cms/api/v1/sales-channels/{channel}/configuration", { status: 500 });
  await page.goto("/");
  await expect(page.getByRole("alert")).toHaveText("The cinema can't be reached right now.");
  await page.getByRole("button", { name: "Retry" }).click();
  await expect(page.getByRole("heading", { name: "Orla Lichtspiele" })).toBeVisible();
});
