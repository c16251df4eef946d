/*
 * Tests how the app treats old browsers, from two sides. First the files under assets are blocked
 * or the user agent is an old one, and the tests look for the warning that the page shows by
 * itself. Then functions that old web views lack are deleted before the page's scripts run, and a
 * booking and the menu have to work without them. User agents are set for a whole group of tests,
 * while init scripts must be added before the page is opened.
 */
import { expect, test } from "./chain.ts";
import {
  addTicket,
  beginBooking,
  chooseSeats,
  enterDetails,
  expectTicket,
  proceed,
} from "./guest.ts";
import { acceptTerms, openOutside } from "./phone.ts";

const linux = "Mozilla/5.0 (Linux; Android 10; Pixel 3; wv) AppleWebKit/537.36 (KHTML, like Gecko)";
/**
 * Stops before any browser name or version. The Safari and Edge rows append theirs, and the iPad
 * test uses it bare.
 */
const mac = "Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15";
/**
 * Takes the version with underscores, as iOS writes it: "13_7" gives "CPU iPhone OS 13_7 like Mac
 * OS X".
 */
const iPhone = (version: string) =>
  `Mozilla/5.0 (iPhone; CPU iPhone OS ${version} like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148`;

/**
 * Each row has a name, a user agent and whether it counts as new enough. The pairs lie on both
 * sides of a limit: iOS 13.7 and 14.0, web view 78 and 79, Safari 13 and 14. The last row is
 * refused although it names Chrome 120, because no system is given.
 */
const agents = [
  ["iOS 13.7", iPhone("13_7"), false],
  ["iOS 14.0", iPhone("14_0"), true],
  [
    "an Android web view 78",
    `${linux} Version/4.0 Chrome/78.0.3904.108 Mobile Safari/537.36`,
    false,
  ],
  [
    "an Android web view 79",
    `${linux} Version/4.0 Chrome/79.0.3945.116 Mobile Safari/537.36`,
    true,
  ],
  ["Safari 13 on a Mac", `${mac} (KHTML, like Gecko) Version/13.1 Safari/605.1.15`, false],
  ["Safari 14 on a Mac", `${mac} (KHTML, like Gecko) Version/14.0 Safari/605.1.15`, true],
  ["Edge 120", `${mac} (KHTML, like Gecko) Chrome/120.0.0.0 Safari/537.36 Edg/120.0.0.0`, true],
  ["Firefox", "Mozilla/5.0 (X11; Linux x86_64; rv:121.0) Gecko/20100101 Firefox/121.0", false],
  ["a browser that hides its system", "Mozilla/5.0 Chrome/120.0.0.0", false],
] as const;

const warning = { name: "Unsupported web view engine" };

test.describe("the app's own script can't run, and the guest reads why if the browser is known to be too old", () => {
  test.beforeEach(async ({ page }) => {
    // With these requests aborted, the warning has to come from somewhere other than the files
    // under assets.
    await page.route("**/assets/*", (route) => route.abort());
    // Old web views don't have it.
    await page.addInitScript(() =>
      Object.defineProperty(Navigator.prototype, "userAgentData", { value: undefined }),
    );
  });

  // The user agent belongs to the browser context, which exists before a test's body runs. So each
  // row gets a group of its own, where test.use can set it.
  for (const [name, userAgent, isSupported] of agents)
    test.describe(name, () => {
      test.use({ userAgent });
      test(isSupported ? "is new enough" : "is too old", async ({ page }) => {
        await page.goto("/");
        // With visible set to false, the check passes for a dialog that is hidden or missing. For
        // iOS 13.7, isSupported is false, so the dialog must show.
        await expect(page.getByRole("alertdialog", warning)).toBeVisible({ visible: !isSupported });
      });
    });

  test.describe("an iPad that looks like a Mac", () => {
    test.use({ userAgent: mac });
    test("is new enough", async ({ page }) => {
      // The user agent is the same as a Mac's, so only these two properties can give the iPad
      // away. maxTouchPoints has a getter and no setter, so Object.assign would throw on it, and
      // it has to be defined anew.
      await page.addInitScript(() => {
        Object.assign(Navigator.prototype, { standalone: false });
        Object.defineProperty(Navigator.prototype, "maxTouchPoints", { value: 5 });
      });
      await page.goto("/");
      await expect(page.getByRole("alertdialog", warning)).toBeHidden();
    });
  });
});

test.describe("in a web view that is too old", () => {
  test.use({ userAgent: iPhone("13_7") });
  test("a guest can continue anyway, and isn't asked again", async ({ page }) => {
    const calls: string[][] = [];
    // Exposed before the page opens, so that the init script finds it on the window. It passes
    // what the page calls on to this test, where the arguments are collected as one list per call.
    await page.exposeFunction("callPhone", (...call: string[]) => void calls.push(call));
    // As on a phone, where the splash screen would cover the box.
    await page.addInitScript(() =>
      Object.assign(window, { Capacitor: { nativePromise: Reflect.get(window, "callPhone") } }),
    );
    await page.goto("/");
    await page.getByRole("button", { name: "Continue" }).click();
    await expect(page.getByRole("alertdialog", warning)).toBeHidden();
    // Compares by value and allows other calls besides this one.
    expect(calls).toContainEqual(["SplashScreen", "hide"]);
    // A reload starts the page's scripts afresh but keeps its storage, so the guest's choice must
    // have outlived the page.
    await page.reload();
    await expect(page.getByRole("alertdialog", warning)).toBeHidden();
  });
});

