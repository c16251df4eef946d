/*
 * Leaves pages by the browser's history, the phone's back button and the Escape key, and checks
 * that the app ends on the page the guest expects. The hardest moment is a save that is still
 * under way: its answer is held up, the guest goes elsewhere, and the late answer must not take
 * them along. Other tests cover questions and menus that lie over a page, and jumps over several
 * pages at once.
 */
import type { Page } from "@playwright/test";
import { mira } from "../packages/demo-chain/src/controls/guest.ts";
import { expect, test } from "./chain.ts";
import {
  addPopcorn,
  addTicket,
  beginBooking,
  chooseSeats,
  enterDetails,
  heading,
  proceed,
} from "./guest.ts";
import { button, expectHome, pressBack, signIn, tapToOpen, waitForPages } from "./phone.ts";

// A whole booking takes its time on a busy machine.
test.describe.configure({ timeout: 90_000 });

/**
 * Moves by that many entries in one go, so -2 is a single jump and not two presses of the back
 * button.
 */
const goInBrowser = async (page: Page, steps: number) => {
  await waitForPages(page);
  await page.evaluate((count) => history.go(count), steps);
};

const goBackInBrowser = (page: Page) => goInBrowser(page, -1);

/** Presses a button, and does something else until the server has saved what was entered. */
const actWhileSaving = async (page: Page, name: string, act: () => Promise<unknown>) => {
  // The promise runs its function at once, so answer already releases the held requests when the
  // route below is set up.
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  const server = /\/ulkapi\//;
  await page.route(server, async (route) => {
    // Only what saves is held up. Other requests go through, so the pages the guest turns to can
    // still load.
    if (route.request().method() === "PUT") await answered;
    await route.continue();
  });
  // Waits from before the press, or a request that is sent at once would be missed.
  const request = page.waitForRequest((sent) => sent.method() === "PUT");
  await button(page, name).press("Enter");
  // Just the promise of the response is kept here. Awaiting it before answer() is called would
  // never end, as the route is still holding the request.
  const response = (await request).response();
  await act();
  answer();
  await response;
  // Longer than a page takes to open, or a modal to close.
  await page.waitForTimeout(1000);
  await page.unroute(server);
};

/**
 * The page before is checked twice: once when the guest has gone back, and again after the late
 * answer, which could have opened the next page.
 */
const leaveWhileSaving = async (page: Page, name: string, before: string) => {
  await actWhileSaving(page, name, async () => {
    await goBackInBrowser(page);
    await expect(heading(page, before)).toBeVisible();
  });
  await expect(heading(page, before)).toBeVisible();
};

test("a guest who goes back while a step of a booking is saved stays there", async ({ page }) => {
  await beginBooking(page);
  await proceed(page, "Continue", "Choose your seats");
  await chooseSeats(page);
  await leaveWhileSaving(page, "Select tickets", "Buy or reserve?");
  await proceed(page, "Continue", "Choose your seats");
  // No seats are chosen this time: those from before have to be kept for the button to lead on.
  // The tickets below are likewise added just once.
  await proceed(page, "Select tickets", "Choose your tickets");
  await addTicket(page, "Adult");
  await addTicket(page, "Adult");
  await leaveWhileSaving(page, "Continue", "Choose your seats");
  await proceed(page, "Select tickets", "Choose your tickets");
  await proceed(page, "Continue", "Add food & drink");
  await addPopcorn(page);
  await leaveWhileSaving(page, "Checkout", "Choose your tickets");
  await proceed(page, "Continue", "Add food & drink");
  await proceed(page, "Checkout", "Your order");
  await proceed(page, "Continue", "Your details");
  await enterDetails(page);
  await leaveWhileSaving(page, "Payment", "Your order");
  // The details were saved although the guest had left, so "Continue" now leads past them,
  // straight to the payment.
  await proceed(page, "Continue", "Payment");
});

