/*
 * Supplies fallback values for what is sold: items with their options and modifiers, tickets,
 * discounts and ways to pay. Prices are the common piece, built up from `itemPrice` to
 * `pricedItem` and on to items, modifier groups and the buttons of an item profile. Member and
 * order defaults reuse `item` and `ticketType`.
 */
import type { Discount, DiscountAvailabilitiesResponse } from "../contract/discounts.ts";
import type {
  Item,
  ItemAvailabilitiesResponse,
  ItemModifierGroup,
  ItemPrice,
  ItemProfileResponse,
  PricedItem,
} from "../contract/items.ts";
import type { WebPaymentMethodsResponse } from "../contract/payments.ts";
import type {
  ThirdPartyMemberSchemesResponse,
  TicketPrice,
  TicketPricesResponse,
  TicketType,
} from "../contract/tickets.ts";
import { site } from "./browsing.ts";
import type { Defaults } from "./Defaults.ts";
import { named, optionalText, text } from "./shared.ts";

/**
 * Passed on uncalled by item and ticket prices, since a price may have no discount. If there is
 * one, its two parts can be read without a check.
 */
const discountPart = () => ({ amountSaved: {}, calculation: {} });

const itemPrice: Defaults<ItemPrice> = { price: {}, restrictions: [], discount: discountPart };

const pricedItem: Defaults<PricedItem> = { prices: [itemPrice] };

export const item: Defaults<Item> = {
  name: text,
  shortName: text,
  description: optionalText,
  promptText: optionalText,
  prices: [itemPrice],
  modifierGroups: [],
  // Options are described by their prices alone. Using `item` here instead would make the shape
  // contain itself.
  options: () => [pricedItem],
  restrictions: [],
  allowedDeliveryMethods: [],
};

const modifierGroup: Defaults<ItemModifierGroup> = {
  promptText: optionalText,
  quantityLimit: {},
  modifiers: [pricedItem],
};

const discount: Defaults<Discount> = { restrictions: [], rewardIds: [], calculation: {} };

/**
 * The buttons on a page have prices of their own, while names and descriptions are in the related
 * items.
 */
export const itemProfileResponse: Defaults<ItemProfileResponse> = {
  itemProfile: { pages: [{ title: text, buttons: [pricedItem] }], orderTipOptions: [] },
  relatedData: {
    items: [item],
    itemModifierGroups: [modifierGroup],
    discounts: [discount],
    availableHours: [{ days: [] }],
    site: () => site,
  },
};

export const ticketType: Defaults<TicketType> = {
  description: text,
  longDescription: optionalText,
};

const ticketPrice: Defaults<TicketPrice> = {
  price: {},
  restrictions: [],
  voucherTypeCodes: [],
  discount: discountPart,
};

export const ticketPricesResponse: Defaults<TicketPricesResponse> = {
  ticketPrices: [ticketPrice],
  relatedData: { ticketTypes: [ticketType], items: [item], discounts: [discount] },
};

export const thirdPartyMemberSchemesResponse: Defaults<ThirdPartyMemberSchemesResponse> = {
  thirdPartyMemberSchemes: [{ name: text, seatLimitPerCard: {} }],
};

export const webPaymentMethodsResponse: Defaults<WebPaymentMethodsResponse> = {
  webPaymentMethods: [named],
};

/**
 * Just the list is filled in here, not the fields of its entries, so code that reads an entry has
 * to allow for gaps.
 */
export const itemAvailabilitiesResponse: Defaults<ItemAvailabilitiesResponse> = {
  itemAvailabilities: [],
};
export const discountAvailabilitiesResponse: Defaults<DiscountAvailabilitiesResponse> = {
  discountAvailabilities: [],
};
