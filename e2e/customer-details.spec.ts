/*
 * Covers the step where guests give their details, and where it leads: reservations end at the
 * ticket, paid orders go on to payment. Each test begins in an opened app, jumps to a step and
 * then reads the path to learn where the guest has arrived. Failures are brought about at the
 * chain or in the network, and the app's stores are changed directly where a case needs a known
 * customer.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import { button, expectHome, openStep, readPhone, restart, runInApp, signIn } from "./phone.ts";

const field = (page: Page, name: string) => page.getByRole("textbox", { name });
const getPath = (page: Page) => new URL(page.url()).pathname;
/**
 * Matches the ticket's address, such as "/order/42/Order", with the capital letter at its end.
 */
const ticketPath = /^\/order\/.+\/Order$/;

test.beforeEach(async ({ page }) => {
  await page.goto("/");
  await expectHome(page);
});

test("a guest's reservation ends at its ticket, also if the first attempt fails", async ({
  page,
  chain,
}) => {
  // Notes the path at each navigation, so that a payment page is found even if it was there for
  // just a moment.
  const paths: string[] = [];
  page.on("framenavigated", () => paths.push(getPath(page)));
  await openStep(page, chain, "details", "Unpaid");
  await field(page, "Given name").fill("Ida");
  await field(page, "Family name").fill("Brandt");
  await field(page, "Phone number").fill("+49 30 555 0142");
  // This attempt stops at the missing email address. The failure is set up after it, so it meets
  // the second attempt, and the third goes through.
  await button(page, "Complete order").click();
  await expect(page.getByText("Please enter your email address.")).toBeVisible();
  await field(page, "Email address").fill("ida@post.example");
  await chain.interfere("POST orders/{orderId}/completion", { status: 400 });
  await button(page, "Complete order").click();
  await expect(page.getByText("Your order couldn't be completed.")).toBeVisible();
  await button(page, "Complete order").click();
  await expect.poll(() => getPath(page)).toMatch(ticketPath);
  expect(paths.filter((path) => path.includes("payment"))).toEqual([]);

  // It counts once for the prompt to rate the app, also when the next start stores it again.
  const getOrderCount = () => readPhone(page, "app-rating-prompt-order-count");
  await expect.poll(getOrderCount).toBe("1");
  await restart(page);
  // Waits until the restarted app has dealt with the stored order. Read earlier, the count could
  // still be right merely because nothing had happened yet.
  await expect.poll(() => readPhone(page, "order-id")).toBe("");
  expect(await getOrderCount()).toBe("1");
});

test("a reservation whose response got lost with the network opens its ticket later", async ({
  page,
  chain,
  context,
}) => {
  await signIn(page);
  await openStep(page, chain, "details", "Unpaid");
  // Lets the request reach the server and then cuts the connection, so the order is completed but
  // the app gets no answer.
  await page.route(/\/completion$/, async (route) => {
    await route.fetch();
    await context.setOffline(true);
    await route.abort();
  });
  await button(page, "Complete order").click();
  await expect(page.getByText(/we don't know whether your order was completed/)).toBeVisible();
  // Removed before the network returns, or a repeated request would be caught and cut off again.
  await page.unrouteAll();
  await context.setOffline(false);
  await expect.poll(() => getPath(page)).toMatch(ticketPath);
});

test("a guest needs to fill in only what they see", async ({ page, chain }) => {
  const form = "configuration.transaction.customerDetails.customerDetailsForm";
  // Of all these fields, the email address is the one that the guest can fill in. One section has
  // no list, "Shoes" is no known field, and the two required fields stand in no section. The
  // format "(" isn't a valid regular expression and would throw if it were compiled.
  await chain.changeContent("configuration", form, {
    sections: [{ fields: null }, { fields: ["Email", "Shoes"] }],
    fields: { GivenName: { required: true }, TaxNumber: { required: true, format: "(" } },
  });
  // The app was already opened with the former configuration, so what it has stored is cleared
  // before it loads again.
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await expectHome(page);
  await openStep(page, chain, "details", "Unpaid");
  await field(page, "Email address").fill("ida@post.example");
  await button(page, "Complete order").click();
  await expect.poll(() => getPath(page)).toMatch(ticketPath);
});

test("a member's reservation needs no typing", async ({ page, chain }) => {
  await signIn(page);
  await openStep(page, chain, "details", "Unpaid");
  // Waits for the member's details to arrive, as the order can't be completed with an empty form.
  await expect(field(page, "Given name")).toHaveValue("Mira");
  await button(page, "Complete order").click();
  await expect.poll(() => getPath(page)).toMatch(ticketPath);
  await expect.poll(() => readPhone(page, "loyalty-completed-order-records")).toContain("Unpaid");
});

// The details are skipped when the order is to be paid and a phone number is known. If either is
// missing, the guest sees them.
for (const { who, phoneNumber, mode, next } of [
  { who: "whose details are known pays", phoneNumber: "0151 5550", mode: "Paid", next: "payment" },
  { who: "without a phone number is asked", phoneNumber: "", mode: "Paid", next: "details" },
  { who: "with a reservation confirms", phoneNumber: "0151 5550", mode: "Unpaid", next: "details" },
] as const)
  test(`after the order, a guest ${who}`, async ({ page, chain }) => {
    await openStep(page, chain, "order", mode);
    // Gives the order a customer without using the form. The chain is told first, and then the
    // app's own copy is marked by hand, since this call goes past the code that would do so.
    await runInApp(
      page,
      async ({ stores, ulkapiClient }, phone) => {
        const { order } = stores.order.data;
        if (!order) throw new Error("There is no order.");
        const name = { givenName: "Ida", familyName: "Brandt" };
        const customer = { name, email: "ida@post.example", phoneNumber: phone };
        await ulkapiClient.instance.v1.orders.customer.set(order.id, customer);
        stores.order.data.order = { ...order, hasCustomer: true };
      },
      phoneNumber,
    );
    await button(page, "Continue").click();
    await expect.poll(() => getPath(page)).toMatch(new RegExp(`/${next}$`));
  });

test("a guest who pays now gives their details first", async ({ page, chain }) => {
  await signIn(page);
  await openStep(page, chain, "details");
  await expect(field(page, "Given name")).toHaveValue("Mira");
  // The form is already filled in for a member, so one tap leads on to the payment.
  await button(page, "Payment").click();
  await expect.poll(() => getPath(page)).toMatch(/\/payment$/);
});
