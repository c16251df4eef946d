/*
 * Plays three bookings through the app's pages: seats first with popcorn, tickets before seats,
 * and a reservation without payment. The guest helpers work the pages, while the demo chain logs
 * the requests that reach it. Each test ends up comparing those requests with an exact, ordered
 * list, so a save that is missing, doubled or out of place fails it. Settings of the chain have to
 * be changed before the booking begins.
 */
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import {
  addPopcorn,
  addTicket,
  beginBooking,
  chooseSeats,
  enterDetails,
  expectTicket,
  proceed,
} from "./guest.ts";
import { acceptTerms, button, openOutside, readPhone } from "./phone.ts";

// A whole booking takes its time on a busy machine.
test.describe.configure({ timeout: 90_000 });

/** What the app has asked the chain to change, in order. */
const getSaves = async (chain: DemoChain) =>
  (await chain.requests()).flatMap(({ method, operation = "" }) =>
    method !== "GET" && operation.includes("order") ? operation : [],
  );

/**
 * The saves that begin each booking here. Seats and tickets are separate steps that save to the
 * same showtime address, so that line stands twice, whichever step comes first.
 */
const bookingSaves = [
  "POST orders/standard/booking",
  "PUT orders/{orderId}/showtimes/{showtimeId}",
  "PUT orders/{orderId}/showtimes/{showtimeId}",
];

test("a guest books seats with popcorn, and each step is saved once", async ({ page, chain }) => {
  await beginBooking(page);
  await proceed(page, "Continue", "Choose your seats");
  await chooseSeats(page);
  await proceed(page, "Select tickets", "Choose your tickets");
  await addTicket(page, "Adult");
  await addTicket(page, "Adult");
  await proceed(page, "Continue", "Add food & drink");
  await addPopcorn(page);
  await proceed(page, "Checkout", "Your order");
  await expect(page.locator(".nm-confirm-order-page")).toContainText("2x Adult");
  await proceed(page, "Continue", "Your details");
  await enterDetails(page);
  await proceed(page, "Payment", "Payment");
  // Food, tip and customer come on top of the shared three, which makes six. Completing the order
  // isn't among them, as the list is compared before the guest pays.
  const saves = [
    ...bookingSaves,
    "PUT orders/{orderId}/items",
    "PUT orders/{orderId}/tip",
    "PUT orders/{orderId}/customer",
  ];
  expect(await getSaves(chain)).toEqual(saves);

  // Walks back page by page to the seats and then forward again without changing anything. The
  // same six saves must still be all there is, so a step that saves again merely because it is
  // passed fails the second comparison.
  for (const name of [
    "Your details",
    "Your order",
    "Add food & drink",
    "Choose your tickets",
    "Choose your seats",
  ])
    await proceed(page, "Back", name);
  await proceed(page, "Select tickets", "Choose your tickets");
  await proceed(page, "Continue", "Add food & drink");
  await proceed(page, "Checkout", "Your order");
  // The customer is known by now.
  await proceed(page, "Continue", "Payment");
  expect(await getSaves(chain)).toEqual(saves);

  await acceptTerms(page);
  const popup = await openOutside(page, "Pay by card");
  await popup.getByRole("button", { name: /^Pay €/ }).click();
  await expectTicket(page);
  const stored = await readPhone(page, "completed-order-records");
  // If the stored text holds no booking id, the fallback "none" makes the barcode check below fail
  // with a readable word instead of undefined.
  const [, bookingId = "none"] = /"booking":\{"id":"(\w+)"/.exec(stored) ?? [];
  await expect(page.locator(".wx-barcode")).toContainText(bookingId);
});

test("at a chain that sells tickets before seats, a guest finds seats for all of them", async ({
  page,
  chain,
}) => {
  await chain.changeContent("configuration", "configuration.tickets.isSeatFirstOrdering", false);
  await beginBooking(page);
  await proceed(page, "Continue", "Choose your tickets");
  await addTicket(page, "Adult");
  await addTicket(page, "Child up to 12");
  await proceed(page, "Continue", "Choose your seats");
  // One adult and one child ticket make two seats to choose, and none is chosen yet.
  await expect(page.getByText("0/2")).toBeVisible();
  await chooseSeats(page);
  await proceed(page, "Select tickets", "Add food & drink");
  await proceed(page, "Back", "Choose your seats");
  await proceed(page, "Back", "Choose your tickets");
  await proceed(page, "Continue", "Choose your seats");
  await proceed(page, "Select tickets", "Add food & drink");
  // Going back over both pages and forward again must leave the three saves as they were.
  expect(await getSaves(chain)).toEqual(bookingSaves);
});

test("a guest reserves seats and pays nothing yet", async ({ page, chain }) => {
  await beginBooking(page);
  await page.getByText("Make a reservation").click();
  await proceed(page, "Continue", "Choose your seats");
  await chooseSeats(page);
  await proceed(page, "Select tickets", "Choose your tickets");
  await addTicket(page, "Adult");
  await addTicket(page, "Child up to 12");
  await proceed(page, "Continue", "Your details");
  await enterDetails(page);
  await button(page, "Complete order").click();
  await expectTicket(page);
  // A reservation goes from the tickets straight to the details, so neither items nor a tip are
  // saved, and the completion comes last.
  expect(await getSaves(chain)).toEqual([
    ...bookingSaves,
    "PUT orders/{orderId}/customer",
    "POST orders/{orderId}/completion",
  ]);
});
