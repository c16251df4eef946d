import { useEffect } from "react";
import {
  abandonOrder,
  getOrderEnd,
  isOrderExpired,
  isPaymentUndecided,
} from "ulk-domain/order/lifecycle";

const clearExpiredOrder = () => {
  if (getOrderEnd() ?? (isOrderExpired() && !isPaymentUndecided())) abandonOrder();
};

/** An expired order stays readable until the guest leaves the page that shows it. */
export const useClearExpiredOrderOnLeave = () =>
  useEffect(() => {
    window.addEventListener("pagehide", clearExpiredOrder);
    return () => {
      window.removeEventListener("pagehide", clearExpiredOrder);
      clearExpiredOrder();
    };
  }, []);
