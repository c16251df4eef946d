import { reaction } from "mobx";
import { useEffect } from "react";
import { getOrder, getOrderSelections, isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { correctOrder } from "ulk-domain/order/totals";

/**
 * For a page that takes money: it draws only what is saved. Guests reach it with unsaved choices by the
 * browser's forward button, or when a tip can't be saved.
 */
export const useSavedOrder = (isPageVisible: boolean) =>
  useEffect(
    () =>
      isPageVisible
        ? reaction(
            () => [getOrder(), getOrderSelections(), isOrderActionInProgress()],
            () => {
              if (!isOrderActionInProgress()) correctOrder();
            },
            // A choice is made a moment before its action begins.
            { fireImmediately: true, delay: 50 },
          )
        : undefined,
    [isPageVisible],
  );
