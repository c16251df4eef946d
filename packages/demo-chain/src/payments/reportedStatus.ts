import type { Chain } from "../chain/chain.ts";
import { switchesOf } from "../chain/switches.ts";

/** Something that has been decided, with the number of times that it was asked for since. */
export interface Decision<Status> {
  status: Status;
  requestCount: number;
}

/** What the app is told: Pending for as many answers as the chain is set to, then the truth. */
export const reportedStatus = <Status>(
  chain: Chain,
  decision: Decision<Status>,
): Status | "Pending" =>
  decision.requestCount++ < switchesOf(chain).pendingAnswers ? "Pending" : decision.status;
