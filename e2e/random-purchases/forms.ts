/*
 * Fills in the app's forms as a guest would, one function for each thing a guest may do. They
 * share a Guest: its control is the element that opens the form, rest lets the app settle before
 * the next part is looked for, and choose decides between variants. Many end on a tap without a
 * rest, so the caller has to let the app settle before it reads the screen. The later functions
 * build on the earlier ones and pass on a copy of the guest with another control.
 */
import type { ElementHandle, Page } from "@playwright/test";
import { mira } from "../../packages/demo-chain/src/controls/guest.ts";
import type { DemoChain } from "../chain.ts";

export interface Guest {
  /** The app. */
  page: Page;
  /** The window that the guest sees: the app or a payment page. */
  shown: Page;
  chain: DemoChain;
  control: ElementHandle<HTMLElement>;
  rest: () => Promise<unknown>;
  choose: <Value>(values: readonly Value[]) => Value;
}

const findField = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true });

const fillIn = async (page: Page, values: Record<string, string>) => {
  for (const [label, value] of Object.entries(values)) {
    const field = findField(page, label);
    // What a field already contains stays, so a form that is filled in twice keeps its first
    // values.
    if ((await field.inputValue()) === "") await field.fill(value);
  }
};

/**
 * Of several visible buttons with this name, the last in the document is taken. For a regular
 * expression, exact has no effect, so its own anchors decide.
 */
const findButton = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();

export const giveDetails = ({ page }: Guest) =>
  fillIn(page, {
    "Given name": "Ida",
    "Family name": "Brandt",
    "Email address": "ida@post.example",
    "Phone number": "030 555 01",
  });

export const payWithGiftCard =
  (cardNumber: string, pin: string) =>
  async ({ page }: Guest) => {
    await fillIn(page, { "Card number": cardNumber, PIN: pin });
    await findButton(page, "Apply").click();
  };

export const signIn = async ({ page, control, rest }: Guest) => {
  await control.click();
  await rest();
  await fillIn(page, { Email: mira.email, Password: mira.password });
  await findButton(page, "Sign in").click();
};

/** Some apply it later, when other payments have changed what is left to pay. */
export const enterPoints = async ({ page, control, rest, choose }: Guest) => {
  await control.click();
  await rest();
  const amount = page.getByRole("textbox", { name: /^(Select|Change) amount$/ });
  // Unlike fillIn, this replaces an amount that was entered before.
  await amount.fill(choose(["12", "5", "0"]));
  if (choose([true, false])) await findButton(page, "Apply").first().click();
};

/** Opens a form that may not open, as for a ticket too many. */
const openForm = async ({ page, control, rest }: Guest, label: string) => {
  await control.click();
  await rest();
  // This answers at once instead of waiting for the field, so the rest before it is needed. False
  // tells the caller to give up without an error.
  return findField(page, label).isVisible();
};

export const redeemTicketVoucher = async (guest: Guest) => {
  const { page, rest } = guest;
  if (!(await openForm(guest, "Enter a voucher or card number"))) return;
  await fillIn(page, { "Enter a voucher or card number": "2040005510" });
  await findButton(page, /^Select voucher\/card/).click();
  await rest();
  await page.getByRole("option", { name: "Voucher" }).click();
  await rest();
  await page.getByLabel("PIN").filter({ visible: true }).fill("7788");
  await findButton(page, "Add").click();
};

export const redeemDealVoucher = async (guest: Guest) => {
  const { page, choose } = guest;
  if (!(await openForm(guest, "Voucher code"))) return;
  // Code and PIN are chosen as a pair, so one voucher never gets the PIN of the other.
  const [code, pin] = choose([
    ["2050001111", ""],
    ["2050002222", "2468"],
  ] as const);
  await fillIn(page, { "Voucher code": code, "PIN (optional)": pin });
  await findButton(page, "Add").click();
};