/** Removes what came after Chrome 79 or iOS 14. */
const makeBrowserOld = () => {
  // Each row is an owner and the names to delete from it. The owner must be the object that holds
  // the property itself: the prototype above Uint8Array's is the one that all typed arrays share,
  // and two steps up from an array's iterator is the one that all iterators share. The function
  // runs inside the page, so it can't use anything declared outside it.
  const newer: [owner: object, ...names: string[]][] = [
    [String.prototype, "at", "isWellFormed", "replaceAll", "toWellFormed"],
    [Array.prototype, "at", "findLast", "findLastIndex"],
    [Array.prototype, "toReversed", "toSorted", "toSpliced", "with"],
    [Object.getPrototypeOf(Uint8Array.prototype), "at", "findLast", "toReversed", "toSorted"],
    [Uint8Array, "fromBase64", "fromHex"],
    [Uint8Array.prototype, "toBase64", "toHex"],
    [Array, "fromAsync"],
    [Object, "groupBy", "hasOwn"],
    [Map, "groupBy"],
    [Set.prototype, "difference", "intersection", "isSubsetOf", "union"],
    [Object.getPrototypeOf(Object.getPrototypeOf([].values())), "filter", "find", "map", "toArray"],
    [Promise, "any", "try", "withResolvers"],
    [RegExp, "escape"],
    [Intl, "DisplayNames", "ListFormat", "Segmenter", "supportedValuesOf"],
    [Crypto.prototype, "randomUUID"],
    [AbortSignal, "abort", "any", "timeout"],
    [AbortSignal.prototype, "reason", "throwIfAborted"],
    [Blob.prototype, "arrayBuffer", "stream", "text"],
    [URL, "canParse", "parse"],
    [Document.prototype, "getAnimations", "replaceChildren", "startViewTransition", "timeline"],
    [DocumentFragment.prototype, "replaceChildren"],
    [Element.prototype, "checkVisibility", "getAnimations", "replaceChildren", "role"],
    [HTMLElement.prototype, "inert", "popover", "showPopover"],
    [HTMLFormElement.prototype, "requestSubmit"],
    [HTMLDialogElement.prototype, "show", "showModal"],
    [ResizeObserverEntry.prototype, "borderBoxSize", "contentBoxSize"],
    [Navigator.prototype, "locks", "permissions", "storage", "userActivation", "userAgentData"],
    [window, "AggregateError", "BroadcastChannel", "FinalizationRegistry", "WeakRef"],
    [window, "cancelIdleCallback", "requestIdleCallback", "scheduler"],
    [window, "navigation", "reportError", "structuredClone"],
  ];
  // Reflect.deleteProperty returns false where a property can't be deleted, while the delete
  // operator would throw in strict mode and leave the rest of the list in place.
  for (const [owner, ...names] of newer)
    for (const name of names) Reflect.deleteProperty(owner, name);
};

test("a guest buys a ticket in the oldest web views that the app is meant for", async ({
  context,
  page,
}) => {
  // A whole booking takes its time on a busy machine.
  test.setTimeout(90_000);
  // Added to the context and not the page, so the payment popup is made old as well.
  await context.addInitScript(makeBrowserOld);
  const errors: Error[] = [];
  // Listens before the first page opens, so that errors thrown while the app starts are caught,
  // too.
  page.on("pageerror", (error) => errors.push(error));
  await beginBooking(page);
  await proceed(page, "Continue", "Choose your seats");
  await chooseSeats(page);
  await proceed(page, "Select tickets", "Choose your tickets");
  await addTicket(page, "Adult");
  await addTicket(page, "Adult");
  await proceed(page, "Continue", "Add food & drink");
  // Without any food, the checkout skips the page "Your order" that a booking with popcorn passes
  // through.
  await proceed(page, "Checkout", "Your details");
  await enterDetails(page);
  await proceed(page, "Payment", "Payment");
  await acceptTerms(page);
  const popup = await openOutside(page, "Pay by card");
  await popup.getByRole("button", { name: /^Pay €/ }).click();
  await expectTicket(page);
  await expect(page.locator(".wx-barcode svg")).toBeVisible();
  // A missing function may break something that none of the steps above would notice. Here any
  // uncaught error in the app's page fails the test.
  expect(errors).toEqual([]);
});

test("in the oldest web views, too, screen readers find nothing below the open menu", async ({
  context,
  page,
}) => {
  await context.addInitScript(makeBrowserOld);
  await page.goto("/");
  const header = page.locator("ion-header");
  // The first round opens the menu and expects aria-hidden to be "true", the second closes it and
  // expects "false", so a header that stays hidden afterwards is noticed as well.
  for (const isOpen of [true, false]) {
    await page
      .getByRole("button", { name: isOpen ? "More" : "Close" })
      .last()
      .click();
    await expect(header).toHaveAttribute("aria-hidden", String(isOpen));
  }
});
