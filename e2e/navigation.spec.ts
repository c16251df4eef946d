/*
 * Runs the app in a browser and checks what guests meet as they move about: lost tokens, the back
 * button, tabs, keyboard focus, links and screen-reader messages. Each test steers two sides:
 * `page` is the phone, where routes cut or answer requests, and `chain` is the other end, whose
 * clock, content and response times can be changed. Order matters throughout, because a
 * disturbance has to be in place before the step that should meet it, and is lifted only once its
 * effect has been seen.
 */
import { expect, test } from "./chain.ts";
import { enterDetails, heading, proceed } from "./guest.ts";
import {
  bookSeat,
  button,
  expectHome,
  getCartId,
  leaveDuring,
  openPath,
  openStep,
  pressBack,
} from "./phone.ts";

test("without a token guests get what is on the phone, and Retry leads home again", async ({
  page,
}) => {
  // The route is set before the first load, so that the first token request already fails. It is
  // removed only after the offline button shows, or Retry might have nothing to recover from.
  await page.route(/\/zav-token\//, (route) => route.abort());
  await page.goto("/");
  await expect(button(page, "View offline orders")).toBeVisible();
  await page.unroute(/\/zav-token\//);
  await button(page, "Retry").click();
  await expect(page.getByAltText(/^Theatrical poster/).first()).toBeVisible();
});

test("a booking goes on while the app's token can't be renewed", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  // The chain's clock moves before the phone's: a response in between would tell the app a wrong time.
  await page.waitForTimeout(2000);
  // After 55 minutes of the token's hour it is still valid, so the booking can go on although each
  // request for a new one is aborted.
  await chain.moveClock({ minutes: 55 });
  await page.route(/\/zav-token\//, (route) => route.abort());
  expect(await bookSeat(page, chain)).toBeTruthy();
  await expectHome(page);
});

test("a guest who returns before the network does goes on with their booking, also without a token", async ({
  page,
  chain,
}) => {
  // The last response of Home: if one came while the clocks are moved, the app would get a new token.
  await Promise.all([page.waitForResponse("**/events"), page.goto("/")]);
  // At 53 minutes the token still has 7 left, enough to reach the details step. The 7.2 minutes
  // added during the absence make 60.2, so it has expired when the guest returns.
  await chain.moveClock({ minutes: 53 });
  await openStep(page, chain, "details");
  await enterDetails(page);
  let lostRequests = 0;
  await page.route(/\/zav-token\//, (route) => {
    lostRequests += 1;
    return route.abort();
  });
  // The token lasts for an hour.
  await leaveDuring(page, () => chain.moveClock({ minutes: 7.2 }));
  // Proves that the app did ask for a token and failed. Without this wait the route could be
  // lifted before any request was lost.
  await expect.poll(() => lostRequests).toBeGreaterThan(0);
  // Longer than another page takes to open.
  await page.waitForTimeout(1000);
  await page.unroute(/\/zav-token\//);
  await proceed(page, "Payment", "Payment");
});

test("the phone's back button closes what is open, and leads home", async ({ page }) => {
  await page.goto("/");
  await button(page, "Films").click();
  await button(page, "More").click();
  await expect(button(page, "Settings")).toBeVisible();
  // Each press undoes one thing: this one closes the menu and leaves Films current, the next
  // leaves the sign-in page for Films, and the last leads Home.
  await pressBack(page);
  await expect(button(page, "Films")).toHaveAttribute("aria-current", "page");
  await expect(button(page, "More")).toHaveAttribute("aria-expanded", "false");
  await page.getByRole("button", { name: "Sign in or sign up" }).click();
  await expect(page.getByRole("heading", { name: "Sign in or sign up" })).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole("heading", { name: "Films" })).toBeVisible();
  await pressBack(page);
  await expectHome(page);
});

test("a tab keeps its place, and a page left by a tab is gone", async ({ page }) => {
  await page.goto("/");
  await button(page, "Films").click();
  // A locator is looked up again at each use, so after the return to Films it finds whichever
  // poster is there then. The scope keeps out posters of other pages.
  const film = page.locator(".nm-films-page").getByAltText(/The Salt Road$/);
  await film.scrollIntoViewIfNeeded();
  await button(page, "Sign in or sign up").click();
  await expect(page.getByRole("heading", { name: "Sign in or sign up" })).toBeVisible();
  await button(page, "Home").click();
  await expectHome(page);
  await button(page, "Films").click();
  await expect(film).toBeInViewport();
  // A CSS locator also counts hidden elements, unlike a look-up by role, so zero means that the
  // page is out of the document and not merely out of sight.
  await expect(page.locator("h1", { hasText: "Sign in" })).toHaveCount(0);
});

test("a page that a guest went back from is opened anew", async ({ page }) => {
  await page.goto("/");
  await expect(button(page, "Home")).toBeVisible();
  await page.evaluate(() => {
    const automation = window as unknown as {
      enableAutomationFeatures: () => void;
      automationNavigate: (path: string) => void;
    };
    automation.enableAutomationFeatures();
    automation.automationNavigate("/films/ferry");
  });
  const openSignIn = async () => {
    await expect(page.getByRole("heading", { name: "Film showtime" })).toBeVisible();
    await button(page, "Sign in or sign up").click();
    // A handle stays bound to this one element, where a locator would find the new page's heading
    // the second time.
    return page.getByRole("heading", { name: "Sign in or sign up" }).elementHandle();
  };
  const first = await openSignIn();
  await button(page, "Back").click();
  await openSignIn();
  // If the page had been kept and shown again, the first heading would still be connected. A
  // missing handle gives undefined, which fails here too.
  expect(await first?.evaluate((heading) => heading.isConnected)).toBe(false);
});

test("the focus moves along with the pages, and stays in the open menu", async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
  await button(page, "Sign in or sign up").press("Enter");
  await expect(page.getByRole("heading", { name: "Sign in or sign up" })).toBeFocused();
  // Steps back from the heading to the control before it; Enter there leaves the page, and the
  // focus must return to the button that opened it.
  await page.keyboard.press("Shift+Tab");
  await page.keyboard.press("Enter");
  await expect(button(page, "Sign in or sign up")).toBeFocused();

  await button(page, "More").press("Enter");
  // Tries to force the focus out of the open menu. The menu must refuse it, and the next Tab must
  // land on an entry inside.
  await button(page, "Sign in or sign up").focus();
  await expect(button(page, "Sign in or sign up")).not.toBeFocused();
  await page.keyboard.press("Tab");
  await expect(button(page, "Cinemas")).toBeFocused();
  await page.keyboard.press("Escape");
  await expect(button(page, "More")).toBeFocused();
  await page.keyboard.press("Enter");
  await button(page, "Settings").press("Enter");
  await expect(page.getByRole("heading", { name: "Settings" })).toBeFocused();

  await page.getByRole("button", { name: "Language" }).press("Enter");
  await expect(page.getByRole("option", { name: "English" })).toBeFocused();
  await page.keyboard.press("ArrowDown");
  await expect(page.getByRole("option", { name: "Français" })).toBeFocused();
  // Leaves the list without pressing Enter on Français; the steps below still look for English
  // names.
  await page.keyboard.press("Escape");
  await expect(page.getByRole("button", { name: "Language" })).toBeFocused();

  await button(page, "Home").press("Enter");
  const heading = page.getByRole("heading", { name: "Home" });
  await expect(heading).toBeFocused();
  // A label alone would be read as its picture: "logo".
  await expect(heading).toHaveText("Home");
});

