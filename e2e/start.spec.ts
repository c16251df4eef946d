/*
 * Runs the app in a browser page against a demo chain and checks what a guest sees when it starts,
 * starts again or comes back to the front. The usual path is to change the chain's content or
 * answers, or the page's network and browser features, then open the app and compare screen, phone
 * storage and the chain's request counts. Routes and init scripts affect later loads, so they are
 * set up before the goto or restart that they concern. Many tests move the chain's clock 31
 * minutes on, because content younger than half an hour isn't requested again. Counts run on
 * through a test and aren't reset by a restart.
 */
import type { Page, Route } from "@playwright/test";
import { buyTickets, findShowtime } from "../packages/demo-chain/src/controls/guest.ts";
import { startLimits } from "../packages/nolvi-mobile/src/start-up/content/startLimits.ts";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import {
  bookSeat,
  button,
  countRequests,
  expectHome,
  leaveFor,
  openPath,
  openStep,
  readPhone,
  restart,
  restartOffline,
  runInApp,
} from "./phone.ts";

/**
 * One load of the content makes two requests below this path, so the expected totals go from 2 to
 * 4 to 6 as a test loads it again.
 */
const cms = "/cms/api/";
/**
 * The braces are part of a plain string: the operation is named with its placeholder, not with a
 * real channel.
 */
const configurationOperation = "GET /cms/api/v1/sales-channels/{channel}/configuration";
const navigationTexts = "languageText.en.shared.shared.components.navigation";
const minimumAppVersion =
  "configuration.languageVariantConfiguration.en.shared.initial.services.minimumAppVersion";

/** Stands for a slip in the chain's content that nobody has thought of. */
const undrawable = "Undrawable";

/**
 * Makes the page throw as soon as the given text is written into a node, which imitates a failure
 * while drawing. It takes effect from the next load, so call it before goto. The text is handed
 * over as an argument because the function runs in the page, where this module's constants don't
 * exist.
 */
const failToDraw = (page: Page) =>
  page.addInitScript((text) => {
    const builtIn = Object.getOwnPropertyDescriptor(Node.prototype, "textContent")!;
    // Redefining the property with a setter alone leaves its built-in getter in place, so reading
    // textContent still works.
    Object.defineProperty(Node.prototype, "textContent", {
      set(value) {
        if (value === text) throw new Error("This can't be drawn.");
        // Calls the saved setter on the node itself. Assigning to this.textContent here would
        // enter this setter again without end.
        builtIn.set!.call(this, value);
      },
    });
  }, undrawable);

test("a guest gets in with one token, requests nothing twice, and has all tabs", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  for (const name of ["Films", "Events", "Food & drink", "More"])
    await expect(button(page, name)).toBeVisible();
  // Gives late requests a second to arrive; without it, a repeated one could slip in after the
  // count.
  await page.waitForTimeout(1000);
  expect(await countRequests(chain, "/zav-token/")).toBe(1);
  // Only a page without routes has the browser's cache, from which the app reads the logo again to store it.
  const requests = await chain.requests();
  // A Set drops repeats, so a list with one address twice is longer than its Set, and the
  // comparison shows which one it was.
  const addresses = requests.map(({ method, path }) => `${method} ${path}`);
  expect(addresses).toEqual([...new Set(addresses)]);
});