/** The new one replaces an earlier one. */
export const comment = async ({ page, control, rest, choose }: Guest) => {
  await control.click();
  await rest();
  const text = page.locator("textarea").filter({ visible: true });
  // Other buttons of this name lead elsewhere.
  if ((await text.count()) === 0) return;
  await text.fill(choose(["Not too hot", "We come late"]));
  await findButton(page, "Save").click();
};

const seasonings = ["Sea salt", "Smoked paprika"];
const bags = ["Paper bag", "Tin bucket to keep"];

/** Popcorn that is made as the guest likes it. */
export const takePopcorn = async (guest: Guest) => {
  const { page, control, rest, choose } = guest;
  await control.click();
  await rest();
  for (const [question, options] of [
    [/^Which seasoning/, seasonings],
    [/^In which bag/, bags],
  ] as const) {
    // The options are looked for only after the question has been opened and the app has settled.
    await findButton(page, question).click();
    await rest();
    await page.getByText(choose(options)).filter({ visible: true }).click();
  }
  // A guest's control is an element, not a locator, so the button has to be resolved before it can
  // stand in for the popcorn.
  const commentButton = await findButton(page, "Add item comment").elementHandle();
  if (choose([true, false]))
    await comment({ ...guest, control: commentButton as ElementHandle<HTMLElement> });
  await rest();
  await findButton(page, /^Add to cart/).click();
};

/** Takes the popcorn from the cart and adds it with other options. */
export const replacePopcorn = async (guest: Guest) => {
  const { page, rest } = guest;
  await findButton(page, "Open cart").click();
  await rest();
  const remove = findButton(page, "Remove item");
  // Goes on until no such button is visible, so other items leave the cart too. Without the rest,
  // the next look could still find the item just removed.
  while (await remove.isVisible()) {
    await remove.click();
    await rest();
  }
  const close = findButton(page, "Close cart");
  if (await close.isVisible()) await close.click();
  await rest();
  // This taps the guest's control, which must therefore be the popcorn's button and still be in
  // the page after the cart was open.
  await takePopcorn(guest);
};

export const goInHistory =
  (count: number) =>
  async ({ page }: Guest) =>
    page
      .evaluate(async (steps) => {
        const { currentEntry } = navigation;
        // From entry 3, -2 leads to entry 1. Beyond either end there is no entry, and the guest
        // stays where they are.
        const entry = navigation.entries()[currentEntry!.index + steps];
        if (entry) await navigation.traverseTo(entry.key).committed;
      }, count)
      // Beyond a reload the app starts anew.
      .catch(() => {});

/** By the browser's buttons: from the payment back to the menu, and forward again. */
export const changeFoodUnsaved = async (guest: Guest) => {
  const { page, rest } = guest;
  // Counts the steps back to the nearest earlier menu: with the menu at 1 and the payment at 3, it
  // is 2. The current entry is left out of the search, and 0 means that there is no menu to go
  // back to.
  const steps = await page.evaluate(() => {
    const current = navigation.currentEntry!.index;
    const paths = navigation.entries().map(({ url }) => new URL(url!).pathname);
    const menu = paths
      .slice(0, current)
      .findLastIndex((path) => /\/(menu|food-and-drink)$/.test(path));
    return menu < 0 ? 0 : current - menu;
  });
  if (steps === 0) return;
  await goInHistory(-steps)(guest);
  await rest();
  const popcorn = findButton(page, /^Popcorn, large/);
  // Without both buttons nothing is replaced, and the guest just goes back and forward.
  if ((await popcorn.isVisible()) && (await findButton(page, "Open cart").isVisible())) {
    const control = (await popcorn.elementHandle()) as ElementHandle<HTMLElement>;
    await replacePopcorn({ ...guest, control });
    await rest();
  }
  // The same number of steps leads back only if nothing in between has added a history entry, as
  // that drops the entries ahead.
  await goInHistory(steps)(guest);
};
