import { expect, test } from "./chain.ts";
import { bookSeat, countRequests, expectHome, openPath, runInApp } from "./phone.ts";

test("on every page, an order that is cancelled shortly before its end leads home in peace", async ({
  page,
  chain,
}) => {
  test.slow();
  await page.goto("/");
  await expectHome(page);
  let reloads = 0;
  page.on("load", () => reloads++);
  const steps = ["seats", "tickets", "menu", "order", "details"];
  for (const step of steps) {
    await bookSeat(page, chain);
    const showtimeId = await runInApp(
      page,
      ({ stores }) => stores.order.data.order?.showtimes[0]?.showtimeId,
    );
    await expect(async () => {
      await openPath(page, `/showtime/${showtimeId}/${step}`);
      await expect(page.getByText("Time remaining")).toBeVisible({ timeout: 2000 });
    }).toPass();
    await chain.moveClock({ minutes: 8 });
    await page.getByRole("button", { name: "Cancel order" }).click();
    await expectHome(page);
    await expect(page.getByText("Time remaining")).not.toBeVisible();
  }
  // An order that is gone makes its page reload the app, if that is a surprise.
  await page.waitForTimeout(1500);
  expect(reloads).toBe(0);
  expect(await countRequests(chain, "DELETE", "orders/")).toBe(steps.length);
});
