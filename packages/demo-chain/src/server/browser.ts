/// <reference types="@vitest/browser-playwright" />
import { commands } from "vitest/browser";
import { connect } from "../controls/connect.ts";

export { aylin, buyTickets, findShowtime, greta, jonas, mira } from "../controls/guest.ts";

declare module "vitest/browser" {
  interface BrowserCommands {
    startDemoChain(): Promise<string>;
  }
}

/** In a component test: the test runner's server starts the chain, the page talks to it. */
export const startDemoChain = async () => connect(await commands.startDemoChain());
