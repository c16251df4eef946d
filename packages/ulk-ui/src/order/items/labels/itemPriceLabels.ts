/*
 * Turns prices and reasons for unavailability into the words below an item on the menu.
 * `getItemButtonPriceLabel` is the way in: it first deals with items that can't be ordered, then
 * treats parent items by their options and others by the button's own prices. Undefined means that
 * there is nothing to write. Items and opening hours are read from the stores, so these have to be
 * filled first.
 */
import { getSiteNow } from "ulk-domain/browsing";
import { compareMonetaryValues, minimumMonetaryValue } from "ulk-domain/money";
import { getSalesItem } from "ulk-domain/order/contents";
import {
  getAvailableHours,
  getDefaultPrices,
  getLowestPrices,
  getNextAvailableStart,
  ItemUnavailableReason,
} from "ulk-domain/order/items";
import type { ItemButton } from "ulk-domain/order/items";
import { getDefaultPrice, getLowestPrice } from "ulk-domain/order/prices";
import { ItemType } from "ulk-domain/sales-api/contract";
import type { MonetaryValue } from "ulk-domain/sales-api/contract";
import type { UlkContextValue } from "../../../frame/useUlkContext.ts";

export interface ItemPriceFormat {
  /** The price without promotions, not the lowest that the guest can have. */
  showDefaultPrice?: boolean;
  /** With the words for a lowered price. */
  applyDiscountedFormat?: boolean;
}

type Ulk = Pick<UlkContextValue, "displayText" | "i18n">;

/**
 * `isLowered` changes only the wording, not the amount: the caller has to pass the price that is
 * already reduced.
 */
export const formatItemPrice = (
  { displayText, i18n }: Ulk,
  price: MonetaryValue,
  isLowered = false,
) => {
  const { discountedPriceFormat, itemPriceFormat } = displayText.price;
  return i18n.template(isLowered ? discountedPriceFormat : itemPriceFormat, {
    price: i18n.monetaryValue(price),
  });
};

/** From when an item is sold again, in the cinema's time zone. */
const getAvailableFromLabel = ({ displayText, i18n }: Ulk, itemId: string) => {
  const hours = getAvailableHours(getSalesItem(itemId)?.availableHoursId ?? "");
  const start = hours && getNextAvailableStart(hours.id);
  // A start exists only if the hours were found, so `hours` can be used from here on.
  if (!start) return undefined;
  // Compares calendar days at the site, not hours: at 23:00, a start at 01:00 is already on
  // another day and gets the day label. If the site's time is unknown, the day label is used too.
  const isToday = getSiteNow(hours.siteId)?.toPlainDate().equals(start.toPlainDate());
  const { availableFromDayLabel, availableFromTimeLabel } = displayText.price;
  return i18n.template(
    isToday ? availableFromTimeLabel : availableFromDayLabel,
    { nextAvailableAt: start.epochMilliseconds },
    { date: { ianaTimeZoneName: start.timeZoneId } },
  );
};

/** Shown instead of a price. */
const unavailableLabels: Record<
  ItemUnavailableReason,
  ((ulk: Ulk, itemId: string) => string | undefined) | undefined
> = {
  NotApplicable: undefined,
  SoldOut: ({ displayText }) => displayText.price.soldOutLabel,
  UnavailableModifiers: ({ displayText }) => displayText.price.soldOutLabel,
  UnavailableForShowtime: ({ displayText }) => displayText.price.unavailableForShowtimeLabel,
  UnavailableNow: getAvailableFromLabel,
};

/**
 * Gives undefined for `NotApplicable`, and for an item that is unavailable now but has no known
 * next start.
 */
export const getUnavailableLabel = (ulk: Ulk, itemId: string, reason: ItemUnavailableReason) =>
  unavailableLabels[reason]?.(ulk, itemId);

/** The price of something that has one itself. */
const getSellablePriceLabel = (
  ulk: Ulk,
  { prices }: ItemButton,
  { showDefaultPrice, applyDiscountedFormat }: ItemPriceFormat,
) => {
  // The lowest price may be a promotion, the default price is the one without.
  const price = showDefaultPrice ? getDefaultPrice(prices) : getLowestPrice(prices);
  return price && formatItemPrice(ulk, price.price, applyDiscountedFormat);
};

/** The price of all options, or of the cheapest. */
const getParentPriceLabel = (
  ulk: Ulk,
  options: readonly ItemButton[],
  { showDefaultPrice, applyDiscountedFormat }: ItemPriceFormat,
  template: string,
) => {
  const prices = showDefaultPrice ? getDefaultPrices(options) : getLowestPrices(options);
  // Has to come before the comparison, as `every` is true for an empty list and there would be no
  // lowest price to format.
  if (prices.length === 0) return undefined;
  const lowest = minimumMonetaryValue(prices.map(({ price }) => price));
  // Options at 3.40 and 3.40 give the plain price. With 3.40 and 5.50 the template is filled with
  // 3.40 as `minPrice`.
  if (prices.every(({ price }) => compareMonetaryValues(price, lowest) === 0))
    return formatItemPrice(ulk, lowest, applyDiscountedFormat);
  // Default prices that differ have no common amount to show, so there is no label.
  if (showDefaultPrice) return undefined;
  return ulk.i18n.template(template, { minPrice: ulk.i18n.monetaryValue(lowest) });
};

/** What is written on the menu below an item: its price, or why it can't be ordered. */
export const getItemButtonPriceLabel = (
  ulk: Ulk,
  texts: { parentSalesItemButtonPriceLabel: string },
  button: ItemButton,
  reason: ItemUnavailableReason,
  format: ItemPriceFormat,
) => {
  // Checked before the item is looked up, so an unavailable item gets its label even if it isn't
  // in the store.
  if (reason !== ItemUnavailableReason.NotApplicable)
    return getUnavailableLabel(ulk, button.itemId, reason);
  const item = getSalesItem(button.itemId);
  // A button for an item that was never stored is an error in the data, not an item without a
  // price.
  if (!item) throw new Error(`Cannot get display price for item with ID: ${button.itemId}`);
  return item.type === ItemType.ParentSales
    ? getParentPriceLabel(ulk, item.options ?? [], format, texts.parentSalesItemButtonPriceLabel)
    : getSellablePriceLabel(ulk, button, format);
};
