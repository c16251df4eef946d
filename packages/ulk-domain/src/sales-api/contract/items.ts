import type { ItemDeliveryMethod } from "./deliveries.ts";
import type { Discount, DiscountCalculation } from "./discounts.ts";
import type { MonetaryValue, TranslatableText } from "./shared.ts";
import type { Site } from "./sites.ts";

export const ItemType = {
  Normal: "Normal",
  ParentSales: "ParentSales",
  Package: "Package",
  Recipe: "Recipe",
  WeightBased: "WeightBased",
} as const;
export type ItemType = keyof typeof ItemType;

export const ItemRestriction = {
  Member: "Member",
  AvailableHours: "AvailableHours",
} as const;
export type ItemRestriction = keyof typeof ItemRestriction;

export const ItemPriceRestriction = {
  MemberReward: "MemberReward",
  InheritedMemberReward: "InheritedMemberReward",
  Discount: "Discount",
  InheritedDiscount: "InheritedDiscount",
} as const;
export type ItemPriceRestriction = keyof typeof ItemPriceRestriction;

export const ItemAvailabilityStatus = {
  Available: "Available",
  SoldOutForCurrentBusinessDate: "SoldOutForCurrentBusinessDate",
  SoldOutIndefinitely: "SoldOutIndefinitely",
} as const;
export type ItemAvailabilityStatus = keyof typeof ItemAvailabilityStatus;

export const ItemAvailabilityErrorStatus = {
  SoldOutForCurrentBusinessDate: "SoldOutForCurrentBusinessDate",
  SoldOutIndefinitely: "SoldOutIndefinitely",
  OutsideAvailableHours: "OutsideAvailableHours",
  InvalidQuantity: "InvalidQuantity",
} as const;
export type ItemAvailabilityErrorStatus = keyof typeof ItemAvailabilityErrorStatus;

export const DayOfWeek = {
  Monday: "Monday",
  Tuesday: "Tuesday",
  Wednesday: "Wednesday",
  Thursday: "Thursday",
  Friday: "Friday",
  Saturday: "Saturday",
  Sunday: "Sunday",
} as const;
export type DayOfWeek = keyof typeof DayOfWeek;

export interface ItemPrice {
  price: MonetaryValue;
  isDefault: boolean;
  restrictions: ItemPriceRestriction[];
  rewardId?: string;
  discountId?: string;
  discount?: { amountSaved: MonetaryValue; calculation: DiscountCalculation };
}

/** An item with its prices where it is offered: on a page, as a modifier, as an option. */
export interface PricedItem {
  itemId: string;
  prices: ItemPrice[];
  /** The lower, the earlier in a list. */
  displayPriority: number;
}

/** Something to eat, drink or take home. */
export interface Item {
  id: string;
  name: TranslatableText;
  shortName: TranslatableText;
  description?: TranslatableText;
  promptText?: TranslatableText;
  hoCode: string;
  hopk: string;
  type: ItemType;
  prices: ItemPrice[];
  modifierGroups: { itemModifierGroupId: string }[];
  /** What a parent item lets the guest choose from. */
  options?: PricedItem[];
  /** What a recipe is made of. */
  components?: { itemId: string; isModifiable: boolean }[];
  restrictions: ItemRestriction[];
  availableHoursId?: string;
  allowedDeliveryMethods: ItemDeliveryMethod[];
  isPreparationRequired: boolean;
  isSundry: boolean;
  itemClassId?: string;
  itemClass?: { group?: { type: "Item" | "Ticket" | "Discount" } };
  /** For items sold by weight. */
  unitAbbreviation?: string;
}

export interface ItemModifierGroup {
  id: string;
  promptText?: TranslatableText;
  quantityLimit: { minimum: number; maximum: number; isUnlimited: boolean };
  /** How many units are free. */
  includedQuantity?: number;
  modifiers: PricedItem[];
}

/** The menu of a site, or of one of its order locations. */
export interface ItemProfile {
  pages: { number: number; title: TranslatableText; buttons: PricedItem[] }[];
  orderTipOptions: { percentage: number; isDefault: boolean }[];
}

export interface ItemAvailability {
  itemId: string;
  status: ItemAvailabilityStatus;
}

/** Selling hours in the site's time zone; an end that is not after the start runs past midnight. */
export interface AvailableHours {
  id: string;
  siteId: string;
  days: { day: DayOfWeek; startTime: string; endTime: string }[];
}

export interface ItemProfileResponse {
  itemProfile: ItemProfile;
  relatedData: {
    items: Item[];
    itemModifierGroups: ItemModifierGroup[];
    discounts: Discount[];
    availableHours: AvailableHours[];
    site?: Site;
  };
}

export interface ItemAvailabilitiesResponse {
  itemAvailabilities: ItemAvailability[];
}

/** Why an item could not be saved to an order. */
export interface ItemAvailabilityError {
  itemId: string;
  status: ItemAvailabilityErrorStatus;
  /** How many are left, when the status is InvalidQuantity. */
  availableQuantity?: number;
}
