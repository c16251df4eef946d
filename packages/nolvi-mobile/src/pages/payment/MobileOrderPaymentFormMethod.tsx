/*
 * Draws one way to pay, in one of two shapes that getMethodType picks from the number of ways on
 * offer. A lone way becomes a full-width primary button labelled with its name, while one among
 * several becomes a row with an image, the name and an arrow. Both shapes share the same block
 * class and run the same click callback.
 */
import type { ReactNode } from "react";
import { Button, Icon } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import "./MobileOrderPaymentFormMethod.css";

const MobileOrderPaymentFormMethodType = {
  /** The only way to pay: a plain button. */
  SingleSelect: "SingleSelect",
  MultiSelect: "MultiSelect",
} as const;
type MobileOrderPaymentFormMethodType = keyof typeof MobileOrderPaymentFormMethodType;

interface MobileOrderPaymentFormMethodProps {
  type: MobileOrderPaymentFormMethodType;
  disabled: boolean;
  onClick: () => unknown;
  paymentMethodName: string;
  /** Default: a payment card. */
  paymentMethodImage?: ReactNode;
  className?: string;
}

const css = cssBlock("nm-mobile-order-payment-form-method");

/**
 * A total of 2 gives MultiSelect and 1 gives SingleSelect, as does 0.
 */
export const getMethodType = (totalPaymentMethods: number) =>
  totalPaymentMethods > 1
    ? MobileOrderPaymentFormMethodType.MultiSelect
    : MobileOrderPaymentFormMethodType.SingleSelect;

/** A way to pay that opens a page of its own. */
export const MobileOrderPaymentFormMethod = (props: MobileOrderPaymentFormMethodProps) => {
  const { type, disabled, onClick, paymentMethodName, paymentMethodImage, className } = props;
  const ownClass = css.block({ disabled, type }, className);
  // The plain button has no place for an image, so paymentMethodImage is ignored in this branch.
  if (type === MobileOrderPaymentFormMethodType.SingleSelect)
    return (
      <Button
        className={`${ownClass} wx-button--full-width`}
        color="Primary"
        size="Medium"
        label={paymentMethodName}
        disabled={disabled}
        onClick={onClick}
      />
    );
  // The card icon stands in when the image is null or undefined. Whatever onClick returns is
  // dropped, a promise included, so callers deal with its failures themselves.
  return (
    <button type="button" className={ownClass} disabled={disabled} onClick={() => void onClick()}>
      <span className={css.element("content")}>
        {paymentMethodImage ?? <Icon name="credit-card" className={css.element("image")} />}
        <span className={css.element("name")}>{paymentMethodName}</span>
        <Icon name="chevron-right" className={css.element("arrow")} />
      </span>
    </button>
  );
};
MobileOrderPaymentFormMethod.displayName = "MobileOrderPaymentFormMethod";
