import { expect, test } from "./chain.ts";
import { button, restart } from "./phone.ts";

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
