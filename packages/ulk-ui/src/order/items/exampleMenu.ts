/*
 * Provides a small menu of snacks and drinks and a generated large one, both with made-up data.
 * The pages hold only item ids and prices, while names, options, modifier groups and availability
 * are put into the stores by `mergeMenuRelatedData`. A page can therefore be shown properly only
 * after the matching store function has run. The small menu covers a discount, a parent item with
 * options, required and optional modifiers, and an item that is sold out.
 */
import type { ItemProfilePage } from "ulk-domain/order/items";
import type { OrderPlace } from "ulk-domain/order/lifecycle";
import type { Item, ItemModifierGroup, ItemPrice, PricedItem } from "ulk-domain/sales-api/contract";
import { mergeMenuRelatedData } from "ulk-domain/stores";

/** In minutes. */
const cacheDuration = 60;

/**
 * With an empty list of translations, the text is the same in every language.
 */
const text = (words: string) => ({ text: words, translations: [] });

/**
 * The tax is zero, so the amounts with and without it are equal.
 */
const money = (amount: number) => ({
  valueIncludingTax: amount,
  valueExcludingTax: amount,
  tax: 0,
});
export const examplePrice = (amount: number): ItemPrice => ({
  price: money(amount),
  isDefault: true,
  restrictions: [],
});
/** A price with this much off. */
export const exampleDiscount = (amount: number, priceOff: number): ItemPrice => ({
  price: money(amount - priceOff),
  isDefault: false,
  restrictions: ["Discount"],
  discountId: "less",
  discount: { amountSaved: money(priceOff), calculation: { type: "PriceOff", priceOff } },
});

/** The demo chain has pictures for many ids. */
export const createExampleItem = (id: string, name: string, others: Partial<Item> = {}): Item => ({
  id,
  name: text(name),
  shortName: text(name),
  hoCode: `F-${id}`,
  hopk: id,
  type: "Normal",
  prices: [],
  modifierGroups: [],
  restrictions: [],
  allowedDeliveryMethods: ["CounterPickup"],
  isPreparationRequired: false,
  isSundry: false,
  ...others,
});

/** An item where it is offered. */
const offerExampleItem = (itemId: string, amount: number, displayPriority = 1): PricedItem => ({
  itemId,
  prices: [examplePrice(amount)],
  displayPriority,
});

/**
 * Each id that a button, an option or a modifier below refers to needs an entry here, as those
 * carry no name themselves. That is why the two cola sizes and the toppings are listed, though no
 * page has a button for them. Availability is derived from this list too.
 */
const items = [
  createExampleItem("popcorn-large", "Popcorn, large, salted", {
    description: text("Popped every 20 minutes. May contain traces of nuts."),
    modifierGroups: [{ itemModifierGroupId: "seasoning" }, { itemModifierGroupId: "on-top" }],
    isPreparationRequired: true,
  }),
  createExampleItem("popcorn-and-drink", "Popcorn and a drink", {
    description: text("Small popcorn, 0.4 l drink"),
  }),
  createExampleItem("cola", "Hafencola", {
    type: "ParentSales",
    options: [offerExampleItem("cola-small", 3.4), offerExampleItem("cola-large", 5.5, 2)],
  }),
  createExampleItem("cola-small", "Hafencola 0.3 l"),
  createExampleItem("cola-large", "Hafencola 0.8 l"),
  createExampleItem("pretzel-stick", "Käselaugenstange, ofenwarm", {
    description: text("Baked on site"),
  }),
  createExampleItem("fries", "Fries, twice fried"),
  createExampleItem("lemonade", "Rhabarberschorle, naturtrüb"),
  createExampleItem("sea-salt", "Sea salt"),
  createExampleItem("rosemary", "Rosmarin und Zitronenabrieb"),
  createExampleItem("butter", "Melted butter"),
  createExampleItem("napkins", "Extra napkins"),
];

/**
 * A minimum and maximum of 1 mean that exactly one has to be chosen. Sea salt costs nothing extra,
 * rosemary adds 0.60.
 */
