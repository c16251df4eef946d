/*
 * Follows guests who look around before they book: cinemas, films, events, trailers and days. Many
 * of the tests compare a state before and after something that could disturb it, such as a
 * restart, a refresh, a step back or a jump of the clock. Request counts from the demo chain tell
 * whether a page has really asked again, so they are taken just before the action in question.
 * Locators are looked up anew at each use, which is why one can serve before and after a restart.
 */
import { expect, test } from "./chain.ts";
import {
  button,
  countRequests,
  expectHome,
  leaveFor,
  openPath,
  pressBack,
  pullDown,
  restart,
  tapToOpen,
  writePhone,
} from "./phone.ts";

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

  // An update clears the stores.
  await writePhone(page, "app-version", "0.0.1");
  // Starts the app with an older version stored, so the pinned cinema has to survive what an
  // update does to the stored data.
  await restart(page);
  await openCinemas();
  await expect(page.getByRole("heading", { name: "Your Cinemas" })).toBeVisible();
  await expect(page.getByRole("listitem").filter({ hasText: "Nordhaven" }).first()).toContainText(
    "Schauburg",
  );
  // The cinema is still pinned from before the restart, so this tap takes the pin away.
  await button(page, "Select site: Schauburg").click();
  await expect(button(page, "Select site: Schauburg")).toHaveAttribute("aria-pressed", "false");
});

test("a refresh keeps what is there until the new is, and leaves the pages beneath as they are", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  const film = page.getByText("Last Ferry to Sandholm").first();
  await expect(film).toBeAttached();
  const home = page.locator("ion-content").first();
  // Sets the position if it is given one, and in any case returns where the page then stands.
  // Called without an argument, it only reads.
  const scrollHome = (to?: number) =>
    home.evaluate(async (content: HTMLIonContentElement, top) => {
      const scroll = await content.getScrollElement();
      if (top !== undefined) scroll.scrollTop = top;
      return scroll.scrollTop;
    }, to);
  // Keeps the position that was reached, as a short page may not scroll as far as 200. At 0 the
  // comparison at the end would prove nothing.
  const place = await scrollHome(200);
  expect(place).toBeGreaterThan(0);
  await button(page, "More").click();
  await button(page, "Cinemas").click();
  const cinema = button(page, "Select site: Schauburg");
  await expect(cinema).toBeVisible();
  const before = await countRequests(chain, "GET", "films");

  // Holds the response back for 1.5 seconds, so there is a stretch in which the old list could
  // vanish before the new one is there.
  await chain.interfere("GET sites", { delay: 1500 });
  // Not awaited here, so that it measures while the refresh runs. It takes the button's height in
  // 180 frames, about three seconds at 60 frames a second, which outlasts the delay. An element
  // that is hidden or removed has a height of 0, and the minimum keeps even a single such frame.
  const leastHeight = cinema.evaluate(async (element) => {
    let least = Infinity;
    for (let frame = 0; frame < 180; frame++) {
      await new Promise(requestAnimationFrame);
      least = Math.min(least, element.clientHeight);
    }
    return least;
  });
  await pullDown(page);
  // One request from opening the page and one from the refresh.
  await expect.poll(() => countRequests(chain, "GET", "sites")).toBe(2);
  expect(await leastHeight).toBeGreaterThan(0);
  // By then the pages beneath would have asked.
  expect(await countRequests(chain, "GET", "films")).toBe(before);

  // Home asks again once it is shown, and its new content must leave the guest at the same scroll
  // position.
  await button(page, "Home").click();
  await expect.poll(() => countRequests(chain, "GET", "films")).toBeGreaterThan(before);
  await expect(film).toBeAttached();
  expect(await scrollHome()).toBe(place);
});

test("the phone's back button closes a trailer, and not the page", async ({ page }) => {
  await page.goto("/");
  await button(page, "Films").click();
  await button(page, "Play trailer").first().click();
  const video = page.getByRole("dialog").locator("video");
  // Waits until the trailer plays, so that going back meets a dialog that is fully open.
  await expect(video).toHaveJSProperty("paused", false);
  await pressBack(page);
  await expect(video).not.toBeAttached();
  // Films is still the current page, so going back was used up by the dialog.
  await expect(button(page, "Films")).toHaveAttribute("aria-current", "page");
});

