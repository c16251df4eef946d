/*
 * Shows how the price of the order is made up, above the amount that remains. One flag,
 * hasSubtotal, chooses between the full list of lines and a single total. All amounts are read
 * while rendering, so the observer can draw them again when the order changes. The reference on
 * the outer element comes from the focus hook, which looks for the next button after the summary.
 */
import { observer } from "mobx-react-lite";
import { configurationSettings, TaxMode } from "ulk-domain/configuration";
import { isZeroMonetaryValue, sumMonetaryValues } from "ulk-domain/money";
import { getOrderPayments } from "ulk-domain/order/contents";
import { getOrderDeliveryFee, getOrderTipAmount } from "ulk-domain/order/deliveries";
import {
  getOrderBookingFee,
  getOrderOutstandingAmount,
  getOrderSubtotal,
  getOrderTotal,
  isBookingFeeInPrices,
  isOrderOverpaid,
} from "ulk-domain/order/totals";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { OrderLine } from "../../order/line/OrderLine.tsx";
import { getDeliveryFeeLabel } from "../../order/totals/getDeliveryFeeLabel.ts";
import { TipLine } from "../../order/totals/TipLine.tsx";
import { TotalsStub } from "../../order/totals/TotalsStub.tsx";
import { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";
import { OrderPaymentFormPayment } from "./OrderPaymentFormPayment.tsx";
import { useFocusAfterPayment } from "./useFocusAfterPayment.ts";

const css = cssBlock("wx-order-payment-form-summary");

/** What the order costs, what is paid already and what remains. */
export const OrderPaymentFormSummary = observer(() => {
  const { i18n, displayText } = useUlkContext();
  const { costRemainingLabel, overpaidLabel } = useOrderPaymentForm().displayText;
  const texts = displayText.order;

  const fee = getOrderBookingFee();
  const feeText = i18n.monetaryValue(fee);
  const hasFee = !isZeroMonetaryValue(fee);
  const isFeeSeparate = !isBookingFeeInPrices();
  // A booking fee that is not zero is either included in the prices or separate. Included, it is
  // only mentioned in a label or in the last line; separate, it gets a line of its own. A fee of
  // zero gets neither.
  const isFeeIncluded = hasFee && !isFeeSeparate;
  const deliveryFee = getOrderDeliveryFee();
  const isTaxSeparate = configurationSettings.data.order.taxMode === TaxMode.Exclusive;
  const tip = getOrderTipAmount();
  const payments = getOrderPayments() ?? [];
  // A subtotal is shown only if something else stands between it and the final amount. A delivery
  // fee counts as soon as it is defined, a tip only if it is not zero. A fee included in the
  // prices does not count, so it is named below the total instead.
  const hasSubtotal =
    (hasFee && isFeeSeparate) ||
    deliveryFee !== undefined ||
    (tip !== undefined && !isZeroMonetaryValue(tip)) ||
    payments.length > 0 ||
    isTaxSeparate;

  // Used only when there are payments; without any, the last amount is labelled as the total.
  const outstandingLabel = isOrderOverpaid() ? overpaidLabel : costRemainingLabel;
  const summary = useFocusAfterPayment();
  // With a subtotal of 12.00 and a fee of 1.50 in the prices, the first line shows 13.50. If the
  // fee is separate, it shows 12.00 and a line of 1.50 follows. The outstanding amount loses its
  // sign, so -3.00 appears as 3.00 and the label has to tell that too much was paid. The element
  // with the status role is drawn in every case, so that screen readers can announce changes in
  // it.
  return (
    <div ref={summary} className={css.block()}>
      {hasSubtotal && (
        <>
          <OrderLine
            className={css.element("subtotal")}
            label={
              isFeeIncluded
                ? texts.subtotalCostIncludingBookingFeeLabel
                : texts.subtotalCostExcludingBookingFeeLabel
            }
            labelTemplateParameters={{ bookingFee: feeText }}
            price={i18n.monetaryValue(
              sumMonetaryValues(getOrderSubtotal(), isFeeSeparate ? undefined : fee),
            )}
          />
          {hasFee && isFeeSeparate && (
            <OrderLine
              className={css.element("booking-fee")}
              label={texts.bookingFeeLabel}
              price={feeText}
            />
          )}
          {deliveryFee && (
            <OrderLine
              className={css.element("delivery-fee")}
              label={getDeliveryFeeLabel(texts)}
              price={i18n.monetaryValue(deliveryFee)}
            />
          )}
          {isTaxSeparate && (
            <OrderLine
              className={css.element("tax")}
              label={texts.taxLabel}
              price={i18n.currency(getOrderTotal().tax)}
            />
          )}
          <TipLine className={css.element("tip")} />
          {payments.map((payment) => (
            <OrderPaymentFormPayment key={payment.id} payment={payment} />
          ))}
        </>
      )}
      <div role="status">
        <TotalsStub className={css.element("unpaid-balance")}>
          <OrderLine
            label={payments.length > 0 ? outstandingLabel : texts.totalCostLabel}
            price={i18n.currency(Math.abs(getOrderOutstandingAmount()))}
          />
        </TotalsStub>
      </div>
      {isFeeIncluded && !hasSubtotal && (
        <OrderLine
          className={css.element("included-booking-fee")}
          label={texts.includedBookingFeeLabel}
          price={feeText}
        />
      )}
    </div>
  );
});
OrderPaymentFormSummary.displayName = "OrderPaymentFormSummary";
