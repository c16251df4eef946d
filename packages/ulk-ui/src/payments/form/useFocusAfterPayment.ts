import { useEffect, useRef } from "react";
import { getOrderPayments } from "ulk-domain/order/contents";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { focusNextButton } from "../../frame/focusNextButton.ts";
import { isFocusLost } from "../../frame/isFocusLost.ts";

/** In milliseconds: until the form that has been sent is drawn anew, and its controls are disabled. */
const drawingTime = 100;

/**
 * A gift card or points that pay, or are taken back, disable or remove the control that the guest has just
 * used. Then the focus goes to the first button after the element with the returned reference. Use it in
 * an observer.
 */
export const useFocusAfterPayment = () => {
  const element = useRef<HTMLDivElement>(null);
  const isBusy = isOrderActionInProgress();
  const payments = JSON.stringify(getOrderPayments()?.map(({ id, value }) => [id, value]) ?? []);
  const lastPayments = useRef(payments);
  useEffect(() => {
    if (isBusy || payments === lastPayments.current) return undefined;
    const timer = setTimeout(() => {
      lastPayments.current = payments;
      if (element.current && isFocusLost()) focusNextButton(element.current);
    }, drawingTime);
    return () => clearTimeout(timer);
  }, [isBusy, payments]);
  return element;
};