test("a first start has its content and token before its code", async ({ page, chain }) => {
  const code = "**/assets/index-*.js";
  // Holds the app's code back until the chain has seen both content requests and the token
  // request. If the code itself had to ask for them, the counts would stay at 0 and the poll would
  // fail.
  await page.route(code, async (route) => {
    await expect.poll(() => countRequests(chain, cms)).toBe(2);
    await expect.poll(() => countRequests(chain, "/zav-token/")).toBe(1);
    await route.continue();
  });
  await page.goto("/");
  await expectHome(page);
  // The handler waits for exactly 2 content requests. On the restart below the total goes to 4, so
  // leaving it in place would block the code for good.
  await page.unroute(code);
  // The restart relies on what the first start has stored, so the test goes on when this key has a
  // value.
  await page.waitForFunction(() => localStorage.getItem("WexelNolviMobile:content-fresh-until"));
  // From the second time on, the content doesn't even wait for the addresses of its servers.
  await page.route("**/tenant-mobile-config.json", async (route) => {
    // Two requests of the first start and two of this one make 4, reached while the server
    // addresses are still held back.
    await expect.poll(() => countRequests(chain, cms)).toBe(4);
    await route.continue();
  });
  await chain.moveClock({ minutes: 31 });
  await restart(page);
  await expectHome(page);
  expect(await countRequests(chain, cms)).toBe(4);
});

test("content is asked for again after half an hour, and pictures only when they are new", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  expect(await countRequests(chain, cms)).toBe(2);
  await restart(page);
  await expectHome(page);
  // Still 2: the restart came within the half hour and used the stored copy.
  expect(await countRequests(chain, cms)).toBe(2);

  // Remembers the number of logo requests so far, since the point is that new content with the
  // same logos adds none.
  const logos = await countRequests(chain, "/logo/");
  await chain.moveClock({ minutes: 31 });
  await restart(page);
  await expectHome(page);
  expect(await countRequests(chain, cms)).toBe(4);
  expect(await countRequests(chain, "/logo/")).toBe(logos);

  // On a phone whose clock was set back, nobody knows how old the copy is.
  await page.goto("about:blank");
  // Sets the page's clock back by one day (86,400,000 ms), so the copy seems to come from the
  // future. The half hour can't be measured then, and the app has to ask again: 4 + 2 = 6.
  await page.clock.setSystemTime(Date.now() - 86_400_000);
  await page.goto("/");
  await expectHome(page);
  await expect.poll(() => countRequests(chain, cms)).toBe(6);
});

test("a logo that fails to load delays nothing, and is fetched later", async ({ page, chain }) => {
  const logos = /\/logo\//;
  // Holds distinct addresses, so a logo that is tried twice counts once and a size of 2 means both
  // the light and the dark one.
  const refused = new Set<string>();
  await page.route(logos, (route, request) => {
    refused.add(request.url());
    return route.abort();
  });
  await page.goto("/");
  await expectHome(page);
  // The dark one only when the page is there.
  await expect.poll(() => refused.size).toBe(2);
  // Aborted requests end in the browser and don't reach the chain. Meanwhile the page shows a logo
  // from a data URL.
  expect(await countRequests(chain, "/logo/")).toBe(0);
  await expect(page.getByAltText("logo")).toHaveAttribute("src", /^data:/);
  await page.unroute(logos);
  // Past the half hour the content is loaded again, and with it the logos that are still missing.
  await chain.moveClock({ minutes: 31 });
  await restart(page);
  await expectHome(page);
  for (const logo of ["/logo/light", "/logo/dark"])
    await expect.poll(() => countRequests(chain, logo)).toBeGreaterThan(0);
});

test("a start without the chain's content tells developers why, and can be tried again", async ({
  page,
  chain,
}) => {
  // Given without a number of times, as this refusal has to be used up by the first start: the
  // goto at the end expects home.
  await chain.interfere(configurationOperation, { status: 400 });
  await page.goto("/");
  // The code prompt comes after eleven taps on the logo, 0 to 10. It leads to the log where the
  // reason is written.
  for (let tap = 0; tap < 11; tap += 1) await page.getByAltText("logo").click();
  await page.getByPlaceholder("Enter code").fill("DEMOCODE");
  await button(page, "Submit").click();
  await page.getByRole("button", { name: /log/i }).first().click();
  await expect(page.getByText("Failed to load mobile CMS data").first()).toBeVisible();
  await page.goto("/");
  await expectHome(page);
});

/**
 * Without a status, fulfill answers 200. For the network the request has succeeded, and only type
 * and body are wrong, which is a different case from an aborted request.
 */
