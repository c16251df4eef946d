import { test as base } from "@playwright/test";
import { connect } from "../packages/demo-chain/src/controls/connect.ts";

export type DemoChain = ReturnType<typeof connect>;

/** All tests use one server, where each has its own cinema chain, also for a second try. */
export const test = base.extend<{ chain: DemoChain; isClockSetUp: boolean }>({
  isClockSetUp: [true, { option: true }],
  extraHTTPHeaders: async ({ extraHTTPHeaders }, provide, { testId, retry }) =>
    provide({ ...extraHTTPHeaders, "demo-chain": `${testId}-${retry}` }),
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
