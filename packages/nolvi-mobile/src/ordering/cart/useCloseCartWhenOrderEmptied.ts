import { useEffect, useEffectEvent, useRef } from "react";
import { getOrderShowtimes, hasOrderItems } from "ulk-domain/order/contents";
import { getOrderSiteId } from "ulk-domain/order/lifecycle";
import { useIsPageVisible } from "../../navigation/useIsPageVisible.ts";

/** A voucher alone doesn't count: no cart is drawn for it. */
const hasContent = () => hasOrderItems() || getOrderShowtimes().length > 0;

/** For when the guest removes the last thing from the cart. Use it in an observer. */
export const useCloseCartWhenOrderEmptied = (close: () => void) => {
  const isPageVisible = useIsPageVisible();
  const isFull = hasContent();
  const siteId = getOrderSiteId();
  const wasFull = useRef(false);
  const closeIfEmptied = useEffectEvent(() => {
    if (wasFull.current && !isFull && isPageVisible && siteId) close();
    wasFull.current = isFull;
  });
  useEffect(() => closeIfEmptied(), [isFull]);
};
