/*
 * Checks how an order's countdown behaves when it nears its end, is extended, runs out, or meets a
 * phone clock that is wrong. A test loads Home, plants an order with openStep on the page it
 * needs, then shifts time and reads what the app shows. chain.moveClock lets time pass for the
 * order, whereas page.clock changes only what the phone believes.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import { button, countRequests, expectHome, openPath, openStep, pressBack } from "./phone.ts";

/** Within the test, where the clock is set up already: first moved in an open page, it begins in 1970. */
const openHome = async (page: Page) => {
  await page.goto("/");
  await expectHome(page);
};

for (const step of ["seats", "tickets", "menu", "order", "details"] as const)
  test(`an order that is about to end can be cancelled on the page "${step}"`, async ({
    page,
    chain,
  }) => {
    await openHome(page);
    let starts = 0;
    // Added after the first load has finished, so it counts reloads only.
    page.on("load", () => starts++);
    await openStep(page, chain, step);
    await expect(page.getByText("Time remaining")).toBeVisible();
    await chain.moveClock({ minutes: 9 });
    await expect(page.getByText("Still here?")).toBeVisible();
    await button(page, "Cancel order").click();
    await expectHome(page);
    // A page without its order would reload the app with an error.
    await page.waitForTimeout(1500);
    await expectHome(page);
    expect(starts).toBe(0);
    expect(await countRequests(chain, "DELETE")).toBe(1);
  });

test("a guest whose time is up reads so, and begins again at home", async ({ page, chain }) => {
  await openHome(page);
  await openStep(page, chain, "details");
  await expect(page.getByText("Time remaining")).toBeVisible();
  await chain.moveClock({ minutes: 9 });
  await button(page, "Extend my order time").click();
  // A second may pass before the text is read, so 9:59 counts as extended just as 10:00 does.
  await expect(page.getByText(/Time remaining: (10:00|9:)/)).toBeVisible();
  await chain.moveClock({ minutes: 10 });
  await expect(page.getByText("Session expired")).toBeVisible();
  await button(page, "Restart booking").click();
  await expectHome(page);
});

test("an order goes on when the phone's clock jumps past its end", async ({ page, chain }) => {
  await openHome(page);
  await openStep(page, chain, "details");
  await expect(page.getByText("Time remaining")).toBeVisible();
  // Starts from the page's own time, which the tests control, and leaves the chain's clock where
  // it was.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 20 * 60_000);
  await expect.poll(() => countRequests(chain, "GET", "/completion")).toBe(1);
  await expect(page.getByText("Time remaining: 9:")).toBeVisible();
  await expect(page.getByText("Session expired")).toHaveCount(0);
});

test("a page that a guest goes back to comes in with the time that is left now", async ({
  page,
  chain,
}) => {
  await openHome(page);
  await openStep(page, chain, "tickets");
  const time = page.getByText("Time remaining: 9:");
  await expect(time).toBeVisible();
  await openPath(page, "/films/ferry");
  // Only then has the film's page come in, too.
  await expect(time).toBeHidden();
  await chain.moveClock({ minutes: 8 });
  // Left unawaited, because the listener must be in place before Back is pressed and the promise
  // can't resolve earlier.
  const shownTime = page.evaluate(
    () =>
      new Promise((resolve) => {
        // Takes the text at the event itself; a retrying expect would miss a stale time that
        // corrects itself a moment later.
        const read = ({ target }: Event) =>
          resolve((target as Element).querySelector("[class*=--expiring-soon]")?.textContent);
        document.addEventListener("ionViewDidEnter", read, { capture: true, once: true });
      }),
  );
  await pressBack(page);
  // From 9:40, say, eight minutes leave 1:40.
  expect(await shownTime).toContain("Time remaining: 1:");
});
