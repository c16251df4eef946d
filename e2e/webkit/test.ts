/*
 * Adds the proxy and a WebKit page to the tests, and connects `chain` to the server at the base
 * URL. As `webKit` asks for `network`, the proxy is up before the browser starts and closes only
 * after the browser has been told to stop.
 */
import { connect } from "../../packages/demo-chain/src/controls/connect.ts";
import { test as base } from "../chain.ts";
import { createPage } from "./createPage.ts";
import { openNetwork } from "./openNetwork.ts";
import { startWebKit } from "./startWebKit.ts";

/** With a page in WebKit in place of Playwright's. */
export const test = base.extend<{
  network: Awaited<ReturnType<typeof openNetwork>>;
  webKit: ReturnType<typeof createPage>;
}>({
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