const sendSignInPage = (route: Route) =>
  route.fulfill({ contentType: "text/html", body: "<h1>Welcome to our hotel</h1>" });

for (const { what, files, lose } of [
  { what: "sends its sign-in page in place of the code", files: "*.js", lose: sendSignInPage },
  { what: "sends its sign-in page in place of the styles", files: "*.css", lose: sendSignInPage },
  { what: "loses the styles", files: "*.css", lose: (route: Route) => route.abort() },
])
  test(`a guest whose network ${what} at the first start can try again`, async ({ page }) => {
    // Every file of that kind is affected until unroute, which has to come before Retry or the
    // second try would fail as well.
    await page.route(`**/assets/${files}`, lose);
    await page.goto("/");
    await expect(page.getByRole("alert")).toContainText("check your internet connection");
    await page.unroute(`**/assets/${files}`);
    await button(page, "Retry").click();
    await expectHome(page);
    // Nor does a lost file of others cover the app.
    await page.evaluate(
      () =>
        new Promise((resolve) => {
          // The promise resolves on the sheet's own error event. The check that follows therefore
          // runs after the failure and not while the request is still open.
          const sheet = document.createElement("link");
          Object.assign(sheet, { rel: "stylesheet", href: "http://127.0.0.1:9/a.css" });
          sheet.addEventListener("error", resolve);
          document.head.append(sheet);
        }),
    );
    await expect(page.getByText("check your internet connection")).toBeHidden();
  });

test("a start that failed can be tried again, and shows that it is loading", async ({
  page,
  chain,
}) => {
  // Only the chain can say that it is too old.
  await page.route("/app-info.json", async (route) => {
    const response = await route.fetch();
    const info = (await response.json()) as object;
    // Passing the fetched response keeps its status and headers, while json replaces the body, in
    // which the version alone differs.
    await route.fulfill({ response, json: { ...info, version: "1.0.0" } });
  });
  // Minimum and app version are now both 1.0.0. Equal isn't too old, so the last try may end at
  // home.
  await chain.changeContent("configuration", minimumAppVersion, "1.0.0");
  // The first start uses up one refusal and the first Retry the other, so the second Retry gets
  // through.
  await chain.interfere(configurationOperation, { status: 400, times: 2 });
  await page.goto("/");
  const retry = button(page, "Retry");
  await expect(retry).toBeVisible();
  const triedAt = performance.now();
  await retry.click();
  await expect(retry).toBeHidden();
  // The click waits until the button is back, which is when the second try has failed. The time
  // since triedAt thus covers the whole loading phase, and more than 700 ms means that a guest can
  // see it.
  await retry.click();
  expect(performance.now() - triedAt).toBeGreaterThan(700);
  await expectHome(page);
});

// Each row puts its slip under all its names before the first start, and puts the mended value
// there before Retry.
for (const { what, part, names, slip, mended } of [
  {
    what: "without a server's address",
    part: "configuration",
    // One language would do with that of another.
    names: ["en", "fr"].map(
      (language) =>
        `configuration.languageVariantConfiguration.${language}.shared.initial.services.nolviBaseUrl`,
    ),
    slip: "",
    mended: "https://shop.example",
  },
  {
    what: "that can't be drawn",
    part: "language-text",
    names: [navigationTexts],
    slip: { homeLabel: undrawable },
    mended: {},
  },
] as const)
  test(`a first start with content ${what} offers the tickets, and Retry once it is mended`, async ({
    page,
    chain,
  }) => {
    // A busy phone may draw the app only when the start has failed.
    await page.addInitScript((limit) => {
      // Keeps the real function, bound to window, because the replacement below needs it after
      // window.setTimeout has been overwritten.
      const setTimer = window.setTimeout.bind(window);
      // Picks out the one timer by its exact duration: a call with the limit waits 2000 ms
      // instead, and a call with another time goes through unchanged.
      const setLateTimer = (run: TimerHandler, time?: number, ...others: unknown[]) =>
        setTimer(run, time === limit ? 2000 : time, ...others);
      Object.assign(window, { setTimeout: setLateTimer });
    }, startLimits.drawingWithContent);
    await failToDraw(page);
    for (const name of names) await chain.changeContent(part, name, slip);
    await page.goto("/");
    await expect(button(page, "View offline orders")).toBeVisible();
    // Mending has to come before the click, since Retry loads the content anew and would otherwise
    // meet the same slip.
    for (const name of names) await chain.changeContent(part, name, mended);
    await button(page, "Retry").click();
    await expectHome(page);
  });

