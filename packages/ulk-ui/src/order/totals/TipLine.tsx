/*
 * Draws the line for the tip, with a button to change it if the caller passes a handler. Amount
 * and tip come from the order in progress, and the component returns nothing if either is missing.
 */
import { observer } from "mobx-react-lite";
import { displayTextToString } from "ulk-domain/notifications";
import { getOrderTip, getOrderTipAmount, OrderTipType } from "ulk-domain/order/deliveries";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { OrderLine } from "../line/OrderLine.tsx";

interface TipLineProps {
  /** Without it the tip can only be read. */
  onChange?: () => unknown;
  className?: string;
}

/** The tip of the order in progress. Without food there is none. */
export const TipLine = observer(({ onChange, className }: TipLineProps) => {
  const { i18n, displayText } = useUlkContext();
  const texts = displayText.order;
  const amount = getOrderTipAmount();
  const tip = getOrderTip();
  if (!amount || !tip) return null;
  // As a constant it also narrows the type of `tip`, so that `tip.percentage` can be read below.
  const isPercentage = tip.type === OrderTipType.Percentage;
  // The number is formatted first and the result put into the label: 10 becomes "10%", then "Tip
  // (10%)". For other tips this is `false`, which is turned into `undefined` below.
  const percentage = isPercentage && {
    tipPercentage: displayTextToString(
      i18n.displayTextLabel(texts.tipPercentageFormat, { tipPercentage: tip.percentage }),
    ),
  };
  return (
    <OrderLine
      className={className}
      label={isPercentage ? texts.tipPercentageLabel : texts.tipLabel}
      labelTemplateParameters={percentage || undefined}
      price={i18n.monetaryValue(amount)}
      button={onChange && { label: texts.changeTipButtonLabel, onClick: onChange }}
    />
  );
});
TipLine.displayName = "TipLine";
