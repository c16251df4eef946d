/*
 * Shows the cost of a completed order, or what a refund of it returns, as a list of lines. The
 * sums come from getCompletedOrderTotals for the given display mode; this component decides which
 * optional lines appear and how they are labelled, and TotalsLines lays them out. Fee and tip are
 * left out when zero, and savings are passed on only for the order as bought.
 */
import { observer } from "mobx-react-lite";
import { isZeroMonetaryValue } from "ulk-domain/money";
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import { CompletedOrderTotalsDisplayMode, getCompletedOrderTotals } from "ulk-domain/order/totals";
import type { Order } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { GlobalDisplayText } from "../../frame/settings/defaultGlobalDisplayText.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { OrderLine } from "../line/OrderLine.tsx";
import { TotalsLines } from "./TotalsLines.tsx";
import "./CompletedOrderTotals.css";

interface CompletedOrderTotalsProps {
  order: Order;
  displayMode: CompletedOrderTotalsDisplayMode;
}

type Totals = ReturnType<typeof getCompletedOrderTotals>;
type Texts = GlobalDisplayText["order"];

const css = cssBlock("wx-completed-order-totals");

/**
 * The satisfies clause makes a new display mode without a label a type error, while the const
 * assertion keeps the keys exact enough to index the texts.
 */
const totalLabelKeys = {
  NotRefunded: "totalCostLabel",
  Refundable: "totalRefundableLabel",
  Refunded: "totalRefundedLabel",
} as const satisfies Record<CompletedOrderTotalsDisplayMode, keyof Texts>;

/** After a full refund only the fee may be left, and then names the line. */
const isFeeAllThatIsLeft = ({ bookingFee, subtotal, isBookingFeeRefundable }: Totals) =>
  !isBookingFeeRefundable &&
  !isZeroMonetaryValue(bookingFee) &&
  subtotal.valueIncludingTax === bookingFee.valueIncludingTax;

/** What a completed order cost, or what its refund returns. */
export const CompletedOrderTotals = observer((props: CompletedOrderTotalsProps) => {
  const { order, displayMode } = props;
  const { i18n, displayText } = useUlkContext();
  const texts = displayText.order;
  const totals = getCompletedOrderTotals(order, displayMode);
  const { bookingFee, deliveryFee, subtotal, tip, total } = totals;
  // Governs the savings and the label of a subtotal that consists of the fee alone. If a
  // non-refundable fee of 2.25 is left and the subtotal is also 2.25, the line is named after the
  // fee.
  const isAsBought = displayMode === CompletedOrderTotalsDisplayMode.NotRefunded;
  // A fee of zero is passed on as undefined, not as a zero price.
  const hasFee = !isZeroMonetaryValue(bookingFee);
  // The fee counts as kept only in the Refundable mode and if it cannot be refunded: of 53.70 with
  // a fee of 2.25, 51.45 is refundable. The label for the mode is used for completed standard
  // orders; others have the plain total label in each mode.
  return (
    <TotalsLines
      css={css}
      orderType={order.type}
      subtotal={subtotal}
      subtotalLabel={
        isAsBought && isFeeAllThatIsLeft(totals) ? texts.nonRefundableBookingFeeLabel : undefined
      }
      bookingFee={hasFee ? bookingFee : undefined}
      isBookingFeeKept={
        hasFee &&
        displayMode === CompletedOrderTotalsDisplayMode.Refundable &&
        !totals.isBookingFeeRefundable
      }
      deliveryFee={deliveryFee}
      tax={total.tax}
      savings={isAsBought ? order.amountSaved : undefined}
      tipLine={
        !isZeroMonetaryValue(tip) && (
          <OrderLine
            className={css.element("tip")}
            label={texts.tipLabel}
            price={i18n.monetaryValue(tip)}
          />
        )
      }
      totalLine={
        <OrderLine
          className={css.element("total-cost")}
          label={
            texts[isCompletedStandardOrder(order) ? totalLabelKeys[displayMode] : "totalCostLabel"]
          }
          price={i18n.currency(total.valueIncludingTax)}
        />
      }
    />
  );
});
// Set by hand because the component is an arrow function inside observer, which gives it no name
// of its own.
CompletedOrderTotals.displayName = "CompletedOrderTotals";
