/*
 * Checks on a small phone that what a guest has tapped doesn't move away under the finger, and
 * that what they have to see next is in sight. A table of cases shares one test: the app is
 * opened, the server slowed down, the element scrolled into place and tapped, and its position
 * noted frame by frame until all is drawn. Single tests cover notices, turning the phone and quick
 * taps. A second table ends each time with an element that must be fully visible.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import { chooseCinema, heading } from "./guest.ts";
import {
  button,
  openHall,
  openHeld,
  openPath,
  openStep,
  pressBack,
  runInApp,
  signIn,
  tapToOpen,
} from "./phone.ts";

// Its moving clock would hold up what loads.
test.use({ isClockSetUp: false });

const visible = { visible: true };

const enlargeText = (page: Page) =>
  page.addStyleTag({ content: "html { font-size: 32px !important }" });

/** Scrolls it to this far from the top of the phone. */
const bringTo = async (page: Page, element: Locator, top: number) => {
  // The box is measured from the top of the window, so an element at 400 that should be at 250 is
  // scrolled by 150. A top of -1000 asks for more than these pages have left, and so leads to
  // their end.
  const { y } = (await element.boundingBox())!;
  const content = page.locator("ion-content").filter({ has: element });
  await content.evaluate((it: HTMLIonContentElement, by) => it.scrollByPoint(0, by, 0), y - top);
};

/** How far it moves meanwhile, as the guest sees it. */
const measureMoves = async (element: Locator, act: () => Promise<unknown>) => {
  // The handle keeps the list inside the page, where it goes on growing during act. A plain
  // evaluate would return a copy with nothing in it yet.
  const watch = await element.evaluateHandle((watched) => {
    const tops: number[] = [];
    const note = () => {
      // Measures each frame as it is painted.
      const observer = new IntersectionObserver(([entry]) => {
        // An observer reports once when it starts, and then not again until the visibility
        // changes. Starting a new one after each report gives a position for frame after frame.
        observer.disconnect();
        const { top, height } = entry!.boundingClientRect;
        // Not on a page that is left for a while.
        if (height > 0) tops.push(top);
        note();
      });
      observer.observe(watched);
    };
    note();
    return tops;
  });
  await act();
  // The span between the highest and the lowest place, so an element that jumps and returns counts
  // too: 250, 262 and 250 give 12.
  return watch.evaluate((tops) => Math.max(...tops) - Math.min(...tops));
};

/**
 * One row of the table. The shared test calls open first, scrolls what tapped finds into place,
 * and then measures from the tap until done has resolved and a second more has passed.
 */
interface Case {
  height: number;
  /**
   * How far from the top of the phone the element is brought before the tap, in pixels.
   */
  top: number;
  /**
   * Runs at full speed, as the server is slowed down just afterwards.
   */
  open: (page: Page, chain: DemoChain) => Promise<unknown>;
  tapped: (page: Page) => Locator;
  /** If what is tapped goes, something beside it. */
  stays?: (page: Page) => Locator;
  /**
   * Waits for what the tap brings about, so that the movement it could cause falls within the
   * measurement.
   */
  done: (page: Page) => Promise<unknown>;
}

/**
 * The cinema is set before the page is opened, so that there are showtimes to load for it.
 */
const openFilm = async (page: Page) => {
  await runInApp(page, ({ stores }) => {
    stores.browsing.data.selectedSiteIds = ["hafenspeicher"];
  });
  await openPath(page, "/films/ferry");
};
/**
 * Picked by its place, as the fourth tab with a date, and not by the name of the day.
 */
const sunday = (page: Page) => page.getByRole("tab", { name: /^\w{3} \d+ \w{3}$/ }).nth(3);

