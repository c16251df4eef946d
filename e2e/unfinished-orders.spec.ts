import type { BrowserContext, Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import {
  beginRedirectPayment,
  bookSeat,
  countRequests,
  expectHome,
  readPhone,
  restart,
  runInApp,
  signIn,
} from "./phone.ts";

const openApp = async (context: BrowserContext) => {
  const page = await context.newPage();
  await page.goto("/");
  await expectHome(page);
  return page;
};

const getCartId = (page: Page) => runInApp(page, (wexel) => wexel.stores.order.data.order?.id);

/** The phone has the tickets, and no order is left to check. */
const expectTickets = async (page: Page, orderId: string) => {
  await expect.poll(() => readPhone(page, "completed-order-records")).toContain(orderId);
  await expect.poll(() => readPhone(page, "order-id")).toBe("");
  expect(await getCartId(page)).toBeUndefined();
};

test("a seat that nobody has paid is free again after a restart", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  const orderId = await bookSeat(page, chain);
  await expect.poll(() => readPhone(page, "order-id")).toContain(orderId);
  // As long as there is no answer, the guest may have paid.
  await chain.interfere("GET orders/{orderId}/completion", { status: 400 });
  await restart(page);
  await expect.poll(() => countRequests(chain, "GET", orderId, "completion")).toBe(1);
  expect(await countRequests(chain, "DELETE", orderId)).toBe(0);
  await restart(page);
  await expect.poll(() => countRequests(chain, "DELETE", orderId)).toBe(1);
  await expect.poll(() => readPhone(page, "order-id")).toBe("");
});

test("a guest who pays while the app is closed finds the tickets in it", async ({
  context,
  chain,
}) => {
  const page = await openApp(context);
  const orderId = await bookSeat(page, chain);
  await beginRedirectPayment(page, orderId);
  await page.close();
  await chain.settlePayment("Completed", orderId);
  await expectTickets(await openApp(context), orderId);
  expect(await countRequests(chain, "DELETE")).toBe(0);
});

test("a guest who reloads the app while paying keeps the order", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  const orderId = await bookSeat(page, chain);
  await beginRedirectPayment(page, orderId);
  await page.reload();
  await expect.poll(() => countRequests(chain, "GET", orderId, "completion")).toBe(1);
  expect(await getCartId(page)).toBe(orderId);

  await chain.settlePayment("Completed", orderId);
  await page.reload();
  await expectTickets(page, orderId);
  expect(await countRequests(chain, "DELETE")).toBe(0);
});

test("a member whose session ends while they pay gets their tickets", async ({
  context,
  chain,
}) => {
  await chain.setMemberTokens({ life: 60, refreshes: "refused" });
  const page = await openApp(context);
  await signIn(page);
  const isSignedIn = () =>
    runInApp(page, (wexel) => wexel.stores.loyaltyTemporary.data.isMemberSignedIn);
  expect(await isSignedIn()).toBe(true);

  const orderId = await bookSeat(page, chain);
  await beginRedirectPayment(page, orderId);
  await chain.moveClock({ minutes: 1 });
  await runInApp(page, (wexel, id) => wexel.ulkapiClient.instance.v1.orders.getById(id), orderId);
  await expect.poll(isSignedIn).toBe(false);
  await expect.poll(() => countRequests(chain, "GET", orderId, "completion")).toBe(1);
  expect(await getCartId(page)).toBe(orderId);

  await page.close();
  await chain.settlePayment("Completed", orderId);
  await expectTickets(await openApp(context), orderId);
  expect(await countRequests(chain, "DELETE")).toBe(0);
});

test("an order that is open in another tab is left alone", async ({ context, chain }) => {
  const first = await openApp(context);
  const orderId = await bookSeat(first, chain);
  // A new tab starts with a copy of the first one's session storage.
  const [second] = await Promise.all([
    context.waitForEvent("page"),
    first.evaluate(() => void window.open("/")),
  ]);
  await expectHome(second);
  await expect.poll(() => getCartId(second)).toBeUndefined();
  await second.reload();
  await expectHome(second);

  await beginRedirectPayment(first, orderId);
  await chain.settlePayment("Completed", orderId);
  await first.reload();
  await expectTickets(first, orderId);
  expect(await countRequests(chain, "DELETE")).toBe(0);
});