test("a guest opens a film on Home, chooses a cinema and begins to book", async ({ page }) => {
  await page.goto("/");
  await page.getByAltText("Theatrical poster for Last Ferry to Sandholm").first().click();
  await expect(page.getByText("No cinemas selected")).toBeVisible();
  await button(page, "View details").click();
  const details = page.getByRole("heading", { name: "Film details" });
  await expect(details).toBeVisible();
  // Going back in the history must close the details alone. The next step needs the film's page
  // still there.
  await page.evaluate(() => history.back());
  await expect(details).toBeHidden();
  await button(page, "Add a location").last().click();
  await button(page, "Hafenspeicher Speicherkai 12, 24103 Nordhaven").click();
  await button(page, "Done").click();

  // The pattern matches names such as "Tue 14 May" and not "Today", so index 1 is the second tab
  // that bears a date.
  const day = page.getByRole("tab", { name: /^\w{3} \d+ \w{3}$/ }).nth(1);
  await day.click();
  // Another cinema may have better times on that day.
  await button(page, "Hafenspeicher").last().click();
  await button(page, "Lichtspielhaus am Markt Alter Markt 2, 24103 Nordhaven").click();
  await button(page, "Done").click();
  await expect(button(page, "Hafenspeicher, Lichtspielhaus am Markt").last()).toBeVisible();
  await expect(day).toHaveAttribute("aria-selected", "true");
  // Leaves the film and opens it again, to see that the chosen day is kept beyond the page itself.
  await button(page, "Back").click();
  await page.getByAltText("Theatrical poster for Last Ferry to Sandholm").first().click();
  await expect(day).toHaveAttribute("aria-selected", "true");

  await page
    .getByRole("button", { name: /^\d+:\d\d PM/ })
    .first()
    .click();
  await expect(page.getByRole("heading", { name: "Buy or reserve?" })).toBeVisible();
});

test("a guest finds a film by its category and genre", async ({ page }) => {
  await page.goto("/");
  await button(page, "Films").click();
  // Limited to the films page, as other pages can stay in the document beneath it.
  const films = page.locator(".nm-films-page").getByRole("listitem");
  await page.locator(".nm-films-page").getByRole("tab", { name: "Coming soon" }).click();
  // Seen here first, so that its absence at the end can be put down to the genre filter.
  await expect(films.filter({ hasText: "Noch Licht im Wald" })).toBeVisible();
  await button(page, "Film filter").click();
  await button(page, "Genre").click();
  await page.getByText("Thriller", { exact: true }).click();
  await button(page, "Done").click();
  await expect(films.filter({ hasText: "Deep Signal" })).toBeVisible();
  await expect(films.filter({ hasText: "Noch Licht im Wald" })).toHaveCount(0);
});

test("Home stays whole beneath a film that is loaded again, and after its refresh", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  const poster = page.getByAltText("Theatrical poster for Last Ferry to Sandholm").first();
  await expect(poster).toBeVisible();
  // What Home has loaded is 31 minutes old by the time the film is opened.
  await chain.moveClock({ minutes: 31 });
  await poster.click();
  await expect(button(page, "View details")).toBeVisible();
  await expect
    .poll(() => countRequests(chain, "GET", "films/ferry/availability"))
    .toBeGreaterThan(0);
  await button(page, "Back").click();
  await expect(poster).toBeVisible();
  // Counts the message anywhere in the document, so a page that broke while covered by another is
  // found as well.
  await expect(page.getByText("something went wrong")).toHaveCount(0);

  await poster.click();
  await expect(button(page, "View details")).toBeVisible();
  // Both counts are taken right before the pull, so the rise that is awaited below comes from the
  // refresh and not from opening the film.
  const before = await countRequests(chain, "GET", "films/ferry");
  const siteRequests = await countRequests(chain, "GET", "sites");
  await pullDown(page);
  await expect.poll(() => countRequests(chain, "GET", "films/ferry")).toBeGreaterThan(before);
  // The guest's cinema may have closed.
  await expect.poll(() => countRequests(chain, "GET", "sites")).toBeGreaterThan(siteRequests);
  await expect(button(page, "View details")).toBeVisible();
  await button(page, "Back").click();
  await expect(poster).toBeVisible();
  await expect(page.getByText("something went wrong")).toHaveCount(0);
});

test("a guest reads about a cinema, and books one of its showtimes", async ({ page }) => {
  await page.goto("/");
  await button(page, "More").click();
  await button(page, "Cinemas").click();
  await tapToOpen(
    page.getByText("Hafenspeicher"),
    page.getByRole("heading", { name: "Hafenspeicher" }),
  );
  const openingHours = page.getByText("Monday to Thursday");
  // Makes sure that the hours aren't in the document yet, or seeing them later wouldn't show that
  // the tap opened them.
  await expect(openingHours).toHaveCount(0);
  await button(page, "Opening hours & getting here").click();
  await expect(openingHours).toBeVisible();

  await page
    .getByRole("tab", { name: /^\w{3} \d+ \w{3}$/ })
    .nth(1)
    .click();
  await page.getByRole("button", { name: /PM/ }).first().click();
  await expect(page.getByRole("heading", { name: "Buy or reserve?" })).toBeVisible();
});

test("a guest who returns on another day sees the showtimes of that day", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  await openPath(page, "/cinemas/hafenspeicher");
  const days = page.getByRole("tab", { name: /^Today$|^\w{3} \d+ \w{3}$/ });
  await expect(days.first()).toHaveAccessibleName("Today");
  // Remembers the label of the second tab. A day later that date has moved to the front, so the
  // second tab must read differently.
  const tomorrow = await days.nth(1).innerText();

  // To the next day's morning: late at night no showtimes are left, and the day after is selected.
  const { now } = await chain.clock();
  // Lands between 10 and 11 in the morning of the next day, whatever the hour is now. At 15:20 it
  // adds 34 - 15 = 19 hours, which gives 10:20 tomorrow; at 23:30 it adds 11, which gives 10:30.
  await chain.moveClock({ hours: 34 - new Date(now).getHours() });
  await leaveFor(page, 601);
  await expect(days.nth(1)).not.toHaveText(tomorrow);
  await expect(days.first()).toHaveAccessibleName("Today");
  await expect(days.first()).toHaveAttribute("aria-selected", "true");
});

