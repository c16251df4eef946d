import { observer } from "mobx-react-lite";
import { BookingFeeMode, configurationSettings, TaxMode } from "ulk-domain/configuration";
import { isZeroMonetaryValue } from "ulk-domain/money";
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import { CompletedOrderTotalsDisplayMode, getCompletedOrderTotals } from "ulk-domain/order/totals";
import type { Order } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { GlobalDisplayText } from "../../frame/settings/defaultGlobalDisplayText.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { OrderLine } from "../line/OrderLine.tsx";
import { getDeliveryFeeLabel } from "./getDeliveryFeeLabel.ts";
import "./CompletedOrderTotals.css";

interface CompletedOrderTotalsProps {
  order: Order;
  displayMode: CompletedOrderTotalsDisplayMode;
}

type Totals = ReturnType<typeof getCompletedOrderTotals>;
type Texts = GlobalDisplayText["order"];

const css = cssBlock("wx-completed-order-totals");

const totalLabelKeys = {
  NotRefunded: "totalCostLabel",
  Refundable: "totalRefundableLabel",
  Refunded: "totalRefundedLabel",
} as const satisfies Record<CompletedOrderTotalsDisplayMode, keyof Texts>;

/** A refunded order of which only the fee is left has nothing else to name. */
const getSubtotalLabel = (
  { bookingFee, subtotal, isBookingFeeRefundable }: Totals,
  displayMode: CompletedOrderTotalsDisplayMode,
  isFeeIncluded: boolean,
  texts: Texts,
) => {
  const isFeeAllThatIsLeft =
    displayMode === CompletedOrderTotalsDisplayMode.NotRefunded &&
    !isBookingFeeRefundable &&
    !isZeroMonetaryValue(bookingFee) &&
    subtotal.valueIncludingTax === bookingFee.valueIncludingTax;
  if (isFeeAllThatIsLeft) return texts.nonRefundableBookingFeeLabel;
  return isFeeIncluded
    ? texts.subtotalCostIncludingBookingFeeLabel
    : texts.subtotalCostExcludingBookingFeeLabel;
};

/** What a completed order cost, or what its refund returns. */
export const CompletedOrderTotals = observer((props: CompletedOrderTotalsProps) => {
  const { order, displayMode } = props;
  const { i18n, displayText, assets } = useUlkContext();
  const texts = displayText.order;
  const { bookingFeeMode, taxMode } = configurationSettings.data.order;
  const totals = getCompletedOrderTotals(order, displayMode);
  const { bookingFee, deliveryFee, subtotal, tip, total } = totals;

  const isStandard = isCompletedStandardOrder(order);
  const hasFee = !isZeroMonetaryValue(bookingFee);
  const isFeeKept =
    hasFee &&
    displayMode === CompletedOrderTotalsDisplayMode.Refundable &&
    !totals.isBookingFeeRefundable;
  const isFeeSeparate = hasFee && bookingFeeMode === BookingFeeMode.Exclusive;
  const isFeeIncluded = hasFee && !isFeeSeparate && !isFeeKept;
  const isTaxSeparate = taxMode === TaxMode.Exclusive;
  const hasSubtotal = isFeeSeparate || isTaxSeparate || deliveryFee !== undefined;
  const feeText = i18n.monetaryValue(bookingFee);
  const isSavingShown =
    displayMode === CompletedOrderTotalsDisplayMode.NotRefunded &&
    order.amountSaved &&
    !isZeroMonetaryValue(order.amountSaved);

  return (
    <div className={css.block()}>
      <div className={css.element("totals")}>
        {hasSubtotal && (
          <OrderLine
            className={css.element("subtotal-cost")}
            label={getSubtotalLabel(totals, displayMode, isFeeIncluded, texts)}
            labelTemplateParameters={{ bookingFee: feeText }}
            price={i18n.monetaryValue(subtotal)}
          />
        )}
        {isFeeSeparate && !isFeeKept && (
          <OrderLine
            className={css.element("booking-fee")}
            label={texts.bookingFeeLabel}
            price={feeText}
          />
        )}
        {deliveryFee && (
          <OrderLine
            className={css.element("delivery-fee")}
            label={getDeliveryFeeLabel(texts, order.type)}
            price={i18n.monetaryValue(deliveryFee)}
          />
        )}
        {isTaxSeparate && (
          <OrderLine
            className={css.element("tax")}
            label={texts.taxLabel}
            price={i18n.currency(total.tax)}
          />
        )}
        {!isZeroMonetaryValue(tip) && (
          <OrderLine
            className={css.element("tip")}
            label={texts.tipLabel}
            price={i18n.monetaryValue(tip)}
          />
        )}
        <OrderLine
          className={css.element("total-cost")}
          label={texts[isStandard ? totalLabelKeys[displayMode] : "totalCostLabel"]}
          price={i18n.currency(total.valueIncludingTax)}
        />
        {isFeeIncluded && !hasSubtotal && (
          <OrderLine
            className={css.element("included-booking-fee")}
            label={texts.includedBookingFeeLabel}
            labelTemplateParameters={{ bookingFee: feeText }}
            price={feeText}
          />
        )}
        {isFeeKept && (
          <OrderLine
            className={css.element("non-refundable-booking-fee")}
            label={texts.nonRefundableBookingFeeLabel}
            labelTemplateParameters={{ bookingFee: feeText }}
            price={i18n.currency(bookingFee.valueIncludingTax)}
          />
        )}
      </div>
      {isSavingShown && (
        <OrderLine
          className={css.element("total-savings")}
          label={texts.totalSavingsLabel}
          iconName={assets.orderDiscountIconName}
          price={i18n.monetaryValue(order.amountSaved)}
        />
      )}
    </div>
  );
});
CompletedOrderTotals.displayName = "CompletedOrderTotals";