const seasoning: ItemModifierGroup = {
  id: "seasoning",
  promptText: text("Which seasoning?"),
  quantityLimit: { minimum: 1, maximum: 1, isUnlimited: false },
  modifiers: [offerExampleItem("sea-salt", 0), offerExampleItem("rosemary", 0.6, 2)],
};
/**
 * A minimum of 0 makes this group optional.
 */
const onTop: ItemModifierGroup = {
  id: "on-top",
  promptText: text("Something on top?"),
  quantityLimit: { minimum: 0, maximum: 3, isUnlimited: false },
  modifiers: [offerExampleItem("butter", 0.9), offerExampleItem("napkins", 0, 2)],
};

/**
 * The button for popcorn and a drink has two prices: 11.40 by default, and 11.40 - 1.50 = 9.90
 * with the discount. That discount's id, `less`, and its 1.50 have to match the entry in
 * `storeExampleMenu`. The cola button repeats the 3.40 of its cheapest option.
 */
export const exampleMenu: ItemProfilePage[] = [
  {
    number: 1,
    title: text("Snacks"),
    buttons: [
      offerExampleItem("popcorn-large", 7.5),
      {
        itemId: "popcorn-and-drink",
        prices: [examplePrice(11.4), exampleDiscount(11.4, 1.5)],
        displayPriority: 2,
      },
      offerExampleItem("pretzel-stick", 4.2, 3),
      offerExampleItem("fries", 4.8, 4),
    ],
  },
  {
    number: 2,
    title: text("Drinks"),
    buttons: [offerExampleItem("cola", 3.4), offerExampleItem("lemonade", 4.5, 2)],
  },
];

/** Adds what the menu refers to, as loading it does. */
export const storeExampleMenu = (place: Partial<OrderPlace> = {}) =>
  mergeMenuRelatedData(
    {
      items,
      itemModifierGroups: [seasoning, onTop],
      discounts: [
        {
          id: "less",
          restrictions: [],
          rewardIds: [],
          calculation: { type: "PriceOff", priceOff: 1.5 },
        },
      ],
      itemAvailabilities: items.map(({ id }) => ({
        itemId: id,
        status: id === "fries" ? "SoldOutIndefinitely" : "Available",
      })),
    },
    place,
    cacheDuration,
  );

/** Hundreds of items, every fifth with a discount, to see how fast a menu is. */
export const storeLargeMenu = (pageCount: number, itemCount: number): ItemProfilePage[] => {
  // Ids run from `item-0` to one below `itemCount`, so they don't clash with those of the small
  // menu.
  const largeItems = Array.from({ length: itemCount }, (_, index) =>
    createExampleItem(`item-${index}`, `Käselaugenstange Nr. ${index}`, {
      description: text("Baked on site. May contain traces of nuts."),
      modifierGroups: [{ itemModifierGroupId: onTop.id }],
      isPreparationRequired: true,
    }),
  );
  // The large items all use the `on-top` group, which comes into the stores with the small menu,
  // together with the butter and napkins it offers.
  storeExampleMenu();
  // The empty place is the same as the default of `storeExampleMenu`, so both sets are stored for
  // the same place.
  mergeMenuRelatedData(
    {
      items: largeItems,
      itemAvailabilities: largeItems.map(({ id }) => ({ itemId: id, status: "Available" })),
    },
    {},
    cacheDuration,
  );
  // Deals the items out to the pages in turn. The inner `index` counts within a page, and every
  // fifth position from 0 gets the discount. With 2 pages and 12 items, the second page has items
  // 1, 3, 5, 7, 9 and 11, and `item-1` and `item-11` cost 3 instead of 4. With fewer items than
  // pages, the last pages stay empty.
  return Array.from({ length: pageCount }, (_, page) => ({
    number: page + 1,
    title: text(`Page ${page + 1}`),
    buttons: largeItems
      .filter((_item, index) => index % pageCount === page)
      .map(({ id }, index) => ({
        itemId: id,
        prices: index % 5 ? [examplePrice(4)] : [examplePrice(4), exampleDiscount(4, 1)],
        displayPriority: index,
      })),
  }));
};