test("a link of the chain's texts ends no booking, wherever it leads", async ({
  page,
  context,
  chain,
}) => {
  // Set on the context, as a popup is a page of its own that a route on `page` would not cover.
  // The empty HTML answer keeps the test off the network.
  await context.route("https://*.kino.test/**", (route) =>
    route.fulfill({ contentType: "text/html" }),
  );
  // Covers both kinds of link: an address without a scheme, expected to open outside as https, and
  // a path of the app itself.
  const label = [
    { text: "I agree to the " },
    { text: "terms", href: "www.kino.test/terms" },
    { text: " for " },
    { text: "all films", href: "/films" },
  ];
  const texts = "languageText.en.transaction.transaction.omnichannel.termsAndConditions";
  await chain.changeContent("language-text", `${texts}.label`, label);
  const htmlContent = '<a href="https://map.kino.test/">Map</a>';
  const rows = [{ areas: [{ contents: [{ contentType: "RichTextEditor", htmlContent }] }] }];
  const pages = "configuration.languageVariantConfiguration.en.standardPages";
  await chain.changeContent("configuration", `${pages}.siteDetails.0.content.rows`, rows);

  const openLink = async (name: string) => {
    const link = page.getByRole("link", { name });
    // The wait for the popup starts before the click, or a quick popup could be missed. Its
    // address may be blank at first, hence the wait for the URL.
    const [outside] = await Promise.all([page.waitForEvent("popup"), link.click()]);
    await outside.waitForURL(/kino/);
    return outside.url();
  };
  await page.goto("/");
  await expectHome(page);
  await openPath(page, "/cinemas/hafenspeicher");
  await page.getByRole("button", { name: "Opening hours" }).click();
  expect(await openLink("Map")).toBe("https://map.kino.test/");
  const orderId = await openStep(page, chain, "payment");
  expect(await openLink("terms")).toBe("https://www.kino.test/terms");
  // A path of the app opens in the same page, so no popup is awaited. The cart must still be the
  // order that was begun before.
  await page.getByRole("link", { name: "all films" }).click();
  await expect(heading(page, "Films")).toBeVisible();
  expect(await getCartId(page)).toBe(orderId);
});

test("screen readers say that a page is still loading, and by its heading when it is there", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  await expect(page.locator(".nm-loading-status")).toBeAttached();
  await page.evaluate(() => {
    const said: string[] = [];
    // Kept on the window so that later calls of `evaluate` can read it; a full page load would
    // lose the list.
    Object.assign(window, { said });
    // Watches the whole body, so it also works if the status element is replaced. Any change on
    // the page records the current text again, and empty texts are skipped.
    new MutationObserver(() => {
      const text = document.querySelector(".nm-loading-status")?.textContent;
      if (text) said.push(text);
    }).observe(document.body, { subtree: true, childList: true, characterData: true });
  });
  // The set drops repeats but keeps the order of first appearance: "Loading…", "Loading…", "Cinema
  // details" becomes two entries.
  const getSaid = () => page.evaluate(() => [...new Set((window as { said?: string[] }).said)]);

  // The delay of 4 seconds is set before the page opens, so that it stays loading long enough for
  // this to be announced.
  await chain.interfere("GET film-screening-dates", { delay: 4000 });
  await openPath(page, "/cinemas/hafenspeicher");
  await expect(page.getByRole("heading", { name: "Cinema details" })).toBeFocused();
  await expect.poll(getSaid).toEqual(["Loading…", "Cinema details"]);
});
