import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { reaction } from "mobx";
import { useEffect, useEffectEvent } from "react";
import { getOrderEnd, getOrderId } from "ulk-domain/order/lifecycle";
import type { OrderEnd } from "ulk-domain/order/lifecycle";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { findRoute } from "../context/AppRoute.ts";
import { useReloadApp } from "../frame/useReloadApp.ts";
import { useNavigateToCompletedOrder } from "../navigation/destinations.ts";
import {
  CompletedOrderEntryType,
  GeneralRoutePath,
  isOrderPath,
} from "../navigation/routePaths.ts";
import { useNavigation } from "../navigation/useNavigation.ts";

const loadCode = () => import("./followOrderEnd.ts");

const logFailure = (error: unknown) =>
  mobileCoreLogger.warn("Failed to follow the end of an order.", error);

/**
 * Follows the end of the order in progress, however the app has learnt of it. A completed one is stored
 * with its tickets. On one of its pages the guest sees them at once, and the order until then; those pages
 * also say when it has expired. A guest who has left them isn't disturbed.
 */
export const useOrderEnd = () => {
  const navigateToCompletedOrder = useNavigateToCompletedOrder();
  const { getPathname } = useNavigation();
  const { routes } = useAppConfigContext();
  const reloadApp = useReloadApp();
  const isOrdering = () => isOrderPath(getPathname());
  const follow = useEffectEvent(async (end: OrderEnd) => {
    const { followOrderEnd } = await loadCode().catch((error: unknown) => {
      // Lost code comes back with a new start, which also stores the tickets.
      if (end.completion && isOrdering()) reloadApp();
      throw error;
    });
    await followOrderEnd(end, {
      isOrdering,
      prepareTicket: async () =>
        findRoute(routes, GeneralRoutePath.CompletedOrder)?.component.prepare?.(),
      openTicket: (orderId) => navigateToCompletedOrder(orderId, CompletedOrderEntryType.Order),
    });
  });
  useEffect(() => {
    const disposers = [
      // With the order, while there is a network.
      reaction(getOrderId, (orderId) => orderId && void loadCode().catch(logFailure), {
        fireImmediately: true,
      }),
      reaction(getOrderEnd, (end) => end && void follow(end).catch(logFailure), {
        fireImmediately: true,
      }),
    ];
    return () => {
      for (const dispose of disposers) dispose();
    };
  }, []);
};