test("a page that fails to draw shows a message, and Retry leads home", async ({ page, chain }) => {
  // This text doesn't stop the start: More and Settings can still be clicked, and Retry is needed
  // after that. So the failure belongs to a page and not to the content as a whole.
  const name = "languageText.en.shared.shared.omnichannel.context.cinemaChainName";
  await chain.changeContent("language-text", name, undrawable);
  await failToDraw(page);
  await page.goto("/");
  await button(page, "More").click();
  await button(page, "Settings").click();
  await button(page, "Retry").click();
  await expectHome(page);
  await expect(page.getByAltText(/^Theatrical poster/).first()).toBeVisible();
});

/**
 * One changed setting is enough to make the chain's content differ from the copy that the page has
 * started with.
 */
const changeContent = (chain: DemoChain) =>
  chain.changeContent("configuration", "configuration.tickets.isSeatFirstOrdering", false);

/** As servers do from apps of another origin. */
const hideTags = (page: Page) =>
  page.route(/\/cms\//, async (route) => {
    // The real answer is fetched and passed on without its etag, so the app has to find out by
    // other means whether the content is the same. Playwright gives header names in lower case,
    // which is why the plain key matches.
    const response = await route.fetch();
    const { etag: _, ...headers } = response.headers();
    // The page may have loaded again meanwhile.
    await route.fulfill({ response, headers }).catch(() => {});
  });

/**
 * Tells whether the page loads again within the timeout: true on the event, false when time runs
 * out. Listening begins with the call, so call it before the step that may cause the reload and
 * await the result afterwards.
 */
const isReloaded = (page: Page, timeout: number) =>
  page.waitForEvent("load", { timeout }).then(
    () => true,
    () => false,
  );

// The defaults describe the full case: 6 seconds away, changed content, tags present. The last row
// has changed content too, so that its 4 seconds alone keep the app from starting anew.
for (const { what, away = 6, isChanged = true, hasTags = true, reloads = false } of [
  { what: "starts anew with new content", reloads: true },
  { what: "goes on with the same content", isChanged: false },
  { what: "goes on with the same content without tags", isChanged: false, hasTags: false },
  { what: "goes on after less than 5 seconds", away: 4 },
])
  test(`when a guest returns, the app ${what}`, async ({ page, chain }) => {
    if (!hasTags) await hideTags(page);
    await page.goto("/");
    await expectHome(page);
    await chain.moveClock({ minutes: 31 });
    if (isChanged) await changeContent(chain);
    // Where no reload is expected, the test has to sit out the whole timeout, so that one is
    // short. An expected reload ends the wait early and can be given 15 seconds.
    const reload = isReloaded(page, reloads ? 15_000 : 2000);
    await leaveFor(page, away);
    expect(await reload).toBe(reloads);
  });

