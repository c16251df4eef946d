import { use, useEffect, useState } from "react";
import { logger } from "ulk-domain/logger";
import { findOrderMismatch } from "ulk-domain/order/context";
import type { OrderSubject } from "ulk-domain/order/context";
import type { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { abandonOrder } from "ulk-domain/order/lifecycle";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";

/**
 * Abandons the order in progress if it is for something else, and returns whether the subject can be
 * shown. That stays so when a later order doesn't fit: an open modal would close otherwise. Use it in
 * an observer.
 */
export const useAbandonOtherOrder = (subject: OrderSubject, mode: ItemDeliveryMode) => {
  const isVisible = use(PageVisibilityContext);
  const mismatch = findOrderMismatch(subject, mode);
  useEffect(() => {
    // The order may have been begun by the page above.
    if (!mismatch || !isVisible) return;
    logger.warn(mismatch);
    abandonOrder();
  }, [mismatch, isVisible]);

  const key = JSON.stringify(subject);
  const [checkedKey, setCheckedKey] = useState<string>();
  if (!mismatch && checkedKey !== key) setCheckedKey(key);
  return checkedKey === key;
};
