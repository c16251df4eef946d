import { use, useEffect, useEffectEvent, useState } from "react";
import { logger } from "ulk-domain/logger";
import {
  beginPurchase,
  findOrderMismatch,
  isOtherPurchase,
  isPurchaseBegun,
} from "ulk-domain/order/context";
import type { OrderSubject } from "ulk-domain/order/context";
import { abandonOrder } from "ulk-domain/order/lifecycle";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";

/**
 * Begins the purchase of the subject each time the page is entered. An order in progress for something
 * else is abandoned. Returns whether the subject can be shown. That stays so when a later order doesn't
 * fit: an open modal would close otherwise. Use it in an observer.
 */
export const useAbandonOtherOrder = (subject: OrderSubject) => {
  const isVisible = use(PageVisibilityContext);
  const mismatch = findOrderMismatch(subject);
  const isOther = isOtherPurchase(subject);
  const isBegun = isPurchaseBegun(subject);
  const key = JSON.stringify(subject);

  const begin = useEffectEvent(() => {
    if (mismatch) {
      logger.warn(mismatch);
      abandonOrder();
    }
    beginPurchase(subject);
  });
  useEffect(() => {
    if (isVisible) begin();
  }, [isVisible, key]);
  const follow = useEffectEvent(() => {
    // Another purchase was begun by the page above, which may still be on its way in.
    if (isVisible && !isOther) begin();
  });
  useEffect(() => follow(), [mismatch, isBegun]);

  const [checkedKey, setCheckedKey] = useState<string>();
  if (!mismatch && !isOther && checkedKey !== key) setCheckedKey(key);
  return checkedKey === key;
};