// In each row, begin brings the app into a state that a reload would disturb, and end removes that
// state.
for (const { what, begin, end } of [
  {
    what: "an order in progress",
    begin: (page: Page, chain: DemoChain) => openStep(page, chain, "payment"),
    end: (page: Page) =>
      runInApp(page, ({ stores }) => {
        // Takes the order out of the app's own store without a request to the chain, so it can't
        // add to the DELETE count checked before.
        stores.order.data.order = undefined;
      }),
  },
  {
    what: "chosen food",
    begin: (page: Page) =>
      runInApp(page, ({ stores }) => {
        // An id is all this item has. The cast to never lets it pass where the full type is
        // expected.
        const items = [{ itemId: "popcorn" }] as never;
        // Copies the other selections into a new object, so that only the items change.
        stores.order.data.selections = { ...stores.order.data.selections, items };
      }),
    end: (page: Page) =>
      runInApp(page, ({ stores }) => {
        stores.order.data.selections = { ...stores.order.data.selections, items: [] };
      }),
  },
  {
    what: "an open ticket",
    begin: async (page: Page, chain: DemoChain) => {
      // The ticket is bought directly from the chain, with the first free seat, so the app has no
      // order of its own in progress and just shows the ticket's page.
      const { showtime, freeSeats } = await findShowtime(chain);
      const orderId = await buyTickets(chain, showtime.id, freeSeats.slice(0, 1));
      await openPath(page, `/order/${orderId}/Browsing`);
      // The question about reminders.
      await button(page, "No").click();
    },
    // Nothing to undo: the test goes to /home after end, and that leaves the ticket.
    end: async () => {},
  },
])
  test(`new content waits for ${what}, and comes with the next quiet return`, async ({
    page,
    chain,
  }) => {
    test.slow();
    await hideTags(page);
    await page.goto("/");
    await expectHome(page);
    await begin(page, chain);
    await chain.moveClock({ minutes: 31 });
    await changeContent(chain);
    const address = page.url();
    const firstReload = isReloaded(page, 4000);
    await leaveFor(page, 12);
    // Three things show that the guest was left alone: no load, the same address, and no DELETE
    // request that would have given up the order.
    expect(await firstReload).toBe(false);
    expect(page.url()).toBe(address);
    expect(await countRequests(chain, "DELETE")).toBe(0);

    await end(page);
    await openPath(page, "/home");
    await expectHome(page);
    // On a busy machine the answer may come too late, and the content with a later return.
    await expect(async () => {
      // toPass runs the whole block again after a failure, so each try needs its own listener, set
      // up before its own departure.
      const secondReload = isReloaded(page, 7000);
      await leaveFor(page, 12);
      expect(await secondReload).toBe(true);
    }).toPass();
  });

for (const delay of [4000, 6000])
  test(`a guest who goes on after the return isn't interrupted by new content after ${delay} ms`, async ({
    page,
    chain,
  }) => {
    await page.goto("/");
    await expectHome(page);
    await chain.moveClock({ minutes: 31 });
    await changeContent(chain);
    await chain.interfere(configurationOperation, { delay });
    // 12 seconds outlast both delays, so the late content has arrived well before the wait ends
    // and a reload would be noticed.
    const reload = isReloaded(page, 12_000);
    await leaveFor(page, 6);
    await openPath(page, "/settings");
    const orderId = await bookSeat(page, chain);
    expect(await reload).toBe(false);
    // Looks for a DELETE with this order's id, as the booked seat must outlive the arrival of the
    // new content.
    expect(await countRequests(chain, "DELETE", orderId)).toBe(0);
  });

test("a page that the chain's navigation lists but the app lacks is left out", async ({
  page,
  chain,
}) => {
  // Entry 0 of the navigation is the one shown as Films. With an unknown page name it drops out,
  // while home still opens.
  await chain.changeContent(
    "configuration",
    "configuration.languageVariantConfiguration.en.shared.navigation.items.0.page",
    "GiftShop",
  );
  await page.goto("/");
  await expectHome(page);
  await expect(button(page, "Films")).toBeHidden();
});

