import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { withTimeout } from "ulk-domain/http";
import { fetchMemberOrders } from "ulk-domain/order/completion";
import { storeMemberOrders } from "./storedOrders.ts";

/** In milliseconds: without stored orders the guest sees a loading indicator meanwhile. */
const answerTimeout = 15_000;

const load = async () => {
  try {
    const records = await withTimeout(fetchMemberOrders, answerTimeout);
    if (records.length > 0) await storeMemberOrders(records);
  } catch (error) {
    mobileCoreLogger.warn("failed to load member orders, using stored data", error);
  }
};

let running: Promise<void> | undefined;

/** Stores the member's current orders, also those bought elsewhere. Never fails: the stored ones stay. */
export const loadMemberOrders = () =>
  (running ??= load().finally(() => {
    running = undefined;
  }));
