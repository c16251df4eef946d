import { expect, test } from "./chain.ts";
import { button, countRequests, restart } from "./phone.ts";

test("a guest finds their cinema and pins it, and it stands first from then on", async ({
  page,
}) => {
  const openCinemas = async () => {
    await button(page, "More").click();
    await button(page, "Cinemas").click();
    await expect(page.getByRole("heading", { name: "Cinemas", level: 1 })).toBeVisible();
  };
  await page.goto("/");
  await openCinemas();
  await page.getByRole("searchbox").fill("schauburg nordhaven");
  await button(page, "Select site: Schauburg").click();

  await restart(page);
  await openCinemas();
  await expect(page.getByRole("heading", { name: "Your Cinemas" })).toBeVisible();
  await expect(page.getByRole("listitem").filter({ hasText: "Nordhaven" }).first()).toContainText(
    "Schauburg",
  );
  await button(page, "Select site: Schauburg").click();
  await expect(button(page, "Select site: Schauburg")).toHaveAttribute("aria-pressed", "false");
});

test("a refresh leaves the pages beneath alone until the guest returns to them", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  const film = page.getByText("Last Ferry to Sandholm").first();
  await expect(film).toBeAttached();
  await button(page, "More").click();
  await button(page, "Cinemas").click();
  await expect(page.getByRole("searchbox")).toBeVisible();
  const before = await countRequests(chain, "GET", "films");

  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200, 600, { steps: 10 });
  await page.mouse.up();
  await expect.poll(() => countRequests(chain, "GET", "sites")).toBe(2);
  await expect(page.getByRole("searchbox")).toBeVisible();
  await page.waitForLoadState("networkidle");
  await expect(film).not.toBeAttached();
  expect(await countRequests(chain, "GET", "films")).toBe(before);

  await button(page, "Home").click();
  await expect(film).toBeAttached();
});

test("the phone's back button closes a trailer, and not the page", async ({ page }) => {
  await page.goto("/");
  await button(page, "Films").click();
  await button(page, "Play trailer").first().click();
  const video = page.getByRole("dialog").locator("video");
  await expect(video).toHaveJSProperty("paused", false);
  await page.evaluate(() => document.dispatchEvent(new Event("backbutton")));
  await expect(video).not.toBeAttached();
  await expect(button(page, "Films")).toHaveAttribute("aria-current", "page");
});
