import { test as base } from "@playwright/test";
import { connect } from "../packages/demo-chain/src/controls/connect.ts";

export type DemoChain = ReturnType<typeof connect>;

/** Matches while pages change: the app ignores taps then, and the buttons in all headers say so. */
export const changingPages =
  "#pages:has(.nm-app-bar__button):not(:has(.nm-app-bar__button:not([aria-disabled])))";

/** All tests use one server, where each has its own cinema chain, also for a second try. */
export const test = base.extend<{ chain: DemoChain; isClockSetUp: boolean }>({
  isClockSetUp: [true, { option: true }],
  extraHTTPHeaders: async ({ extraHTTPHeaders }, provide, { testId, retry }) =>
    provide({ ...extraHTTPHeaders, "demo-chain": `${testId}-${retry}` }),
  page: async ({ page }, provide) => {
    // Guests wait for a page before they tap on it, and so does whatever a test does next.
    await page.addLocatorHandler(page.locator(changingPages), async () => {});
    await provide(page);
  },
  chain: async ({ baseURL, extraHTTPHeaders, page, isClockSetUp }, provide) => {
    const chain = connect(baseURL!, extraHTTPHeaders);
    // First moved in an open page, the clock would begin in 1970 for a moment.
    if (isClockSetUp) await page.clock.install();
    await provide({
      ...chain,
      /** Moves the phone's clock along with the chain's. */
      moveClock: async (by) => {
        const moved = await chain.moveClock(by);
        await page.clock.setSystemTime(moved.now);
        return moved;
      },
    });
  },
});

export { expect } from "@playwright/test";
