/*
 * Lays out the end of an order from amounts that the caller has worked out: subtotal, fees, tax,
 * tip, total and savings, in this order. It adds nothing up itself. Four flags, derived from the
 * props and the chain's fee and tax modes, decide whether an amount gets its own line, is named
 * within the subtotal's label or is mentioned below the total.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { BookingFeeMode, configurationSettings, TaxMode } from "ulk-domain/configuration";
import { isZeroMonetaryValue } from "ulk-domain/money";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { MonetaryValue, OrderType } from "ulk-domain/sales-api/contract";
import type { CssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { OrderLine } from "../line/OrderLine.tsx";
import { getDeliveryFeeLabel } from "./getDeliveryFeeLabel.ts";

interface TotalsLinesProps {
  css: CssBlock;
  /** By default that of the order in progress. */
  orderType?: OrderType;
  /** Includes the booking fee if the chain's prices do. */
  subtotal: MonetaryValue;
  /**
   * Replaces both usual labels, the one that names an included booking fee and the one that
   * doesn't.
   */
  subtotalLabel?: DisplayTextLabel;
  /** Undefined if it isn't shown. */
  bookingFee?: MonetaryValue;
  /** The total is a refund without the booking fee. */
  isBookingFeeKept?: boolean;
  /**
   * If given, it also brings in the subtotal, since the total then has more than one part.
   */
  deliveryFee?: MonetaryValue;
  /**
   * Required, but drawn only if the chain adds tax on top of its prices.
   */
  tax: number;
  taxLabel?: string;
  savings?: MonetaryValue;
  /**
   * Drawn just above the total. A caller without a tip can pass `false` or `null`.
   */
  tipLine: ReactNode;
  totalLine: ReactNode;
}

/** The lines at the end of an order. The chain's settings decide what is shown separately. */
export const TotalsLines = observer((props: TotalsLinesProps) => {
  const { css, subtotal, bookingFee, isBookingFeeKept, deliveryFee, savings } = props;
  const { i18n, displayText, assets } = useUlkContext();
  const texts = displayText.order;
  const { bookingFeeMode, taxMode } = configurationSettings.data.order;

  // Without a `bookingFee` both this and `isFeeIncluded` are false, whatever the chain's mode, so
  // a hidden fee isn't mentioned in the subtotal's label either.
  const isFeeSeparate = Boolean(bookingFee) && bookingFeeMode === BookingFeeMode.Exclusive;
  // A fee that is kept from a refund counts as neither included nor, further down, as a line
  // before the total: it is named once, after the total.
  const isFeeIncluded = Boolean(bookingFee) && !isFeeSeparate && !isBookingFeeKept;
  const isTaxSeparate = taxMode === TaxMode.Exclusive;
  // If nothing is listed separately, a subtotal would only repeat the total. A tip doesn't bring
  // one in: with 1.20 on top of 53.70, the lines are just the tip and a total of 54.90.
  const hasSubtotal = isFeeSeparate || isTaxSeparate || deliveryFee !== undefined;
  const feeText = bookingFee && i18n.monetaryValue(bookingFee);
  const usualSubtotalLabel = isFeeIncluded
    ? texts.subtotalCostIncludingBookingFeeLabel
    : texts.subtotalCostExcludingBookingFeeLabel;

  // Price and label parameter are the same text, so a label may name the amount or leave it to the
  // price column.
  const drawFee = (element: string, label: DisplayTextLabel) => (
    <OrderLine
      className={css.element(element)}
      label={label}
      labelTemplateParameters={{ bookingFee: feeText }}
      price={feeText}
    />
  );
  // An included fee is named only once. With tax on top there is a subtotal, whose label says
  // "Incl. booking fee of $2.04"; without one, the fee gets a line below the total.
  return (
    <div className={css.block()}>
      <div className={css.element("totals")}>
        {hasSubtotal && (
          <OrderLine
            className={css.element("subtotal-cost")}
            label={props.subtotalLabel ?? usualSubtotalLabel}
            labelTemplateParameters={{ bookingFee: feeText }}
            price={i18n.monetaryValue(subtotal)}
          />
        )}
        {isFeeSeparate && !isBookingFeeKept && drawFee("booking-fee", texts.bookingFeeLabel)}
        {deliveryFee && (
          <OrderLine
            className={css.element("delivery-fee")}
            label={getDeliveryFeeLabel(texts, props.orderType)}
            price={i18n.monetaryValue(deliveryFee)}
          />
        )}
        {isTaxSeparate && (
          <OrderLine
            className={css.element("tax")}
            label={props.taxLabel ?? texts.taxLabel}
            price={i18n.currency(props.tax)}
          />
        )}
        {props.tipLine}
        {props.totalLine}
        {isFeeIncluded &&
          !hasSubtotal &&
          drawFee("included-booking-fee", texts.includedBookingFeeLabel)}
        {isBookingFeeKept &&
          drawFee("non-refundable-booking-fee", texts.nonRefundableBookingFeeLabel)}
      </div>
      {savings && !isZeroMonetaryValue(savings) && (
        <OrderLine
          className={css.element("total-savings")}
          label={texts.totalSavingsLabel}
          iconName={assets.orderDiscountIconName}
          price={i18n.monetaryValue(savings)}
        />
      )}
    </div>
  );
});
TotalsLines.displayName = "TotalsLines";
