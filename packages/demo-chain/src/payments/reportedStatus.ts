import type { Chain } from "../chain/chain.ts";
import { switchesOf } from "../chain/switches.ts";

/** The status of a payment or completion, and how often the app has requested it since. */
export interface Decision<Status> {
  status: Status;
  requestCount: number;
}

/** The status in the response: Pending as often as the chain is set to, then the real one. */
export const reportedStatus = <Status>(
  chain: Chain,
  decision: Decision<Status>,
): Status | "Pending" =>
  decision.requestCount++ < switchesOf(chain).pendingAnswers ? "Pending" : decision.status;