const cases: Record<string, Case> = {
  "a day whose showtimes are still being loaded": {
    height: 844,
    top: 100,
    open: openFilm,
    tapped: sunday,
    done: (page) => expect(sunday(page)).toHaveAttribute("aria-selected", "true"),
  },
  "a field, when the one above it says that it is empty": {
    height: 568,
    top: 250,
    open: async (page, chain) => {
      await openStep(page, chain, "details");
      // The field is left empty. It is the tap on the next one that takes the focus away and
      // brings up the message, above the finger.
      await page.getByLabel("Given name").tap();
    },
    tapped: (page) => page.getByLabel("Family name"),
    done: (page) => expect(page.getByText("Please enter your given name")).toBeVisible(),
  },
  "points that pay, with the next button out of sight": {
    height: 568,
    top: 250,
    open: async (page, chain) => {
      await signIn(page);
      await openStep(page, chain, "payment");
    },
    // The label changes from "Apply" to "Applied" with the tap, so the pattern has to fit both for
    // the button to be found before and after.
    tapped: (page) => page.getByRole("button", { name: /^Appl(y|ied) €/ }),
    done: (page) => expect(page.getByRole("button", { name: /^Applied €/ })).toBeVisible(),
  },
  "the button that clears the filter, with twice the text": {
    height: 568,
    top: 250,
    open: async (page) => {
      await enlargeText(page);
      await button(page, "Films").click();
      await button(page, "Film filter").click();
      await button(page, "Genre").click();
      await page.getByText("Thriller", { exact: true }).click();
      await button(page, "Done").click();
      await expect(button(page, "Done")).toBeHidden();
    },
    tapped: (page) => page.locator(".wx-film-list-filter__clear-button").filter(visible),
    // The button disappears along with the filter it clears, so a tab that remains is measured in
    // its place.
    stays: (page) => page.getByRole("tab", { name: "Now showing" }),
    done: (page) => expect(page.locator(".wx-film-list-filter").filter(visible)).toHaveCount(0),
  },
  "a trailer at the end of the page, which has grown for a notice": {
    height: 568,
    top: 250,
    open: async (page) => {
      await button(page, "Films").tap();
      const add = button(page, "Add to watchlist: Ein Schirm zu viel");
      await tapToOpen(page.getByRole("tab", { name: "Coming soon" }), add);
      await add.tap();
      // The notice has to be there before the measurement starts. What is tested is the tap on a
      // page that has already grown.
      await expect(page.locator(".wx-notification").filter(visible)).toBeVisible();
    },
    tapped: (page) => button(page, "Play trailer").last(),
    done: (page) => expect(page.locator(".wx-notification").filter(visible)).toBeVisible(),
  },
  "the button that loads further bookings, which come where it was": {
    height: 568,
    top: 250,
    open: async (page) => {
      await signIn(page);
      await openPath(page, "/membership/bookings/past");
    },
    tapped: (page) => button(page, "Load more"),
    // Looked up once, when the measurement starts. It therefore follows the row that was last
    // before the tap, even when further rows come after it.
    stays: (page) => page.locator(".wx-member-transaction-list-table-row").filter(visible).last(),
    // The new rows push the button down and out of sight, while the row above them stays where it
    // was.
    done: (page) => expect(button(page, "Load more")).not.toBeInViewport(),
  },
  "a showtime, from which the guest comes back": {
    height: 568,
    top: 250,
    open: async (page) => {
      await openFilm(page);
      await sunday(page).click();
    },
    tapped: (page) => page.getByRole("button", { name: /^\d+:\d\d/ }).first(),
    done: async (page) => {
      await expect(heading(page, "Buy or reserve?")).toBeVisible();
      // Coming back is part of the measurement: the showtime has to be at its old place again.
      // While its page is hidden it has no height, and those frames aren't counted.
      await pressBack(page);
      await expect(heading(page, "Buy or reserve?")).toBeHidden();
    },
  },
};

