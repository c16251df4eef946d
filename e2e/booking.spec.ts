import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import { acceptTerms, button, readPhone, tapToOpen } from "./phone.ts";

// A whole booking takes its time on a busy machine.
test.describe.configure({ timeout: 90_000 });

const heading = (page: Page, name: string) => page.getByRole("heading", { name, level: 1 });

/** The main button of the visible page. */
const proceed = (page: Page, name: string, next: string) =>
  tapToOpen(button(page, name), heading(page, next));

/** Opens a film's showtime of tomorrow at the largest cinema. */
const beginBooking = async (page: Page) => {
  await page.goto("/");
  await page.getByAltText("Theatrical poster for Last Ferry to Sandholm").first().click();
  await expect(page.getByText("No cinemas selected")).toBeVisible();
  await button(page, "Add a location").last().click();
  await button(page, "Hafenspeicher Speicherkai 12, 24103 Nordhaven").click();
  await button(page, "Done").click();
  await page
    .getByRole("tab", { name: /^\w{3} \d+ \w{3}$/ })
    .nth(1)
    .click();
  await tapToOpen(
    page.getByRole("button", { name: /^\d+:\d\d PM/ }).first(),
    heading(page, "Buy or reserve?"),
  );
};

/** Finds two free seats side by side that leave no single seat beside them. */
const findTwoSeats = (page: Page) =>
  page.locator(".seat-picker-row").evaluateAll((rows) => {
    for (const row of rows) {
      let run: string[] = [];
      for (const seat of [...row.querySelectorAll("[data-seat]"), undefined]) {
        const name = seat?.getAttribute("aria-label") ?? "";
        const isFree = name.startsWith("Normal seat") && !seat?.hasAttribute("aria-disabled");
        if (isFree) run.push(name);
        else if (run.length === 2 || run.length > 3) return run.slice(0, 2);
        else run = [];
      }
    }
    throw new Error("There are no two free seats side by side.");
  });

/** What the app has asked the chain to change, in order. */
const getSaves = async (chain: DemoChain) =>
  (await chain.requests()).flatMap(({ method, operation = "" }) =>
    method !== "GET" && operation.includes("order") ? operation : [],
  );

const chooseSeats = async (page: Page) => {
  await expect(page.getByRole("button", { name: /^Normal seat/ }).first()).toBeAttached();
  // Taps are ignored until the page before has gone.
  await expect(button(page, "Back")).toHaveCount(1);
  for (const name of await findTwoSeats(page))
    // The first tap enlarges a hall whose seats are too small for a finger.
    await expect(async () => {
      await button(page, name).tap({ force: true });
      await expect(button(page, name)).toHaveAttribute("aria-pressed", "true", { timeout: 1500 });
    }).toPass();
};

const addTicket = (page: Page, name: string) => button(page, `Increase quantity, ${name}`).click();

const enterDetails = async (page: Page) => {
  await page.getByLabel("Given name").fill("Mira");
  await page.getByLabel("Family name").fill("Halvorsen");
  await page.getByLabel("Email address").fill("mira@post.example");
  await page.getByLabel("Phone number").fill("0431 55 00 12");
};

const addPopcorn = async (page: Page) => {
  await page.getByRole("button", { name: /Popcorn, small, sweet/ }).click();
  const add = page.getByRole("button", { name: /^Add to cart/ });
  await add.click();
  await expect(add).toHaveCount(0);
};

/** The first one comes with a question about reminders. */
const expectTicket = async (page: Page) => {
  await button(page, "No").click();
  await expect(heading(page, "Order confirmation")).toBeVisible();
};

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
  await proceed(page, "Your details", "Continue to checkout");
  await addPopcorn(page);
  await proceed(page, "Checkout", "Your order");
  await expect(page.locator(".nm-confirm-order-page")).toContainText("2x Adult");
  await proceed(page, "Your details", "Your details");
  await enterDetails(page);
  await proceed(page, "Payment", "Payment");
  const saves = [
    ...bookingSaves,
    "PUT orders/{orderId}/items",
    "PUT orders/{orderId}/tip",
    "PUT orders/{orderId}/customer",
  ];
  expect(await getSaves(chain)).toEqual(saves);

  for (const name of [
    "Your details",
    "Your order",
    "Continue to checkout",
    "Choose your tickets",
    "Choose your seats",
  ])
    await proceed(page, "Back", name);
  await proceed(page, "Select tickets", "Choose your tickets");
  await proceed(page, "Your details", "Continue to checkout");
  await proceed(page, "Checkout", "Your order");
  // The customer is known by now.
  await proceed(page, "Your details", "Payment");
  expect(await getSaves(chain)).toEqual(saves);

  await acceptTerms(page);
  const [popup] = await Promise.all([
    page.waitForEvent("popup"),
    button(page, "Pay by card").click(),
  ]);
  await popup.getByRole("button", { name: /^Pay €/ }).click();
  await expectTicket(page);
  const stored = await readPhone(page, "completed-order-records");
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
  await proceed(page, "Your details", "Choose your seats");
  await expect(page.getByText("0/2")).toBeVisible();
  await chooseSeats(page);
  await proceed(page, "Select tickets", "Continue to checkout");
  await proceed(page, "Back", "Choose your seats");
  await proceed(page, "Back", "Choose your tickets");
  await proceed(page, "Your details", "Choose your seats");
  await proceed(page, "Select tickets", "Continue to checkout");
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
  await proceed(page, "Your details", "Your details");
  await enterDetails(page);
  await button(page, "Complete order").click();
  await expectTicket(page);
  expect(await getSaves(chain)).toEqual([
    ...bookingSaves,
    "PUT orders/{orderId}/customer",
    "POST orders/{orderId}/completion",
  ]);
});
