/*
 * Checks that tickets stored on the phone survive lost sessions, late answers and a full storage,
 * and that they don't pass to another member. Tickets come about in the app, through openStep and
 * pay, or directly at the chain, as if bought elsewhere. The tests then disturb session, network
 * or storage and compare the links on the home page with the records in the phone's storage. Those
 * records are kept in two lists, one of them for members, and storedOrders reads both together.
 * Every test begins at home, where beforeEach leaves the page.
 */
import type { Page } from "@playwright/test";
import {
  buyTickets,
  findShowtime,
  jonas,
  signIn as signInElsewhere,
} from "../packages/demo-chain/src/controls/guest.ts";
import type { CompletedOrderRecord } from "../packages/ulk-domain/src/sales-api/contract/completed-orders.ts";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import { changeSeats, enterDetails, expectTicket, heading } from "./guest.ts";
import {
  acceptTerms,
  beginRedirectPayment,
  bookSeat,
  button,
  expectHome,
  leaveDuring,
  leaveFor,
  openOutside,
  openStep,
  readPhone,
  restart,
  signIn,
  tapToOpen,
} from "./phone.ts";

// The tickets that the phone keeps: nothing that goes wrong elsewhere takes them away.

test.beforeEach(async ({ page }) => {
  test.slow();
  await page.goto("/");
  await expectHome(page);
});

/**
 * Finds tickets by the cinema's name in their links, so a count of 1 means one ticket at either of
 * the two cinemas.
 */
const tickets = (page: Page) => page.getByRole("link", { name: /Lichtspielhaus|Hafenspeicher/ });

const signInOnPage = async (page: Page, { email, password }: typeof jonas) => {
  await button(page, "Sign in or sign up").last().click();
  await page.getByLabel("Email", { exact: true }).fill(email);
  await page.getByLabel("Password", { exact: true }).fill(password);
  await page.keyboard.press("Enter");
};

/**
 * Has to begin and end at home: the button for the member's details is looked for there, and the
 * tickets are checked there afterwards.
 */
const signOut = async (page: Page) => {
  await expectHome(page);
  await button(page, "View my details").last().click();
  await button(page, "Sign out").last().click();
  await page.getByRole("alertdialog").getByRole("button", { name: "Ok" }).click();
  await expectHome(page);
};

/**
 * Expects the page at the payment step. The payment is confirmed in a popup, but the ticket has to
 * appear in the page that opened it.
 */
const pay = async (page: Page) => {
  await acceptTerms(page);
  const popup = await openOutside(page, "Kwik");
  await button(popup, "Pay").click();
  await expectTicket(page);
};

const buyTicket = async (page: Page, chain: DemoChain) => {
  const orderId = await openStep(page, chain, "payment");
  await pay(page);
  return orderId;
};

/**
 * Joins the lists of guest and member, so an empty result proves that neither holds an order.
 */
const storedOrders = async (page: Page) =>
  (await readPhone(page, "completed-order-records")) +
  (await readPhone(page, "loyalty-completed-order-records"));

/**
 * Gives the seats of the order's first showtime, or undefined if the order isn't in the list. The
 * list itself must exist by then, because JSON.parse throws on empty text.
 */
const storedSeats = async (page: Page, orderId: string) => {
  const stored = JSON.parse(await readPhone(page, "loyalty-completed-order-records")) as Record<
    string,
    { payload: CompletedOrderRecord }
  >;
  return stored[orderId]?.payload.order.showtimes[0]?.seats;
};

for (const { what, lose } of [
  {
    what: "the server ends their session",
    lose: async (page: Page, chain: DemoChain) => {
      // Refreshing is refused before the session ends; otherwise the app could get a new session
      // at the restart and the member would stay signed in.
      await chain.setMemberTokens({ refreshes: "refused" });
      await chain.endSession();
      await restart(page);
    },
  },
  {
    what: "a backup brings the phone back without their session",
    lose: async (page: Page) => {
      await page.evaluate(() => {
        // Overwrites the values but keeps the keys, so the app finds entries that it can't use,
        // which is not the same as finding none.
        for (const key of Object.keys(localStorage))
          if (key.startsWith("cap_sec_")) localStorage.setItem(key, "?");
      });
      await restart(page);
    },
  },
])
  test(`a member's tickets stay when ${what}, until somebody else signs in`, async ({
    page,
    chain,
  }) => {
    await signIn(page);
    await button(page, "No").click();
    // The orders must be on the phone before the session is lost, as there is no way to load them
    // afterwards.
    await expect.poll(() => storedOrders(page)).toContain("Completed");
    await lose(page, chain);
    await expect(button(page, "Sign in or sign up")).toBeVisible();
    await expect(tickets(page).first()).toBeVisible();

    // Undoes the refusal of the first row so that the next member gets a working session. In the
    // second row it changes nothing.
    await chain.setMemberTokens({ refreshes: "allowed" });
    await signInOnPage(page, jonas);
    await expect(page).toHaveURL(/\/membership\/member$/);
    await expect.poll(() => storedOrders(page)).toBe("");
  });

