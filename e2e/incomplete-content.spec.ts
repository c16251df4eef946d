import type { Page } from "@playwright/test";
import { defaultCmsConfiguration } from "../packages/nolvi-mobile-core/src/defaults/defaultCmsConfiguration.ts";
import { defaultLanguageText } from "../packages/nolvi-mobile-core/src/defaults/defaultLanguageText.ts";
import { deepMerge } from "../packages/ulk-domain/src/records/deepMerge.ts";
import { expect, test } from "./chain.ts";
import { bookSeat, runInApp, signIn } from "./phone.ts";

declare const enableAutomationFeatures: () => void;
declare const automationNavigate: (path: string) => void;

type Content = Record<string, unknown>;
type Choose = (path: string, isRecord: boolean) => boolean;

/** The app refuses to start without these: a theme, the servers' addresses, and what its features require. */
const required = [
  /^(entityTag|languages|themes)/,
  /^configuration\.(loyalty|transaction|languageVariantConfiguration)$/,
  /^configuration\.languageVariantConfiguration\.\w+(\.shared(\.initial(\.services.*)?)?)?$/,
  /^configuration\.(transaction\.customerDetails|loyalty\.memberDetails)$/,
  /^configuration\.loyalty\.memberDetails\.updateMemberDetailsForm(\.\w+)?$/,
  /^configuration\.loyalty\.signUp\.(clubId|signUpForm\.\w+)$/,
  /\.(signInBannerDescription|member(Not)?SignedInButtonAriaLabel)$/,
  /^languageText\.\w+\.(browsing|foodAndBeverage|loyalty(\.\w+)?|shared|tickets)$/,
  /\.pages\.(events|eventDetails|foodAndBeverage|member\w+|signInOrSignUp|updateMemberDetails)$/,
  /\.(components\.general|components\.appBar|eventDetailsModal|orderTipForm|ticketRedemptionCodeForm(Modal)?)$/,
];

const isRecord = (value: unknown): value is Content =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** The content with null in place of what is chosen. */
const remove = (content: Content, choose: Choose, above = ""): Content =>
  Object.fromEntries(
    Object.entries(content).map(([name, value]) => {
      const path = above + name;
      const isRequired = required.some((pattern) => pattern.test(path));
      if (!isRequired && choose(path, isRecord(value))) return [name, null];
      return [name, isRecord(value) ? remove(value, choose, `${path}.`) : value];
    }),
  );

const builtIn: Record<string, object> = {
  configuration: defaultCmsConfiguration,
  "language-text": { languageText: { en: defaultLanguageText } },
};

/** Starts the app with content from which the chain has removed something. */
const restartWithout = async (page: Page, choose: Choose) => {
  await page.route(/\/cms\/api\//, async (route) => {
    const response = await route.fetch();
    const name = new URL(response.url()).pathname.split("/").at(-1)!;
    const whole = deepMerge(builtIn[name]!, (await response.json()) as object) as Content;
    await route.fulfill({ response, json: remove(whole, choose) });
  });
  await page.addInitScript(() => {
    for (const key of Object.keys(localStorage))
      if (/cms|fresh/.test(key)) localStorage.removeItem(key);
  });
  await page.reload();
  await expect(page.getByText("Last Ferry to Sandholm").first()).toBeVisible();
};

/** Waits until all that a page requests is there. */
const followRequests = (page: Page) => {
  const running = new Set<unknown>();
  page.on("request", (request) => running.add(request));
  page.on("requestfinished", (request) => running.delete(request));
  page.on("requestfailed", (request) => running.delete(request));
  return async () => {
    for (let quiet = 0; quiet < 4; quiet = running.size === 0 ? quiet + 1 : 0)
      await page.waitForTimeout(50);
  };
};

const isOneOf =
  (...patterns: RegExp[]): Choose =>
  (path) =>
    patterns.some((pattern) => pattern.test(path));

/** By what the chain's content lacks. */
const removals: Record<string, Choose> = {
  "each setting and text": (_, isARecord) => !isARecord,
  "each record": isOneOf(
    /^configuration\.(foodAndBeverage|seatMap|\w+\.\w+)$/,
    /^configuration\.languageVariantConfiguration\.en\.standardPages$/,
    /\.en\.shared(\.initial)?\.(browsing|localisation|navigation)$/,
    /^languageText\.en\.(seatMap|sites|\w+\.\w+\.\w+\.\w+)$/,
  ),
};

const memberPages = ["member", "rewards", "cards", "personal-details", "bookings/upcoming"];
const steps = ["booking", "seats", "tickets", "menu", "order", "details", "payment"];

test.describe("every page can be drawn when the chain's content lacks", () => {
  for (const [what, choose] of Object.entries(removals))
    test(what, async ({ page, chain }) => {
      test.setTimeout(120_000);
      const failures: string[] = [];
      page.on("console", (message) => {
        // What React has caught while it drew a page.
        if (/^\w*Error: /.test(message.text()))
          failures.push(`${new URL(page.url()).pathname}: ${message.text()}`);
      });
      const settle = followRequests(page);
      await page.goto("/");
      await signIn(page);
      await restartWithout(page, choose);
      await bookSeat(page, chain);
      const { showtimeId, siteId } = await runInApp(page, ({ stores }) => ({
        showtimeId: stores.order.data.order?.showtimes?.[0]?.showtimeId,
        siteId: stores.order.data.order?.siteId,
      }));
      await page.evaluate(() => enableAutomationFeatures());
      await page.waitForFunction(() => "automationNavigate" in window);
      for (const path of [
        "/films",
        "/films/ferry",
        "/events",
        "/cinemas",
        `/cinemas/${siteId}`,
        "/watchlist",
        "/settings",
        ...memberPages.map((name) => `/membership/${name}`),
        ...steps.map((name) => `/showtime/${showtimeId}/${name}`),
      ]) {
        // Ignored while another page is still coming in.
        await expect(async () => {
          await page.evaluate((to) => automationNavigate(to), path);
          expect(new URL(page.url()).pathname).toBe(path);
        }).toPass();
        await settle();
      }
      expect(failures).toEqual([]);
    });
});