for (const [name, { height, top, open, tapped, stays = tapped, done }] of Object.entries(cases))
  test(`the page stays where it is after a tap on ${name}`, async ({ page, chain }) => {
    await page.setViewportSize({ width: 320, height });
    await openHeld(page);
    await open(page, chain);
    await expect(tapped(page)).toBeEnabled();
    // No server answers at once.
    await page.route("**/ulkapi/**", async (route) => {
      await page.waitForTimeout(300);
      // Hands the request on to a route that was set up earlier, if there is one, which continue()
      // would pass over.
      await route.fallback();
    });
    await bringTo(page, tapped(page), top);
    // Playwright may scroll first.
    await tapped(page).tap({ trial: true });
    const distance = await measureMoves(stays(page), async () => {
      await tapped(page).tap();
      await done(page);
      // Until what follows is drawn, too.
      await page.waitForTimeout(1000);
    });
    expect(distance).toBeLessThan(2);
  });

test("two quick taps above the main button choose two seats beside each other", async ({
  page,
  chain,
}) => {
  await openHeld(page);
  await openHall(page, chain, "hafenspeicher-3");
  // The first seat is there to bring the footer to its state with a choice in it, before the other
  // two are placed right above it.
  const [another, ...seats] = ["B-2", "E-1", "E-2"].map((id) => page.locator(`[data-seat=${id}]`));
  await another!.tap();
  const footer = page.locator("ion-footer").filter({ hasText: "Select tickets" });
  await expect(footer).toContainText("B2");
  const { y: end } = (await footer.boundingBox())!;
  // Their lower edge is covered.
  await bringTo(page, seats[0]!, end - 24);
  // Both places are read before the first tap, and the taps go to these points without looking
  // again. If the first one moved the page, the second would miss its seat.
  const places = await Promise.all(seats.map((seat) => seat.boundingBox()));
  for (const place of places) await page.touchscreen.tap(place!.x + 18, place!.y + 18);
  for (const seat of seats) await expect(seat).toHaveAttribute("aria-pressed", "true");
});

/**
 * Puts one notice with these texts into the store, or takes it away when the list is empty. It
 * doesn't close by itself, so the test decides how long it stays. The count below fits a list of
 * no text or one, because several texts would still share a single notice.
 */
const setNotice = async (page: Page, messages: string[]) => {
  await runInApp(
    page,
    ({ stores }, texts) => {
      const notice = { id: "late", type: "Info", messages: texts, autoDismiss: false } as const;
      const buttons = { closeButton: { show: true }, actionButton: { show: false } };
      const order = { addedAt: "2026-01-01T00:00:00Z", displayPriority: 0 };
      const notices = texts.length > 0 ? [{ ...notice, ...buttons, ...order }] : [];
      stores.notificationTemporary.data.notifications = notices;
    },
    messages,
  );
  await expect(page.locator(".wx-notification").filter(visible)).toHaveCount(messages.length);
  await page.waitForTimeout(1000);
};

