/*
 * Checks the app's navigation with random but repeatable taps. The first test taps without waiting
 * for pages to settle, and after every ten taps compares address, heading and selected tab with
 * the `pages` table. The second keeps a trail of the pages it has visited, as a model of the
 * browser's history, and expects each step back to show the one before. Both read the app through
 * `readPage`, which takes a single look and doesn't wait, so they repeat their comparisons until
 * these hold or time runs out.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import { expectHome, pressBackNow } from "./phone.ts";
import { createRandom } from "./random.ts";

/** Each page's heading and selected tab. */
const pages: Record<string, readonly [heading: string, tab: string]> = {
  "/home": ["Home", "Home"],
  "/films": ["Films", "Films"],
  "/events": ["Events", "Events"],
  "/food-and-drink": ["Food & drink", "Food & drink"],
  "/food-and-drink/sign-in": ["Sign in or sign up", "Food & drink"],
  "/membership/sign-in": ["Sign in or sign up", ""],
  "/cinemas": ["Cinemas", ""],
  "/settings": ["Settings", ""],
};
const phoneBack = "the phone's back button";
const tabs = ["Home", "Films", "Events", "Food & drink", "More"];
const names = [...tabs, "Sign in or sign up", "Back", phoneBack];
/**
 * Used for the tap right after "More". "Settings" is in the list twice, so it comes up in two of
 * five draws.
 */
const menu = ["Cinemas", "Settings", "Settings", "Close", "Films"];

/** Taps a button where it is right now, also while it moves. */
const tap = async (page: Page, name: string) => {
  if (name === phoneBack) return pressBackNow(page);
  // A locator's own tap would wait until the button stands still. The place is read once instead,
  // and tapped even if the button has moved on since.
  const place = await page.evaluate((text) => {
    const isMeant = (element: Element) =>
      (element.getAttribute("aria-label") ?? element.textContent) === text &&
      element.checkVisibility();
    const button = [...document.querySelectorAll("button")].findLast(isMeant);
    // Without such a button, the empty rectangle puts the centre at -9, -9, and the check below
    // skips the tap. The same goes for a button whose centre lies beyond the left or upper edge.
    const { x, y, width, height } = button?.getBoundingClientRect() ?? new DOMRect(-9, -9);
    return [x + width / 2, y + height / 2] as const;
  }, name);
  return place[0] > 0 && place[1] > 0 ? page.touchscreen.tap(...place) : undefined;
};

/**
 * While two pages are shown, their headings are joined, as in "Home,Films", which matches no entry
 * of the table.
 */
const readPage = (page: Page) =>
  page.evaluate(() => ({
    path: location.pathname,
    heading: Array.from(
      document.querySelectorAll("#pages > .ion-page:not(.ion-page-hidden) h1"),
      (heading) => heading.getAttribute("aria-label") ?? heading.textContent,
    ).join(),
    tab: document.querySelector("nav [aria-current=page]:not(li *)")?.textContent ?? "",
  }));

// `--repeat-each=10` runs it with ten different seeds.
test("however quickly guests tap, address, page and selected tab agree", async ({ page }, {
  repeatEachIndex,
}) => {
  // Counts from 1, because the generator multiplies its state: from a seed of 0 it would yield
  // nothing but zeros.
  const { random, choose } = createRandom(repeatEachIndex + 1);
  await page.goto("/");
  await expectHome(page);
  const taps: string[] = [];
  while (taps.length < 30) {
    const name = choose(taps.at(-1) === "More" ? menu : names);
    taps.push(name);
    await tap(page, name);
    await page.waitForTimeout(50 + random() * 350);
    if (taps.length % 10 > 0) continue;
    // The check below ends at its first success, so without this pause it could accept a state
    // that the app merely passes through.
    await page.waitForTimeout(600);
    await expect(async () => {
      const shown = await readPage(page);
      expect([shown.heading, shown.tab], taps.join(", ")).toEqual(pages[shown.path]);
    }).toPass({ timeout: 3000 });
  }
});

// `--repeat-each=20` takes twenty different walks.
test("the browser's back button always leads to the page before", async ({ page }, {
  repeatEachIndex,
}) => {
  const { choose } = createRandom(repeatEachIndex + 1);
  await page.goto("/");
  await expectHome(page);
  // A busy machine takes its time for each page.
  test.setTimeout(90_000);
  // The last entry is the page that the guest is on. The first one stays, as `goBack` runs only
  // while there are at least two.
  const trail = [await readPage(page)];
  const goBack = async () => {
    const left = trail.pop()!;
    await expect(
      async () => {
        // Ignored until the page has moved in.
        if ((await readPage(page)).path === left.path) await page.evaluate(() => history.back());
        await expect.poll(() => readPage(page), { timeout: 1000 }).toEqual(trail.at(-1));
      },
      trail.map(({ path }) => path).join(", "),
    ).toPass({ timeout: 15_000 });
  };
  const goOn = async () => {
    const { path } = trail.at(-1)!;
    const film = page.locator("#pages > .ion-page:not(.ion-page-hidden) img[alt^=Theatrical]");
    // "More" is left out, since it opens a menu instead of a page, and so is the tab whose page is
    // shown already.
    const tab = choose(tabs.slice(0, 4).filter((name) => pages[path]?.[0] !== name));
    const ways = [() => tap(page, tab), () => tap(page, "Sign in or sign up")];
    if (["/home", "/films"].includes(path)) ways.push(() => film.first().click());
    const go = choose(path.endsWith("/sign-in") ? ways.slice(0, 1) : ways);
    await expect(async () => {
      // A repeated try taps again only if the address is still the old one. Otherwise one step
      // could add two entries to the history, and the trail would no longer match it.
      if ((await readPage(page)).path === path) await go();
      const shown = await readPage(page);
      expect(shown.path).not.toBe(path);
      // The page before it has gone.
      expect(shown.heading).toMatch(/^[^,]+$/);
      expect(shown.heading).not.toBe(trail.at(-1)!.heading);
      // Comes after all the checks, so a try that fails leaves the trail as it was.
      trail.push(shown);
    }).toPass();
  };
  for (let step = 0; step < 10; step++)
    await (trail.length > 1 && choose([true, false, false]) ? goBack() : goOn());
  while (trail.length > 1) await goBack();
});
