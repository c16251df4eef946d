/*
 * Starts the app with content of the chain that is spoilt in one way per test, and checks that a
 * fixed list of pages still gets a heading and logs no error. `restartWith` catches the content
 * requests, merges each response with the built-in defaults and passes the result through one of
 * the `changes`. The first start and the sign-in use sound content, so only the reload and what
 * follows meet the spoilt one. A seat is booked before the walk, since the order supplies the
 * showtime and the site for the paths.
 */
import type { Page } from "@playwright/test";
import { defaultCmsConfiguration } from "../packages/nolvi-mobile-core/src/defaults/defaultCmsConfiguration.ts";
import { defaultLanguageText } from "../packages/nolvi-mobile-core/src/defaults/defaultLanguageText.ts";
import { deepMerge } from "../packages/ulk-domain/src/records/deepMerge.ts";
import { shownPage } from "../packages/nolvi-mobile/src/navigation/lifecycle.ts";
import { expect, test } from "./chain.ts";
import { bookSeat, runInApp, signIn } from "./phone.ts";

declare const enableAutomationFeatures: () => void;
declare const automationNavigate: (path: string) => void;

type Content = Record<string, unknown>;
type Choose = (path: string, isRecord: boolean) => boolean;

/** The app can't start without these: the servers' addresses. */
const required = [
  /^entityTag/,
  /^configuration(\.languageVariantConfiguration(\.\w+(\.shared(\.initial(\.services.*)?)?)?)?)?$/,
];

const isRecord = (value: unknown): value is Content =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** The content with null in place of what is chosen. */
const remove = (content: Content, choose: Choose, above = ""): Content =>
  Object.fromEntries(
    Object.entries(content).map(([name, value]) => {
      const path = above + name;
      const isRequired = required.some((pattern) => pattern.test(path));
      // The required paths are ruled out before the choice is asked, so even a choice of
      // everything leaves the addresses and the records above them. A chosen record becomes null
      // as a whole, and nothing below it is visited.
      if (!isRequired && choose(path, isRecord(value))) return [name, null];
      return [name, isRecord(value) ? remove(value, choose, `${path}.`) : value];
    }),
  );

const long = (value: unknown) => (typeof value === "string" ? value.repeat(10) : value);

/** An editor's slips: copies of an entry without a field, with an unknown one, with null, and with long texts. */
const spoil = (entry: unknown) => {
  // An entry without fields has none to leave out. For an empty list the entry is `undefined`,
  // which JSON writes as null, so that list gets four odd entries too.
  if (!isRecord(entry)) return [null, "", {}, long(entry)];
  const change = (changeField: (value: unknown) => unknown) =>
    Object.fromEntries(Object.entries(entry).map(([name, value]) => [name, changeField(value)]));
  // JSON leaves out fields that are `undefined`, so each of these copies arrives without one
  // field. An entry with three fields gives three of them, and nine copies in all.
  const withoutOne = Object.keys(entry).map((name) => ({ ...entry, [name]: undefined }));
  return [null, "", {}, { ...entry, extra: {} }, ...withoutOne, change(() => null), change(long)];
};

/** The content with spoilt copies of an entry in each list, beside those that are right. */
const spoilLists = (value: unknown): unknown => {
  // Only the first entry serves as the model for the slips. The right entries follow them, and are
  // themselves searched for lists.
  if (Array.isArray(value)) return [...spoil(value[0]), ...value.map(spoilLists)];
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, spoilLists(field)]),
  );
};

/**
 * Changes texts at any depth, but not the names of fields. Numbers, booleans and null come back as
 * they are.
 */
const changeTexts = (value: unknown, change: (text: string) => string): unknown => {
  if (typeof value === "string") return change(value);
  if (Array.isArray(value)) return value.map((item) => changeTexts(item, change));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, changeTexts(field, change)]),
  );
};

/** Returns a text that asks for values of another kind than there are, and for one that there isn't. */
const misuseValues = (text: string) =>
  text.replace(/\$\{(\w+)(\|d)?[^{}]*\}/g, (_, name, isDate) =>
    isDate ? `\${${name}|c}` : `\${${name}|d}\${nothing}`,
  );

/** Returns the texts in bold, as an editor can write each. */
const embolden = (value: unknown): unknown => {
  // "Pay" becomes `[{ text: "Pay", style: "Bold" }]`. A list is taken for a text already in parts,
  // so its parts get the style and aren't searched further.
  if (typeof value === "string") return [{ text: value, style: "Bold" }];
  if (Array.isArray(value)) return value.map((part: object) => ({ ...part, style: "Bold" }));
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, embolden(field)]));
};