test("a member goes back from questions, and while their details are saved", async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
  await signIn(page);
  const reminders = page.getByRole("alertdialog", { name: "Would you like to be alerted" });
  await expect(reminders).toBeVisible();
  await pressBack(page);
  // Gives a question that closes late the time to do so, as the check before would still have
  // found it visible.
  await page.waitForTimeout(500);
  await expect(reminders).toBeVisible();
  await button(page, "No").click();

  await tapToOpen(button(page, "View my details"), heading(page, "My account"));
  await tapToOpen(page.getByRole("button", { name: "Card wallet" }), heading(page, "Card wallet"));
  const pressEscape = () => page.keyboard.press("Escape");
  // Each way back has to close the question alone. The next round relies on that, since it starts
  // on the same page.
  for (const goBack of [pressBack, goBackInBrowser, pressEscape]) {
    await button(page, "Remove card").last().click();
    const question = page.getByRole("alertdialog");
    await expect(question).toBeVisible();
    await goBack(page);
    await expect(question).toBeHidden();
    await expect(heading(page, "Card wallet")).toBeVisible();
  }
  await goBackInBrowser(page);
  await expect(heading(page, "My account")).toBeVisible();

  await tapToOpen(button(page, "My details"), heading(page, "My details"));
  const change = (credential: string) =>
    page.getByRole("group", { name: credential, exact: true }).getByRole("button").click();
  await change("Email");
  await page.getByLabel("Your password now").fill(mira.password);
  // The answer for the email arrives when its modal has been closed and the one for the password
  // is open. It must neither close that one nor clear what was typed, which is checked right
  // after.
  await actWhileSaving(page, "Save", async () => {
    await button(page, "Close modal").click();
    await expect(button(page, "Close modal")).toHaveCount(0);
    await change("Password");
    await page.getByLabel("New password").fill("Ferry3Sandholm");
  });
  await expect(page.getByLabel("New password")).toHaveValue("Ferry3Sandholm");
  // This step back belongs to the open modal. The page for the details has to remain, because the
  // last save starts from it.
  await goBackInBrowser(page);
  await expect(button(page, "Close modal")).toHaveCount(0);
  await leaveWhileSaving(page, "Save my details", "My account");
});

test("the browser's back button closes the menu, also when the app has been started again", async ({
  page,
}) => {
  await page.goto("/");
  await tapToOpen(button(page, "Films"), heading(page, "Films"));
  await tapToOpen(button(page, "Events"), heading(page, "Events"));
  // Starts the app anew, while the browser keeps its history. The first step back then closes the
  // menu, and the second leads from "Events" to "Films".
  await page.reload();
  await button(page, "More").click();
  await goBackInBrowser(page);
  await expect(button(page, "More")).toHaveAttribute("aria-expanded", "false");
  await goBackInBrowser(page);
  await expect(heading(page, "Films")).toBeVisible();
});

/**
 * The jumps start at "Choose your seats", and each goes on from where the last one ended. In the
 * first list, -2 leads over "Buy or reserve?" to "Film showtime", and two steps of 1 lead forward
 * to the seats again.
 */
const jumps = {
  "a booking": [
    { steps: -2, to: "Film showtime" },
    { steps: 1, to: "Buy or reserve?" },
    { steps: 1, to: "Choose your seats" },
    { steps: -1, to: "Buy or reserve?" },
  ],
  // Home is the first page in the browser: another step back would leave the app.
  "all the way": [
    { steps: -3, to: "Home" },
    { steps: 3, to: "Choose your seats" },
    { steps: -2, to: "Film showtime" },
    { steps: 2, to: "Choose your seats" },
  ],
};

for (const [way, steps] of Object.entries(jumps))
  test(`a guest who jumps back in the browser over ${way} finds each page again`, async ({
    page,
  }) => {
    await beginBooking(page);
    await proceed(page, "Continue", "Choose your seats");
    for (const { steps: count, to } of steps) {
      await goInBrowser(page, count);
      await expect(to === "Home" ? button(page, "Home") : heading(page, to)).toBeVisible();
    }
  });