test("a page that was scrolled for a notice is where it was once that has gone", async ({
  page,
  chain,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openHeld(page);
  await openHall(page, chain, "hafenspeicher-3");
  const seat = page.locator("[data-seat]").last();
  await seat.tap({ trial: true });
  // To the end of the page
  await bringTo(page, seat, -1000);
  const { y } = (await seat.boundingBox())!;
  const { y: end } = (await page.locator("ion-footer").filter(visible).boundingBox())!;
  // A tap just above the footer, at the end of the page, where the notice is going to appear.
  await page.touchscreen.tap(160, end - 40);
  await setNotice(page, ["Covers what the guest has tapped"]);
  // The page has to move up for the notice first, or its return below would prove nothing.
  expect((await seat.boundingBox())!.y).toBeLessThan(y);
  await setNotice(page, []);
  expect(y - (await seat.boundingBox())!.y).toBeLessThan(2);
});

test("what was tapped at the end of a page stays in sight when the phone is turned", async ({
  page,
  chain,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openHeld(page);
  await enlargeText(page);
  await openStep(page, chain, "tickets");
  const price = page.locator(".wx-ticket-picker-table-row__price-wrapper").last();
  await price.tap({ trial: true });
  // To the end of the page
  await bringTo(page, price, -1000);
  await price.tap();
  const { y } = (await price.boundingBox())!;
  // Turns the phone by swapping its width and height. The price has to end up as far from the top
  // as before, give or take 2 pixels, though the lines break differently.
  await page.setViewportSize({ width: 568, height: 320 });
  await expect.poll(async () => Math.abs((await price.boundingBox())!.y - y)).toBeLessThan(2);
  await expect(price).toBeInViewport();
});

test("who has scrolled away from a field isn't taken back by a notice", async ({ page, chain }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openHeld(page);
  await openStep(page, chain, "details");
  // The last field, so that there is a page above it to scroll back to.
  const field = page.getByRole("textbox").filter(visible).last();
  await bringTo(page, field, 400);
  await field.tap();
  await page.mouse.move(160, 200);
  const { y } = (await field.boundingBox())!;
  await page.mouse.wheel(0, -30);
  // Scrolling up by 30 moves the field down by 30, so one at 400 ends at 430. Waiting for this
  // keeps the guest's own scrolling out of the measurement.
  await expect.poll(async () => (await field.boundingBox())!.y).toBe(y + 30);
  const distance = await measureMoves(field, () => setNotice(page, ["Late"]));
  expect(distance).toBeLessThan(2);
});

/** What a guest has to see in the end, and how they get there. */
const results: Record<string, (page: Page, chain: DemoChain) => Promise<Locator>> = {
  "a message in place of all that was on the page": async (page) => {
    await signIn(page);
    await enlargeText(page);
    await openPath(page, "/watchlist");
    const remove = page.locator(".wx-member-film-watchlist-film__remove-button");
    await expect(remove).not.toHaveCount(0);
    // The count is read once and then goes down with the loop: from 3 films it expects 2, 1 and 0.
    // Waiting for each number keeps the next tap off a film that is just being removed.
    for (let count = await remove.count(); count > 0; count--) {
      await remove.last().tap();
      await expect(remove).toHaveCount(count - 1);
    }
    return page.getByText(/^No films yet/);
  },
  "the box for the terms, after paying without it,": async (page, chain) => {
    await openStep(page, chain, "payment");
    // The terms aren't accepted, so the tap brings an alert instead of the payment.
    await button(page, "Pay by card").tap();
    await expect(page.getByRole("alert")).toBeVisible();
    return page.locator(".wx-order-terms-and-conditions");
  },
  "the short list that takes the place of a long one": async (page) => {
    await button(page, "Films").tap();
    const films = page.locator(".nm-films-page").getByRole("listitem");
    // The rest of them is drawn as the guest scrolls.
    await expect(films).not.toHaveCount(0);
    // Brings the last film drawn so far near the top, which makes the list draw the others. The
    // next check waits until it is complete.
    await bringTo(page, films.last(), 100);
    await expect(films).toHaveCount(14);
    await films.last().tap();
    await expect(button(page, "Back")).toHaveCount(1);
    // The guest comes back from a film far down the list. The filter then makes the list short,
    // and its summary has to be in sight although the page was scrolled.
    await pressBack(page);
    await button(page, "Film filter").tap();
    await button(page, "Genre").tap();
    await page.getByText("Thriller", { exact: true }).tap();
    await button(page, "Done").tap();
    return page.locator(".wx-film-list-filter").filter(visible);
  },
  "what is missing in a question that is larger than its sheet": async (page) => {
    await enlargeText(page);
    await button(page, "Food & drink").tap();
    await chooseCinema(page, "Hafenspeicher");
    await page.getByRole("button", { name: "Popcorn, large, salted" }).tap();
    await page.getByText("Something on top?").scrollIntoViewIfNeeded();
    // Pressed without an answer to the question about toppings, so the message about what is
    // missing appears.
    await page.getByRole("button", { name: "Add to cart" }).tap();
    return page.getByText("You must select at least 1.").first();
  },
};

for (const [name, open] of Object.entries(results))
  test(`${name} is in sight`, async ({ page, chain }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await openHeld(page);
    const result = await open(page, chain);
    // A ratio of 1 asks for the whole element, so one that is cut off at an edge fails.
    await expect(result).toBeInViewport({ ratio: 1 });
  });
