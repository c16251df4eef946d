import { test as base } from "@playwright/test";
import { connect } from "../packages/demo-chain/src/controls/connect.ts";

export type DemoChain = ReturnType<typeof connect>;

/** Matches while pages change: the buttons in all headers say that the app ignores taps, or two pages are there. */
export const changingPages = [
  "#pages:has(.nm-app-bar__button):not(:has(.nm-app-bar__button:not([aria-disabled])))",
  "#pages:has(> .ion-page:not(.ion-page-hidden) ~ .ion-page:not(.ion-page-hidden))",
].join();

/** All tests use one server, where each has its own cinema chain, also for a second try. */
export const test = base.extend<{ chain: DemoChain; isClockSetUp: boolean }>({
  isClockSetUp: [true, { option: true }],
  extraHTTPHeaders: async ({ extraHTTPHeaders }, provide, { testId, retry }) =>
    provide({ ...extraHTTPHeaders, "demo-chain": `${testId}-${retry}` }),
  // Guests wait for a page that they see moving. So does Playwright, before whatever it taps, presses or expects.
  context: async ({ context }, provide) => {
    context.on("page", (page) =>
      // A payment page may have been closed already.
      page.addLocatorHandler(page.locator(changingPages), async () => {}).catch(() => {}),
    );
    await provide(context);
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