test("an event shows its showtimes at the cinema that the guest has chosen for it", async ({
  page,
}) => {
  const openEvent = async () => {
    await button(page, "Events").click();
    await tapToOpen(
      page.getByText("Northern Lights"),
      page.getByRole("heading", { name: "Event details" }),
    );
  };
  const showtime = page.getByRole("button", { name: /PM/ }).first();
  await page.goto("/");
  await openEvent();
  await expect(page.getByText("No cinema selected.")).toBeVisible();
  await button(page, "Add a location").last().click();
  await button(page, "Hafenspeicher Speicherkai 12, 24103 Nordhaven").click();
  await expect(showtime).toBeVisible();

  // No cinema is chosen after the restart, so the showtimes below can appear only if the choice
  // was stored.
  await restart(page);
  await openEvent();
  await expect(showtime).toBeVisible();
  await button(page, "View event details").click();
  await expect(page.getByText("Snow, salt and long silences")).toBeVisible();
});

test("a film, a cinema and an event open whatever characters their ids have", async ({ page }) => {
  // Has characters that mean something in an address, and a percent sign that begins no valid
  // escape. An id that is decoded once too often therefore throws an error.
  const strange = "50%a/b:ü?#";
  // Stands between the app and the server, which knows only the plain ids. The suffix is cut from
  // the address on the way out and added to the ids on the way back, so the app sees nothing but
  // strange ones. An address that the app encodes differently keeps its suffix and finds nothing.
  await page.route("**/ulkapi/**", async (route) => {
    const address = route.request().url().replaceAll(encodeURIComponent(strange), "");
    const response = await route.fetch({ url: address });
    // The quotes limit this to whole strings in the JSON. The replacement begins with "$150",
    // which is read as group 1 followed by "50", since the pattern has no group 15.
    const body = (await response.text()).replace(/"(ferry|schauburg|silent)"/g, `"$1${strange}"`);
    await route.fulfill({ response, body });
  });
  for (const [path, name] of [
    ["films/ferry", "Last Ferry to Sandholm"],
    ["events/silent", "Stummfilm mit Klavier"],
    ["cinemas/schauburg", "Schauburg"],
  ] as const) {
    await page.goto("/");
    await expectHome(page);
    await openPath(page, `/${path}${encodeURIComponent(strange)}`);
    await expect(page.getByRole("heading", { name }).last()).toBeVisible();
  }
  // The cinema was opened last, so this goes on from its page and checks that its showtimes load
  // under the strange id, too.
  await page.getByRole("tab").nth(1).click();
  await expect(page.getByRole("button", { name: /[AP]M/ }).first()).toBeVisible();
});

// Both cases make the same gesture and differ in how far the finger moves before it lifts.
for (const { way, distance } of [
  { way: "taps twice on what opens the cinemas chooses none", distance: 0 },
  { way: "swipes from what has opened the cinemas scrolls them", distance: 150 },
])
  test(`a guest who ${way}`, async ({ page }) => {
    await page.goto("/");
    await page.getByAltText("Theatrical poster for Last Ferry to Sandholm").first().click();
    const link = button(page, "Add a location").last();
    await link.scrollIntoViewIfNeeded();
    const box = await link.boundingBox();
    const [x, y] = [box!.x + box!.width / 2, box!.y + box!.height / 2];
    // A tap by Playwright goes down and up at once. To hold the finger down and move it, the
    // touches are sent one by one through the browser's debugging protocol.
    const finger = await page.context().newCDPSession(page);
    const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: object[]) =>
      finger.send("Input.dispatchTouchEvent", { type, touchPoints: touchPoints as [] });
    const cover = page.locator(".nm-tapped-place");
    await page.touchscreen.tap(x, y);
    // The second touch must begin while the cover lies over the tapped place and end after it has
    // gone. Without both waits, the test could miss the moment at which a touch might reach the
    // list beneath.
    await cover.waitFor({ state: "attached" });
    await touch("touchStart", { x, y });
    await cover.waitFor({ state: "detached" });
    // Moves in steps of 10: for 150 that is 15 moves, the last one 140 above the start. For 0
    // there are none, and the finger lifts where it went down.
    for (let up = 0; up < distance; up += 10) await touch("touchMove", { x, y: y - up });
    await touch("touchEnd");
    // A cinema chosen by mistake might show up late, and there is no event to wait for when
    // nothing should happen.
    await page.waitForTimeout(1000);
    const scrollTop = await page
      .locator("ion-modal ion-content")
      .evaluate(async (list: HTMLIonContentElement) => (await list.getScrollElement()).scrollTop);
    // Compares two booleans: without a move the list must stay at the top, and with one it must
    // have scrolled, however far.
    expect(scrollTop > 0).toBe(distance > 0);
    await expect(page.getByRole("button", { name: /^Remove/ })).toHaveCount(0);
  });
