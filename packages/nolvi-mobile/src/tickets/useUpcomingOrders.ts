import { watchStoredOrders } from "nolvi-mobile-core/device";
import { useCallback, useEffect, useState } from "react";
import { isMemberSignedIn } from "ulk-domain/member/session";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { useIsPageVisible } from "../navigation/useIsPageVisible.ts";
import { loadMemberOrders } from "./loadMemberOrders.ts";
import { getStoredUpcomingOrders } from "./storedOrders.ts";

/**
 * The orders on the phone that aren't over, followed as they change, and whether the member's have been
 * added. Undefined until they are read. Use it in an observer.
 */
export const useStoredUpcomingOrders = () => {
  const [records, setRecords] = useState<readonly CompletedOrderRecord[]>();
  const [completeFor, setCompleteFor] = useState<{ isSignedIn: boolean }>();
  const read = useCallback(() => void getStoredUpcomingOrders().then(setRecords), []);
  useEffect(() => watchStoredOrders(read), [read]);
  const isSignedIn = isMemberSignedIn();
  useEffect(() => void loadMemberOrders().then(() => setCompleteFor({ isSignedIn })), [isSignedIn]);
  // Some may have ended while another page was open.
  const isPageVisible = useIsPageVisible();
  useEffect(() => {
    if (isPageVisible) read();
  }, [isPageVisible, read]);
  return { records, isComplete: completeFor?.isSignedIn === isSignedIn };
};

/** The same orders, but undefined until it is known whether there are any. */
export const useUpcomingOrders = () => {
  const { records, isComplete } = useStoredUpcomingOrders();
  return records?.length || isComplete ? records : undefined;
};
