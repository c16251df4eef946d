import { IonSpinner } from "@ionic/react";
import { useEffect, useRef } from "react";
import { cssBlock } from "ulk-ui/frame";
import "./PaymentProgress.css";

const css = cssBlock("nm-payment-progress");

/**
 * The page is hidden while it says what is happening, which takes the focus from the way to pay. Returns
 * a reference for the heading that gets it when it's the guest's turn again.
 */
export const useFocusAfter = (isPaying: boolean) => {
  const heading = useRef<HTMLHeadingElement>(null);
  useEffect(() => {
    const element = heading.current;
    if (!isPaying || !element) return undefined;
    return () => {
      if (document.activeElement === document.body) element.focus({ preventScroll: true });
    };
  }, [isPaying]);
  return heading;
};

/** Always drawn: screen readers only notice what changes in it. */
export const PaymentProgress = ({ message }: { message?: string }) => (
  <div className={css.block()} role="status">
    {message && (
      <div className={css.element("content")}>
        <IonSpinner name="crescent" />
        <p className={css.element("message")}>{message}</p>
      </div>
    )}
  </div>
);
PaymentProgress.displayName = "PaymentProgress";