/**
 * The keys are the last part of a content request's path, by which `restartWith` looks them up.
 * Each such request has to end in one of them.
 */
const builtIn: Record<string, object> = {
  configuration: defaultCmsConfiguration,
  "language-text": { languageText: { en: defaultLanguageText } },
};

/** Starts the app with other content of the chain. */
const restartWith = async (page: Page, change: (content: Content) => unknown) => {
  await page.route(/\/cms\/api\//, async (route) => {
    const response = await route.fetch();
    const name = new URL(response.url()).pathname.split("/").at(-1)!;
    const whole = deepMerge(builtIn[name]!, (await response.json()) as object) as Content;
    await route.fulfill({ response, json: change(whole) });
  });
  // Runs at each load before the app's own scripts, so the reload can't start from content that
  // was put into `localStorage` earlier.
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
    // Four looks in a row, 50 ms apart, must find nothing running, which makes at least 200 ms of
    // quiet. One running request sets the count back to 0, so requests that follow from a response
    // are waited for as well.
    for (let quiet = 0; quiet < 4; quiet = running.size === 0 ? quiet + 1 : 0)
      await page.waitForTimeout(50);
  };
};

const isOneOf =
  (...patterns: RegExp[]): Choose =>
  (path) =>
    patterns.some((pattern) => pattern.test(path));

const without = (choose: Choose) => (content: Content) => remove(content, choose);

/**
 * Each change gets the content of one request at a time, the configuration or the texts, so
 * patterns for the other find nothing. Where `languageText` is missing, it stays `undefined` and
 * drops out of the JSON.
 */
const changes: Record<string, (content: Content) => unknown> = {
  "lacks each setting and text": without((_, isARecord) => !isARecord),
  "lacks each record": without(
    isOneOf(
      /^configuration\.(foodAndBeverage|seatMap|\w+\.\w+)$/,
      /^configuration\.languageVariantConfiguration\.en\.standardPages$/,
      /\.en\.shared(\.initial)?\.(browsing|localisation|navigation)$/,
      /^languageText\.en\.(seatMap|sites|\w+\.\w+\.\w+\.\w+)$/,
    ),
  ),
  "lacks each area": without(isOneOf(/^(configuration|languageText\.en)\.\w+$/)),
  "has odd entries in each list": spoilLists,
  "has only texts that can't be filled in": (content) => changeTexts(content, misuseValues),
  "has only bold texts": ({ languageText, ...others }) => ({
    ...others,
    languageText: embolden(languageText),
  }),
  "has only emptied texts": ({ languageText, ...others }) => ({
    ...others,
    languageText: changeTexts(languageText, () => ""),
  }),
};

const memberPages = ["member", "rewards", "cards", "personal-details", "bookings/upcoming"];
const steps = ["booking", "seats", "tickets", "menu", "order", "details", "payment"];

test.describe("every page can be drawn when the chain's content", () => {
  for (const [what, change] of Object.entries(changes))
    test(what, async ({ page, chain }) => {
      test.setTimeout(120_000);
      // Gathered during the walk and compared at its end, so one run can name several pages, each
      // with its path.
      const failures: string[] = [];
      page.on("console", (message) => {
        // What React has caught while it drew a page.
        if (/^(\w*Error:|\w+: Cannot render) /.test(message.text()))
          failures.push(`${new URL(page.url()).pathname}: ${message.text()}`);
      });
      // Listens before the first `goto`, as a request that began earlier wouldn't be counted.
      const settle = followRequests(page);
      await page.goto("/");
      await signIn(page);
      await restartWith(page, change);
      await bookSeat(page, chain);
      const { showtimeId, siteId } = await runInApp(page, ({ stores }) => ({
        showtimeId: stores.order.data.order?.showtimes?.[0]?.showtimeId,
        siteId: stores.order.data.order?.siteId,
      }));
      // The function for navigation appears only after this switch, hence the wait. It moves
      // within the running app, where `page.goto` would start the app anew for each path.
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
        await page.evaluate((to) => automationNavigate(to), path);
        // A page that leads elsewhere fails here, so the heading looked at belongs to the page
        // that was asked for. It is read after the requests have settled, since a response can
        // still replace what was drawn first.
        await expect(page).toHaveURL(path);
        await settle();
        // It gets the focus, and screen readers say it.
        await expect(page.locator(`#pages > ${shownPage} h1`), path).toHaveText(/\w/);
      }
      expect(failures).toEqual([]);
    });
});
