/*
 * Checks that details survive going back, a change on the payment page, a new choice of seats, a
 * refresh and an edit of the member's account. The tests look at two places: the fields on the
 * page, and the customer that the server has saved for the order. Both are needed, as a page can
 * show a value that was not sent. Pages of earlier steps stay beneath the current one, so some
 * locators are narrowed to pick the right field.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import { enterDetails, goBack, heading, proceed } from "./guest.ts";
import {
  button,
  countRequests,
  expectHome,
  openStep,
  pullDown,
  runInApp,
  signIn,
  tapToOpen,
} from "./phone.ts";

// What a guest has typed is lost only by their own will.

test.describe.configure({ timeout: 90_000 });

const email = (page: Page) => page.getByRole("textbox", { name: "Email address" });

/**
 * Asks the server through the app's own client, for the order that the app holds at that moment.
 * It fails if there is none, so it is called only after a step that has made an order.
 */
const getSavedCustomer = (page: Page) =>
  runInApp(page, ({ stores, ulkapiClient }) =>
    ulkapiClient.instance.v1.orders.customer.get(stores.order.data.order!.id),
  );

test.beforeEach(async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
});

test("a guest's details stay when they go back, and never replace newer ones", async ({
  page,
  chain,
}) => {
  await openStep(page, chain, "order");
  await proceed(page, "Continue", "Your details");
  await enterDetails(page);
  // Differs from the address that enterDetails types, so a return to that one would be noticed.
  await email(page).fill("mira@pots.example");
  await goBack(page, "Your details");
  await proceed(page, "Continue", "Your details");
  await expect(email(page)).toHaveValue("mira@pots.example");

  await proceed(page, "Payment", "Payment");
  await button(page, "Change").click();
  // The page beneath has the field, too.
  await page.locator("ion-modal").getByLabel("Email address").fill("mira@post.example");
  await button(page, "Done").click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await goBack(page, "Payment");
  // The page beneath was filled in with the older address. The one changed later, on the payment
  // page, has to win.
  await expect(email(page)).toHaveValue("mira@post.example");
  await proceed(page, "Payment", "Payment");
  expect(await getSavedCustomer(page)).toMatchObject({ email: "mira@post.example" });

  // What they begin to change isn't passed over on the way to the payment.
  await goBack(page, "Payment");
  await email(page).fill("halvorsen@post.example");
  await goBack(page, "Your details");
  // With saved details "Continue" can lead straight to the payment, as the next test shows. Here
  // the change hasn't been saved, so the guest must see the details again.
  await proceed(page, "Continue", "Your details");
  await expect(email(page)).toHaveValue("halvorsen@post.example");
});

test("a guest who takes other seats instead needn't say again who they are", async ({
  page,
  chain,
}) => {
  await openStep(page, chain, "details");
  await enterDetails(page);
  await proceed(page, "Payment", "Payment");
  // Begins anew with other seats, after the details were saved for the first order.
  await openStep(page, chain, "order");
  await proceed(page, "Continue", "Payment");
  await expect(page.getByText("Mira Halvorsen, mira@post.example").last()).toBeVisible();
  // The page may show what the phone remembers. This proves that the new order has the details on
  // the server, too.
  expect(await getSavedCustomer(page)).toMatchObject({ email: "mira@post.example" });
});

test("a refresh loads a member again, and keeps what they typed on this page and beneath", async ({
  page,
  chain,
}) => {
  test.slow();
  const countLoads = () => countRequests(chain, "GET", "members/current");
  // Counts before the pull and waits for a further request. Otherwise the fields could be checked
  // before the reload had a chance to overwrite them.
  const refresh = async () => {
    const before = await countLoads();
    await pullDown(page);
    await expect.poll(countLoads).toBeGreaterThan(before);
  };
  await signIn(page);
  // They want no reminders.
  await button(page, "No").click();
  await openStep(page, chain, "details");
  await email(page).fill("mira@pots.example");
  await tapToOpen(button(page, "View my details"), heading(page, "My account"));
  await refresh();

  // The name is typed but not saved, so the member's data that the refresh brings still has the
  // old one.
  await tapToOpen(button(page, "My details"), heading(page, "My details"));
  const firstName = page.getByLabel("First name");
  await firstName.fill("Miranda");
  await refresh();
  await expect(firstName).toBeVisible();
  await expect(firstName).toHaveValue("Miranda");

  await tapToOpen(button(page, "Back"), heading(page, "My account"));
  await tapToOpen(button(page, "Back"), heading(page, "Your details"));
  await expect(email(page)).toHaveValue("mira@pots.example");
});

test("a member who corrects their own details while they order has them in the order, too", async ({
  page,
  chain,
}) => {
  await signIn(page);
  await openStep(page, chain, "details");
  // Waits until the member's own details have been filled in, before one of them is changed.
  await expect(page.getByLabel("Phone number")).toHaveValue("0151 5550 1188");
  // For this order only.
  await email(page).fill("friend@post.example");
  await proceed(page, "Payment", "Payment");

  // The question about reminders comes over the page.
  await tapToOpen(button(page, "View my details"), button(page, "No"));
  await button(page, "No").click();
  await tapToOpen(button(page, "My details"), heading(page, "My details"));
  await page.getByLabel("Mobile number").fill("0151 5550 2299");
  await tapToOpen(button(page, "Save my details"), heading(page, "My account"));
  await tapToOpen(button(page, "Back").last(), heading(page, "Payment"));
  // The two fields part ways: the email was changed for this order and stays, while the number
  // follows the account, from 0151 5550 1188 to 0151 5550 2299.
  await expect(page.getByText("friend@post.example, 0151 5550 2299")).toBeVisible();
  const customer = { email: "friend@post.example", phoneNumber: "0151 5550 2299" };
  expect(await getSavedCustomer(page)).toMatchObject(customer);
});
