/*
 * Works out the tip of the order in progress, first as a choice of percentage or amount, then as
 * money. getOrderTip settles the choice, getTipBaseAmount the price it applies to, and
 * getOrderTipAmount combines them under the chain's settings. The setters store the guest's choice
 * with the order selections and note separately whether it was 0, which later suggestions respect.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { TaxMode } from "../../configuration/vocabulary.ts";
import {
  isZeroMonetaryValue,
  monetaryValueFromAmount,
  multiplyMonetaryValue,
  sumPrices,
} from "../../money/money.ts";
import { fail } from "../../records/fail.ts";
import type { MonetaryValue } from "../../sales-api/contract/shared.ts";
import { OrderTipType } from "../../stores/OrderSelections.ts";
import type { OrderTip } from "../../stores/OrderSelections.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getOrderRelatedItem, getSiteItemProfile } from "../contents/salesItems.ts";
import {
  getOrder,
  getOrderSelections,
  getOrderSiteId,
  getOrderSiteOrderLocationId,
} from "../lifecycle/currentOrder.ts";
import { hasDeclinedTip, setHasDeclinedTip } from "../lifecycle/guest.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";

/** The price that a tip is a percentage of: the food's, with sundries if the chain wants it. */
export const getTipBaseAmount = selector(() => {
  const { includeSundryItems } = configurationSettings.data.order.tip;
  // A line whose item can't be found counts towards the price, as it isn't known to be a sundry.
  return sumPrices(
    getOrderItems().filter(
      ({ itemId }) => includeSundryItems || !getOrderRelatedItem(itemId)?.isSundry,
    ),
  );
});

export const getOrderTipOptions = (place: OrderPlace) => getSiteItemProfile(place)?.orderTipOptions;

const getDefaultTipOption = (place: OrderPlace) =>
  getOrderTipOptions(place)?.find(({ isDefault }) => isDefault);

const getDefaultTip = (): OrderTip | undefined => {
  const siteId = getOrderSiteId();
  const siteOrderLocationId = getOrderSiteOrderLocationId();
  const option = siteId ? getDefaultTipOption({ siteId, siteOrderLocationId }) : undefined;
  if (!option) return undefined;
  // A declined tip becomes 0 percent, not undefined, so the amount is a real 0 and not a missing
  // one.
  const percentage = hasDeclinedTip() ? 0 : option.percentage;
  return { type: OrderTipType.Percentage, percentage };
};

/** The guest's choice, else the saved tip, else the cinema's suggestion, unless they have declined one. */
export const getOrderTip = selector((): OrderTip | undefined => {
  const order = getOrder();
  if (order && !isStandardOrder(order)) return undefined;
  // A saved tip of 0 is still a saved tip and keeps the suggestion away; only an undefined one
  // lets it in.
  const saved = order?.tip?.amount.valueIncludingTax;
  return (
    getOrderSelections().tip ??
    (saved === undefined ? getDefaultTip() : { type: OrderTipType.Amount, amount: saved })
  );
});

/** The chain's tax mode decides which price the percentage is taken from. A tip has no tax. */
export const getTipAmountForPercentage = (base: MonetaryValue, percentage: number) => {
  // For a base of 20 with tax and 16.80 without, 10 percent gives 2 in the inclusive mode and 1.68
  // otherwise.
  const share = multiplyMonetaryValue(base, percentage / 100);
  return monetaryValueFromAmount(
    configurationSettings.data.order.taxMode === TaxMode.Inclusive
      ? share.valueIncludingTax
      : share.valueExcludingTax,
  );
};

export const getOrderTipAmount = selector(() => {
  const base = getTipBaseAmount();
  const tip = getOrderTip();
  // Without a price to tip on, even a fixed amount is dropped: a tip of 3 on an order of excluded
  // sundries gives undefined. saveOrderTip takes undefined as the sign to remove the tip, unlike
  // an amount of 0.
  if (!configurationSettings.data.order.tip.isEnabled || isZeroMonetaryValue(base) || !tip)
    return undefined;
  switch (tip.type) {
    case OrderTipType.Percentage:
      return getTipAmountForPercentage(base, tip.percentage);
    // A fixed amount doesn't grow with the food; a percentage is worked out again from the current
    // price.
    case OrderTipType.Amount:
      return monetaryValueFromAmount(tip.amount);
    default:
      return fail(
        `Cannot get order tip amount. Unsupported tip type: ${(tip as { type: string }).type}.`,
      );
  }
});

/**
 * Any choice other than 0 also takes back an earlier refusal. The value comes separately because
 * the two kinds of tip keep it under different names.
 */
const chooseTip = (tip: OrderTip, value: number) => {
  updateOrderSelections({ tip });
  setHasDeclinedTip(value === 0);
};

export const setOrderTipAmount = (amount: number) =>
  chooseTip({ type: OrderTipType.Amount, amount }, amount);

export const setOrderTipPercentage = (percentage: number) =>
  chooseTip({ type: OrderTipType.Percentage, percentage }, percentage);
