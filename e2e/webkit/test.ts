import { test as base } from "@playwright/test";
import { connect } from "../../packages/demo-chain/src/controls/connect.ts";
import type { DemoChain } from "../chain.ts";
import { createPage } from "./createPage.ts";
import { openNetwork } from "./openNetwork.ts";
import { startWebKit } from "./startWebKit.ts";

/** As `test` in chain.ts, but with a page in WebKit. */
export const test = base.extend<{
  chain: DemoChain;
  network: Awaited<ReturnType<typeof openNetwork>>;
  webKit: ReturnType<typeof createPage>;
}>({
  extraHTTPHeaders: async ({ extraHTTPHeaders }, provide, { testId, retry }) =>
    provide({ ...extraHTTPHeaders, "demo-chain": `${testId}-${retry}` }),
  chain: async ({ baseURL, extraHTTPHeaders }, provide) =>
    provide(connect(baseURL!, extraHTTPHeaders)),
  network: async ({ baseURL, extraHTTPHeaders }, provide) => {
    const network = await openNetwork(baseURL!, extraHTTPHeaders);
    await provide(network);
    network.close();
  },
  webKit: async ({ network }, provide) => {
    const { send, stop } = await startWebKit();
    await provide(createPage(send, network));
    stop();
  },
});
