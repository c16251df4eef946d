import { watchStoredOrders } from "nolvi-mobile-core/device";
import { useCallback, useEffect, useState } from "react";
import { startRetry } from "ulk-domain/http";
import { isMemberSignedIn } from "ulk-domain/member/session";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { useRunning } from "ulk-ui/frame";
import { useIsPageVisible } from "../navigation/useIsPageVisible.ts";
import { useLoadOnReturn } from "../navigation/useLoadOnReturn.ts";
import { isOfflineRoute } from "../navigation/useNavigation.ts";
import { loadMemberOrders } from "./loadMemberOrders.ts";
import { getStoredUpcomingOrders } from "./storedOrders.ts";
import { getUnfinishedOrders } from "./unfinishedOrders.ts";

/** Without a network nobody knows how an order has ended that the guest may have paid for. */
const mayLackTicket = async () =>
  isOfflineRoute(location.pathname) && (await getUnfinishedOrders().catch(() => [])).length > 0;

/** Returns whether the phone has all orders now. */
const loadOthers = async () => (await loadMemberOrders()) && !(await mayLackTicket());

/**
 * The orders on the phone that aren't over, followed as they change, and whether these are all: undefined while the
 * member's are loading. The records are undefined until they are read. Use it in an observer.
 */
export const useStoredUpcomingOrders = () => {
  const [records, setRecords] = useState<readonly CompletedOrderRecord[]>();
  const [answer, setAnswer] = useState<{ isSignedIn: boolean; isComplete: boolean }>();
  const read = useCallback(() => void getStoredUpcomingOrders().then(setRecords), []);
  useEffect(() => watchStoredOrders(read), [read]);
  const isSignedIn = isMemberSignedIn();
  const load = useCallback(
    () => loadOthers().then((isComplete) => setAnswer({ isSignedIn, isComplete })),
    [isSignedIn],
  );
  useEffect(() => void load(), [load]);
  // Bought meanwhile on the web, or by the family on another phone.
  useLoadOnReturn(load);
  // Some may have ended while another page was open.
  const isPageVisible = useIsPageVisible();
  useEffect(() => {
    if (isPageVisible) read();
  }, [isPageVisible, read]);
  const isComplete = answer?.isSignedIn === isSignedIn ? answer.isComplete : undefined;
  return { records, isComplete, load };
};

/**
 * The orders that aren't over, for a page that also says that there are none: undefined until that is known. If
 * the server doesn't answer, a member's tickets may be only there, and the page offers to load them again.
 */
export const useUpcomingOrders = () => {
  const { records, isComplete, load } = useStoredUpcomingOrders();
  const [isRetrying, onRetry] = useRunning(() => {
    startRetry();
    return load();
  });
  if (records?.length || isComplete) return { records };
  return { failure: isComplete === false ? { isRetrying, onRetry } : undefined };
};