test("an app that is too old goes no further than to a ticket, once it can be updated", async ({
  page,
  chain,
  context,
}) => {
  // The app's own version is lower than this, which brings up the warning. Its text is set in
  // ordinary quotes, so the placeholder reaches the app as it stands and is filled in there with
  // the chain's name.
  await chain.changeContent("configuration", minimumAppVersion, "6.13.0");
  await chain.changeContent(
    "language-text",
    "languageText.en.shared.shared.components.general.appVersionWarningMessage",
    "Please update ${cinemaChainName}.",
  );
  await page.goto("/");
  const alert = page.getByRole("alertdialog");
  await expect(alert).toContainText("Please update Orla Lichtspiele.");
  // Neither a click in the corner beside the dialog nor its own button may close it.
  await page.mouse.click(10, 10);
  await alert.getByRole("button").click();
  await expect(alert).toBeVisible();
  // Offline there is no way to update, so the dialog gives way, and it returns with the network.
  await context.setOffline(true);
  await expect(alert).toBeHidden();
  await context.setOffline(false);
  await expect(alert).toBeVisible();
  // The order page is exempt even while online. The id needn't exist, since the check is about the
  // dialog alone.
  await openPath(page, "/order/any/Browsing");
  await expect(alert).toBeHidden();
});

test("the phone keeps the content that the app has started with until it starts with newer", async ({
  page,
  chain,
}) => {
  test.slow();
  // Lets the stored copy grow older than half an hour, changes the label of the home button and
  // starts the app again, so that this start asks for the new content.
  const offer = async (homeLabel: unknown) => {
    await chain.moveClock({ minutes: 31 });
    await chain.changeContent("language-text", navigationTexts, { homeLabel });
    await restart(page);
  };
  await failToDraw(page);
  await page.goto("/");
  await expectHome(page);
  await offer(undrawable);
  await expectHome(page);
  // A second restart shows that the undrawable content hasn't replaced the good copy on the phone;
  // the first could have recovered just for once.
  await restart(page);
  await expectHome(page);
  await offer("Start");
  await expect(button(page, "Start")).toBeVisible();
  // Nine refusals are more than one start is expected to use, so the chain gives no content here.
  // The label "Start" can then come from the phone alone, even after 15 days.
  await chain.interfere(configurationOperation, { status: 401, times: 9 });
  await chain.moveClock({ days: 15 });
  await restart(page);
  await expect(button(page, "Start")).toBeVisible();
});

test("new content that is always late comes with the next start", async ({ page, chain }) => {
  test.slow();
  await page.goto("/");
  await expectHome(page);
  await chain.moveClock({ minutes: 31 });
  await chain.changeContent("language-text", navigationTexts, { homeLabel: "Start" });
  // With 8 seconds of delay the restart opens with the old content, and the new one is stored when
  // it comes in, for the start after that.
  await chain.interfere(configurationOperation, { delay: 8000, times: 9 });
  await restart(page);
  await expectHome(page);
  await expect
    .poll(() =>
      // Until then there may be a record that says there is none.
      page.evaluate(async () => (await caches.match("/WexelNolviMobile%3Alate-cms-data"))?.text()),
    )
    .toContain("homeLabel");
  // A return asks for the content, too.
  await chain.moveClock({ minutes: 31 });
  // Listening starts before the return, because the answer could otherwise pass unnoticed.
  const answer = page.waitForResponse(/language-text/);
  await leaveFor(page, 6);
  await answer;
  // Leaves a second for whatever the app does with that answer. The stored late content has to
  // survive it, as the last restart depends on it.
  await page.waitForTimeout(1000);
  await restart(page);
  await expect(button(page, "Start")).toBeVisible();
});

for (const isIncomplete of [false, true])
  test(`without a network the app opens with ${isIncomplete ? "incomplete" : "the"} content from the phone`, async ({
    page,
    chain,
  }) => {
    // Drops a whole branch of the texts before the first start, so the copy on the phone has the
    // same gap when the network is gone.
    if (isIncomplete) await chain.dropContent("language-text", "languageText.en.loyalty");
    await page.goto("/");
    await expect(button(page, "Home")).toBeVisible();
    await restartOffline(page);
    await button(page, "View offline orders").click();
    await expect(page.getByRole("heading", { name: "My orders" })).toBeVisible();
    await expect(page.getByText("You're currently in offline mode.").last()).toBeVisible();
  });

