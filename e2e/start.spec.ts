import { expect, test } from "./chain.ts";

test("the app shows whose cinema it is", async ({ page }) => {
  await page.goto("/");
  await expect(page.getByRole("heading", { name: "Orla Lichtspiele" })).toBeVisible();
  const logo = page.locator("img").first();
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

test("the app lists cinemas and films, and Retry loads what has failed", async ({
  page,
  chain,
}) => {
  await chain.interfere("GET films", { status: 500 });
  await page.goto("/");
  await expect(page.getByRole("alert")).toBeVisible();
  await page.getByRole("button", { name: "Retry" }).click();
  for (const name of ["Hafenspeicher", "Last Ferry to Sandholm"])
    await expect(page.getByRole("heading", { name })).toBeVisible();
});
