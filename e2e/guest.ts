import type { Page } from "@playwright/test";
import { expect } from "./chain.ts";
import { button, pressBack, tapToOpen } from "./phone.ts";

// The steps of a booking, as guests take them on the pages.

/** Of an open page: the app also draws the next ticket, once out of sight. */
export const heading = (page: Page, name: string) =>
  page.locator("#pages").getByRole("heading", { name, level: 1 });

/** The main button of the visible page. */
export const proceed = (page: Page, name: string, next: string) =>
  tapToOpen(button(page, name), heading(page, next));

export const goBack = async (page: Page, from: string) => {
  await expect(heading(page, from)).toBeVisible();
  await pressBack(page);
  await expect(heading(page, from)).toBeHidden();
};

/** On a page for one cinema, such as that of its food. */
export const chooseCinema = async (page: Page, name: string) => {
  await page
    .locator(".nm-single-site-selection-dropdown-wrapper")
    .getByRole("button")
    .first()
    .click();
  await page.getByRole("button", { name }).click();
};

/** Opens a film's showtime of tomorrow at the largest cinema. */
export const beginBooking = async (page: Page) => {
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

/** Finds free seats side by side that leave no single seat beside them, apart from chosen ones. */
const findSeats = (page: Page, count: number) =>
  page.locator(".seat-picker-row").evaluateAll((rows, wanted) => {
    // The page of an earlier booking may still be there.
    for (const row of rows.filter((element) => element.getClientRects().length > 0)) {
      let run: Element[] = [];
      for (const seat of [...row.querySelectorAll("[data-seat]"), undefined]) {
        if (seat?.ariaLabel?.startsWith("Normal seat") && !seat.ariaDisabled) run.push(seat);
        else {
          const hasSpace = run.length === wanted || run.length > wanted + 1;
          if (hasSpace && run.every(({ ariaPressed }) => ariaPressed === "false"))
            return run.slice(0, wanted).map(({ ariaLabel }) => ariaLabel!);
          run = [];
        }
      }
    }
    throw new Error(`There are no ${wanted} free seats side by side.`);
  }, count);

const tapSeats = async (page: Page, count: number) => {
  await expect(page.getByRole("button", { name: /^Normal seat/ }).first()).toBeAttached();
  const names = await findSeats(page, count);
  for (const name of names) {
    // The first tap enlarges a hall whose seats are too small for a finger.
    await expect(async () => {
      await button(page, name).tap({ force: true });
      await expect(button(page, name)).toHaveAttribute("aria-pressed", "true", { timeout: 1500 });
    }).toPass();
    // The next seat is scrolled to the same place, where a double tap would zoom.
    await page.waitForTimeout(300);
  }
  return names.map((name) => name.replace("Normal seat ", ""));
};

/** On the page of a booking. */
export const chooseSeats = (page: Page) => tapSeats(page, 2);

export const addTicket = (page: Page, name: string) =>
  button(page, `Increase quantity, ${name}`).click();

export const enterDetails = async (page: Page) => {
  await page.getByLabel("Given name").fill("Mira");
  await page.getByLabel("Family name").fill("Halvorsen");
  await page.getByLabel("Email address").fill("mira@post.example");
  await page.getByLabel("Phone number").fill("0431 55 00 12");
};

export const addPopcorn = async (page: Page) => {
  await page.getByRole("button", { name: /Popcorn, small, sweet/ }).click();
  const add = page.getByRole("button", { name: /^Add to cart/ });
  await add.click();
  await expect(add).toHaveCount(0);
};

/** The first one comes with a question about reminders. */
export const expectTicket = async (page: Page) => {
  await button(page, "No").click();
  await expect(heading(page, "Order confirmation")).toBeVisible();
};

/** Moves the guests of an open ticket to other seats. Returns their rows and numbers. */
export const changeSeats = async (page: Page, count: number) => {
  await page.locator("#pages").getByRole("button", { name: "Change seats" }).click();
  const seats = await tapSeats(page, count);
  await button(page, "Confirm").click();
  await expect(page.getByText(/^Your seats have been changed/).first()).toBeVisible();
  return seats;
};
