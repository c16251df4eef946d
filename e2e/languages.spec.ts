/*
 * Checks which language the app starts in and whether the guest can change it: with a French phone
 * that loses the content requests, right after a reload, with a stored choice of German, and with
 * a German phone.
 */
import { expect, test } from "./chain.ts";
import { button, expectHome, restart } from "./phone.ts";

test("the app speaks the phone's language until the guest chooses another", async ({
  browser,
  baseURL,
  extraHTTPHeaders,
}) => {
  // The locale is fixed when a context is created, so this test makes one of its own. It has to
  // pass on the address and headers by hand, and to close the context itself.
  const context = await browser.newContext({ locale: "fr-CA", baseURL, extraHTTPHeaders });
  const page = await context.newPage();
  await page.goto("/");
  await expect(page.locator("html")).toHaveAttribute("lang", "fr");
  // Runs in the browser, where nothing of the test's scope exists, so the key is written inside.
  // English must be in the cache before the content requests are aborted, or the later choice
  // would have nothing to draw from.
  const isEnglishStored = async () => {
    const key = "WexelNolviMobile:mobile-cms-sales-channel-data-en";
    return Boolean(await caches.match(`/${encodeURIComponent(key)}`));
  };
  await expect.poll(() => page.evaluate(isEnglishStored)).toBe(true);
  await page.route("**/cms/**", (route) => route.abort());
  await restart(page);
  await button(page, "Plus").click();
  await button(page, "Réglages").click();
  await page.getByRole("button", { name: /Français/ }).click();
  await page.getByRole("option", { name: "English" }).click();
  await expect(button(page, "Home")).toBeVisible();
  await restart(page);
  await expectHome(page);
  await context.close();
});

test("a language that wasn't stored before the app was closed can be chosen", async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
  await page.reload();
  await button(page, "More").click();
  await button(page, "Settings").click();
  await page.getByRole("button", { name: /English/ }).click();
  await page.getByRole("option", { name: "Français" }).click();
  await expect(button(page, "Plus")).toBeVisible();
});

for (const languageTags of [
  ["en", "fr"],
  ["en", "fr", "de"],
])
  test(`a guest who once chose German can use a chain that offers ${languageTags.join()}`, async ({
    page,
    chain,
  }) => {
    await chain.changeContent("configuration", "languages.allLanguageTags", languageTags);
    await page.addInitScript(() => {
      const key = "CapacitorStorage.WexelNolviMobile:user-preferred-language-tag";
      // The stored value is JSON, hence the quotes within the quotes. It is in place before the
      // app's scripts run, and English is expected whether or not the chain lists German.
      localStorage.setItem(key, '"de"');
    });
    await page.goto("/");
    await expectHome(page);
    await expect(page.locator("html")).toHaveAttribute("lang", "en");
  });

test.describe("with a phone in German", () => {
  test.use({ locale: "de-DE" });

  test("a guest starts in the first language of a chain that is still working on theirs", async ({
    page,
    chain,
  }) => {
    await chain.changeContent("configuration", "languages.allLanguageTags", ["en", "fr", "de"]);
    await page.goto("/");
    await expectHome(page);
  });
});
