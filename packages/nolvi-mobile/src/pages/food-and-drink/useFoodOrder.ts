import { useRef, useState } from "react";
import { getSelectedSiteIds } from "ulk-domain/browsing";
import { getMemberPreferredSiteIds } from "ulk-domain/member/account";
import { clearNotifications } from "ulk-domain/notifications";
import { hasOrderItems } from "ulk-domain/order/contents";
import { beginPurchase, isOtherPurchase, wouldLoseFood } from "ulk-domain/order/context";
import { leaveExpiredFoodOrder } from "ulk-domain/order/items";
import {
  abandonOrder,
  createStandardOrder,
  getOrder,
  getOrderSiteId,
} from "ulk-domain/order/lifecycle";
import { useAskOnEntry, useAskToLoseItems } from "../../frame/useAskToLoseItems.ts";
import { useShowCheckoutError } from "./useFoodCheckout.ts";

/** The cinema that the guest goes to, if it is only one: they choose among several themselves. */
const getOnlySiteId = () => {
  const chosen = getSelectedSiteIds();
  const siteIds = chosen.length > 0 ? chosen : (getMemberPreferredSiteIds() ?? []);
  return siteIds.length === 1 ? siteIds[0] : undefined;
};

/** The order of the food page. It begins as soon as there is a cinema. Use it in an observer. */
export const useFoodOrder = () => {
  const [newSiteId, setNewSiteId] = useState<string>();
  const latestSiteId = useRef<string>(undefined);
  /** Of the last order, which may have ended since: the menu stays, and begins the next one. */
  const [lastSiteId, setLastSiteId] = useState<string>();
  /** The guest's cinemas when they were here last. */
  const formerSiteIds = useRef(getSelectedSiteIds());
  const askToLoseItems = useAskToLoseItems();
  const askOnEntry = useAskOnEntry();
  const showCheckoutError = useShowCheckoutError();

  const createOrder = async (siteId: string) => {
    latestSiteId.current = siteId;
    setLastSiteId(siteId);
    setNewSiteId(siteId);
    beginPurchase({ siteId });
    try {
      await createStandardOrder({ siteId });
    } catch (error) {
      // The guest may have chosen another cinema meanwhile.
      if (latestSiteId.current === siteId) showCheckoutError(error);
    } finally {
      if (latestSiteId.current === siteId) {
        latestSiteId.current = undefined;
        setNewSiteId(undefined);
      }
    }
  };

  /** The cinema that the guest has chosen for films since, unless food waits at the last one. */
  const findOtherSiteId = () => {
    const hasChosen = formerSiteIds.current !== getSelectedSiteIds();
    formerSiteIds.current = getSelectedSiteIds();
    if (!hasChosen || isOtherPurchase({}) || hasOrderItems()) return undefined;
    const siteId = getOnlySiteId();
    return siteId === getOrderSiteId() ? undefined : siteId;
  };

  return {
    siteId: newSiteId ?? getOrderSiteId() ?? lastSiteId,
    /** While the order for a cinema is being created. */
    isSwitchingSite: newSiteId !== undefined,
    /** The page may also be beneath those of a booking. */
    hasFoodOrder: newSiteId === undefined && !isOtherPurchase({}),
    chooseSite: async (newId: string) => {
      clearNotifications();
      const isSame = newId === getOrderSiteId();
      if (latestSiteId.current === newId || (isSame && getOrder())) return;
      // The only cinema is chosen by itself, while the guest is asked about the food.
      if (wouldLoseFood({})) return;
      if (!isSame && hasOrderItems() && !(await askToLoseItems("site"))) return;
      if (!isSame) abandonOrder();
      await createOrder(newId);
    },
    /** Replaces an order that is for something else or at another cinema, or whose time is over. */
    renewOrder: async () => {
      if (wouldLoseFood({}) && !(await askOnEntry())) return;
      const otherSiteId = findOtherSiteId();
      const siteId = otherSiteId ?? getOrderSiteId() ?? lastSiteId ?? getOnlySiteId();
      if (isOtherPurchase({}) || otherSiteId) abandonOrder();
      else leaveExpiredFoodOrder();
      if (siteId && !getOrder() && !latestSiteId.current) await createOrder(siteId);
    },
  };
};
