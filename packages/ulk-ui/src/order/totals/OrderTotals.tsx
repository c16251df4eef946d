import { observer } from "mobx-react-lite";
import { BookingFeeMode, configurationSettings, TaxMode } from "ulk-domain/configuration";
import { isZeroMonetaryValue, sumMonetaryValues } from "ulk-domain/money";
import { getOrderDeliveryFee } from "ulk-domain/order/deliveries";
import {
  getOrderBookingFee,
  getOrderSubtotal,
  getOrderTotal,
  getOrderTotalSavings,
  isBookingFeeApplicable,
} from "ulk-domain/order/totals";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { OrderLine } from "../line/OrderLine.tsx";
import { getDeliveryFeeLabel } from "./getDeliveryFeeLabel.ts";
import {
  defaultOrderTotalsConfig,
  orderTotalsConfigChecks,
  orderTotalsEventChecks,
} from "./OrderTotals.defaults.ts";
import { TipLine } from "./TipLine.tsx";
import { TotalsStub } from "./TotalsStub.tsx";
import "./OrderTotals.css";

const schema = validators.object({
  config: validators.object(orderTotalsConfigChecks),
  events: validators.object(orderTotalsEventChecks),
});

const css = cssBlock("wx-order-totals");

/** What the order in progress costs, with the guest's unsaved choices. */
export const OrderTotals = observer(({ config, events }: CheckedBy<typeof schema>) => {
  const { i18n, displayText, assets } = useUlkContext();
  const texts = displayText.order;
  const { bookingFeeMode, taxMode } = configurationSettings.data.order;

  const isFeeShown = config.showBookingFee && isBookingFeeApplicable();
  const isFeeSeparate = isFeeShown && bookingFeeMode === BookingFeeMode.Exclusive;
  const isFeeIncluded = isFeeShown && !isFeeSeparate;
  const fee = getOrderBookingFee();
  const feeText = i18n.monetaryValue(fee);
  const deliveryFee = config.showDeliveryFee ? getOrderDeliveryFee() : undefined;
  const isTaxSeparate = taxMode === TaxMode.Exclusive;
  const hasSubtotal = isFeeSeparate || isTaxSeparate || deliveryFee !== undefined;
  const subtotal = sumMonetaryValues(getOrderSubtotal(), isFeeIncluded ? fee : undefined);
  const total = getOrderTotal({
    excludeBookingFee: !isFeeShown,
    excludeDeliveryFee: deliveryFee === undefined,
  });
  const savings = getOrderTotalSavings();

  return (
    <div className={css.block()}>
      <div className={css.element("totals")}>
        {hasSubtotal && (
          <OrderLine
            className={css.element("subtotal-cost")}
            label={
              isFeeIncluded
                ? texts.subtotalCostIncludingBookingFeeLabel
                : texts.subtotalCostExcludingBookingFeeLabel
            }
            labelTemplateParameters={{ bookingFee: feeText }}
            price={i18n.monetaryValue(subtotal)}
          />
        )}
        {isFeeSeparate && (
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
            label={config.showEstimatedTaxLabel ? texts.estimatedTaxLabel : texts.taxLabel}
            price={i18n.currency(total.tax)}
          />
        )}
        {total.valueIncludingTax > 0 && (
          <TipLine
            className={css.element("tip")}
            onChange={config.showChangeTipButton ? events.onChangeTipButtonClick : undefined}
          />
        )}
        <TotalsStub className={css.element("total-cost")}>
          <OrderLine label={texts.totalCostLabel} price={i18n.currency(total.valueIncludingTax)} />
        </TotalsStub>
        {isFeeIncluded && !hasSubtotal && (
          <OrderLine
            className={css.element("included-booking-fee")}
            label={texts.includedBookingFeeLabel}
            price={feeText}
          />
        )}
      </div>
      {!isZeroMonetaryValue(savings) && (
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
OrderTotals.displayName = "OrderTotals";

export const WexelOrderTotalsComponent = publicComponent(
  OrderTotals,
  { config: defaultOrderTotalsConfig, events: {} },
  schema,
);
