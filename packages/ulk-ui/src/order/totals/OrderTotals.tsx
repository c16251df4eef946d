/*
 * Works out the amounts of the order in progress and hands them to `TotalsLines`, which decides
 * which of them get a line. They are read while rendering, inside `observer`, so a change to
 * observable order data draws them again. The config can hide a fee, and the total has to follow
 * what is shown. The tip and the total are passed down as ready elements.
 */
import { observer } from "mobx-react-lite";
import { sumMonetaryValues } from "ulk-domain/money";
import { getOrderDeliveryFee } from "ulk-domain/order/deliveries";
import {
  getOrderBookingFee,
  getOrderSubtotal,
  getOrderTotal,
  getOrderTotalSavings,
  isBookingFeeApplicable,
  isBookingFeeInPrices,
} from "ulk-domain/order/totals";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { OrderLine } from "../line/OrderLine.tsx";
import {
  defaultOrderTotalsConfig,
  orderTotalsConfigChecks,
  orderTotalsEventChecks,
} from "./OrderTotals.defaults.ts";
import { TipLine } from "./TipLine.tsx";
import { TotalsLines } from "./TotalsLines.tsx";
import { TotalsStub } from "./TotalsStub.tsx";
import "./OrderTotals.css";

const schema = validators.object({
  config: validators.object(orderTotalsConfigChecks),
  events: validators.object(orderTotalsEventChecks),
});

const css = cssBlock("wx-order-totals");

/** What the order in progress costs, with the guest's unsaved choices. */
export const OrderTotals = observer(({ config, events }: CheckedBy<typeof schema>) => {
  const { i18n, displayText } = useUlkContext();
  const texts = displayText.order;
  const fee = isBookingFeeApplicable() ? getOrderBookingFee() : undefined;
  const bookingFee = config.showBookingFee ? fee : undefined;
  // Doesn't depend on the config: a fee that is part of the prices is still paid when its line is
  // hidden.
  const feeInPrices = isBookingFeeInPrices() ? fee : undefined;
  const deliveryFee = config.showDeliveryFee ? getOrderDeliveryFee() : undefined;
  // The booking fee is left out only if it is neither shown nor part of the prices. With a hidden
  // fee of 2.25, a total of 53.70 stays the same if the prices include the fee, and becomes 51.45
  // if they don't.
  const total = getOrderTotal({
    excludeBookingFee: !bookingFee && !feeInPrices,
    excludeDeliveryFee: !deliveryFee,
  });
  // The subtotal gets `feeInPrices`, not `bookingFee`, so hiding the line of an included fee
  // doesn't change it. Unless the total is above zero, `tipLine` is `false`, which draws nothing.
  return (
    <TotalsLines
      css={css}
      subtotal={sumMonetaryValues(getOrderSubtotal(), feeInPrices)}
      bookingFee={bookingFee}
      deliveryFee={deliveryFee}
      tax={total.tax}
      taxLabel={config.showEstimatedTaxLabel ? texts.estimatedTaxLabel : texts.taxLabel}
      savings={getOrderTotalSavings()}
      tipLine={
        total.valueIncludingTax > 0 && (
          <TipLine
            className={css.element("tip")}
            onChange={config.showChangeTipButton ? events.onChangeTipButtonClick : undefined}
          />
        )
      }
      totalLine={
        <TotalsStub className={css.element("total-cost")}>
          <OrderLine label={texts.totalCostLabel} price={i18n.currency(total.valueIncludingTax)} />
        </TotalsStub>
      }
    />
  );
});
OrderTotals.displayName = "OrderTotals";

/**
 * The empty `events` gives the component an object to look for the tip handler in when a page
 * passes none.
 */
export const WexelOrderTotalsComponent = publicComponent(
  OrderTotals,
  { config: defaultOrderTotalsConfig, events: {} },
  schema,
);
