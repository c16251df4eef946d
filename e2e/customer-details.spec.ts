import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import { bookSeat, button, expectHome, openPath, runInApp, signIn } from "./phone.ts";

const openDetails = async (page: Page, chain: DemoChain, bookingMode: "Paid" | "Unpaid") => {
  await bookSeat(page, chain, bookingMode);
  const showtimeId = await runInApp(
    page,
    (wexel) => wexel.stores.order.data.order?.showtimes?.[0]?.showtimeId,
  );
  await openPath(page, `/showtime/${showtimeId}/details`);
};

const field = (page: Page, name: string) => page.getByRole("textbox", { name });

const fillIn = async (page: Page) => {
  await field(page, "Given name").fill("Ida");
  await field(page, "Family name").fill("Brandt");
  await field(page, "Email address").fill("ida@post.example");
  await field(page, "Phone number").fill("+49 30 555 0142");
};

const getPath = (page: Page) => new URL(page.url()).pathname;

test("a guest's reservation ends at its ticket, also if the first attempt fails", async ({
  page,
  chain,
}) => {
  const paths: string[] = [];
  page.on("framenavigated", () => paths.push(getPath(page)));
  await page.goto("/");
  await expectHome(page);
  await openDetails(page, chain, "Unpaid");
  await field(page, "Given name").fill("Ida");
  await button(page, "Complete order").click();
  await expect(page.getByText("Please enter your email address.")).toBeVisible();
  await fillIn(page);
  await chain.interfere("POST orders/{orderId}/completion", { status: 500 });
  await button(page, "Complete order").click();
  await expect(page.getByText("Could not save customer details.")).toBeVisible();
  await button(page, "Complete order").click();
  await expect.poll(() => getPath(page)).toMatch(/^\/order\/.+\/Order$/);
  expect(paths.filter((path) => path.includes("payment"))).toEqual([]);
});

test("a member's reservation needs no typing", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  await signIn(page);
  await openDetails(page, chain, "Unpaid");
  await expect(field(page, "Given name")).toHaveValue("Mira");
  await button(page, "Complete order").click();
  await expect.poll(() => getPath(page)).toMatch(/^\/order\/.+\/Order$/);
  const getStored = () =>
    page.evaluate(() =>
      localStorage.getItem("CapacitorStorage.WexelNolviMobile:loyalty-completed-order-records"),
    );
  await expect.poll(getStored).toContain('"Completed"');
});

test("what is paid now goes on to the payment", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  await openDetails(page, chain, "Paid");
  await fillIn(page);
  await button(page, "Payment").click();
  await expect.poll(() => getPath(page)).toMatch(/^\/showtime\/.+\/payment$/);
});