// The rest pattern gathers status and, in the second row, webPage, so each row's answer can be
// passed on as it is. A 404 with a web page must not be taken for the chain's word that there is
// no content.
for (const { server, ...answer } of [
  { server: "fails", status: 500 },
  { server: "restarts behind its proxy", status: 404, webPage: "default backend - 404" },
])
  test(`stored content is used while the content server ${server}`, async ({ page, chain }) => {
    await page.goto("/");
    await expectHome(page);
    await chain.moveClock({ days: 1 });
    await chain.interfere(configurationOperation, { ...answer, times: 9 });
    await restart(page);
    await expectHome(page);
  });

test("a network that never answers counts as offline", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  await chain.moveClock({ days: 1 });
  // A handler that neither answers nor aborts leaves the request open for ever, so the app has to
  // give up by itself. The other services fail at once, and the 9 seconds below allow for that
  // wait.
  await page.route(/\/cms\//, () => {});
  await page.route(/\/(zav-token|ulkapi)\//, (route) => route.abort());
  await restart(page);
  await expect(button(page, "View offline orders")).toBeVisible({ timeout: 9000 });
});

// Each prepare runs in the page before the app's own code. It is sent there as source text, so it
// can't use anything from this module.
for (const { where, prepare } of [
  {
    where: "nothing may be stored",
    prepare: () =>
      Object.defineProperty(window, "localStorage", {
        configurable: true,
        // Throws as soon as localStorage is read, before any method is called on it. The next row
        // differs: there, reading works and setItem fails.
        get: () => {
          throw new DOMException("Forbidden", "SecurityError");
        },
      }),
  },
  {
    where: "there is no space left",
    prepare: () => {
      Storage.prototype.setItem = () => {
        throw new DOMException("Full", "QuotaExceededError");
      };
    },
  },
  {
    where: "the phone names its language as nobody can read it",
    // The @ makes this an invalid language tag, for which Intl throws a RangeError instead of
    // falling back.
    prepare: () => Object.defineProperty(navigator, "language", { value: "en-US@posix" }),
  },
])
  test(`guests can choose tickets where ${where}`, async ({ page, chain }) => {
    await page.addInitScript(prepare);
    await page.goto("/");
    await expectHome(page);
    await openStep(page, chain, "tickets");
    await expect(button(page, "Increase quantity, Adult")).toBeVisible();
  });

test("the app starts where a phone's language is rare and its file is lost", async ({ page }) => {
  await page.addInitScript(() => Object.defineProperty(navigator, "language", { value: "es-ES" }));
  // Set up before goto, since the request fails while the page is still loading. Its address is
  // checked at the end to prove that the file was really asked for and lost.
  const lost = page.waitForEvent("requestfailed");
  await page.route("**/intl-localematcher-*.js", (route) => route.abort());
  await page.goto("/");
  await expectHome(page);
  expect((await lost).url()).toContain("intl-localematcher");
});

test("the chosen cinemas stay when a new release starts beside an open tab", async ({
  page,
  context,
}) => {
  const cinema = "Hafenspeicher Speicherkai 12, 24103 Nordhaven";
  await page.goto("/");
  await expectHome(page);
  await button(page, "Add a location").click();
  await button(page, cinema).click();
  await button(page, "Done").click();
  // Polls because the choice may reach the storage a little after the click. The second tab reads
  // it from there.
  await expect.poll(() => readPhone(page, "selected-site-ids")).toContain("hafenspeicher");
  // Makes the storage look as if another release had written it, so the tab opened next meets a
  // commit id that isn't its own.
  await page.evaluate(() => localStorage.setItem("WexelUlkComponents::commit-id", "0123456789"));
  // Pages of one context share localStorage, so what the new tab clears or rewrites at its start
  // affects the open one too.
  const newer = await context.newPage();
  await newer.goto("/");
  await expectHome(newer);
  for (const tab of [newer, page])
    await expect(tab.getByText("Hafenspeicher").first()).toBeVisible();
  expect(await readPhone(page, "selected-site-ids")).toContain("hafenspeicher");
});