test("a payment that succeeds when the next member has signed in leaves them no ticket", async ({
  page,
  chain,
}) => {
  await signIn(page);
  await button(page, "No").click();
  const orderId = await bookSeat(page, chain);
  await beginRedirectPayment(page, orderId);
  // Waits until the stored order carries a mark of its member. That is what lets the app tell
  // later that it isn't the new member's.
  await expect.poll(() => readPhone(page, "order-id")).toContain("memberHash");
  await chain.endSession();
  await restart(page);
  await signInOnPage(page, jonas);
  await expect(page).toHaveURL(/\/membership\/member$/);

  // The payment succeeds after the change of member. The return then makes the app look at the
  // order, and once its id is gone from the storage the matter is settled, so the orders can be
  // read without polling.
  await chain.settlePayment("Completed", orderId);
  await leaveFor(page, 1);
  await expect.poll(() => readPhone(page, "order-id")).toBe("");
  expect(await storedOrders(page)).toBe("");
});

test("a guest who signs in only to pay keeps the ticket after signing out", async ({
  page,
  chain,
}) => {
  // The order is begun as a guest, and the sign-in comes at the payment step, which must stay
  // open. After signing out the ticket has to be there still.
  const orderId = await openStep(page, chain, "details");
  await enterDetails(page);
  await button(page, "Payment").click();
  await acceptTerms(page);
  await signInOnPage(page, jonas);
  await expect(page).toHaveURL(/\/payment$/);
  await pay(page);
  await button(page, "Back to home").click();
  await signOut(page);
  await expect(tickets(page)).toHaveCount(1);
  expect(await storedOrders(page)).toContain(orderId);
});

test("a member finds at home what they have bought on another phone meanwhile", async ({
  page,
  chain,
}) => {
  // Signs the same member in at the chain, apart from the page, which plays the part of the other
  // phone.
  const asJonas = await signInElsewhere(chain, "jonas");
  const { showtime, freeSeats } = await findShowtime(chain);
  const lastOrders = page.waitForResponse(/journeys\/current/);
  await signIn(page, jonas);
  // The first list has to be in before the purchase. If it came later, it would contain the ticket
  // already and the return would prove nothing.
  await lastOrders;
  await leaveDuring(page, () => buyTickets(chain, showtime.id, freeSeats.slice(0, 1), asJonas));
  await expect(tickets(page)).toHaveCount(1);
});

test("a late list of a member's orders doesn't bring back their old seats", async ({
  page,
  chain,
}) => {
  await signIn(page, jonas);
  const orderId = await buyTicket(page, chain);
  await button(page, "Back to home").click();
  // Holds the list back for 20 seconds, long enough to change the seat first. The answer then
  // arrives after the change.
  await chain.interfere("GET members/current/journeys/current", { delay: 20_000 });
  const lateOrders = page.waitForResponse(/journeys\/current/);
  await restart(page);
  await tapToOpen(tickets(page), heading(page, "Order confirmation"));
  const before = await storedSeats(page, orderId);
  await changeSeats(page, 1);
  // Comparing with the seats from before makes sure that the change is stored; otherwise the last
  // check could pass with the old seats on both sides.
  await expect.poll(() => storedSeats(page, orderId)).not.toEqual(before);
  const after = await storedSeats(page, orderId);
  await lateOrders;
  // Leaves the app a second to write something after the late list has arrived.
  await page.waitForTimeout(1000);
  expect(await storedSeats(page, orderId)).toEqual(after);
});

test("a ticket that the browser can't store says so, and stays until the app is closed", async ({
  page,
  chain,
}) => {
  await page.evaluate(() => {
    let text = "";
    // Until not even a character more has room.
    for (let length = 2 ** 22; length >= 1; length /= 2)
      try {
        localStorage.setItem("other-pages", text + "x".repeat(length));
        text += "x".repeat(length);
      } catch {
        // Half of it may have.
      }
  });
  // With no room left the order can't be written, so the link at home has to come from what the
  // running app remembers.
  await buyTicket(page, chain);
  await expect(page.getByText(/^This order can't be saved on this device/)).toBeVisible();
  await button(page, "Back to home").click();
  await expect(tickets(page)).toHaveCount(1);
});
