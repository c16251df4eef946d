/*
 * Translates the goods and choices of a house into the items, modifier groups and offers that the
 * rest of the program reads. A menu is built when a site first asks for it and is then kept for
 * its house. Items refer to their modifier groups by id, and the prices of extras are in those
 * groups, not in the extras' own items. The delivery methods for parcels are separate from any
 * house.
 */
import type {
  Item,
  ItemModifierGroup,
  ItemPostalDeliveryMethod,
  PricedItem,
  TranslatableText,
} from "ulk-domain/sales-api/contract";
import { byId } from "../chain/byId.ts";
import { getOrCreate } from "../chain/getOrCreate.ts";
import { text } from "../chain/texts.ts";
import { extras } from "./extras.ts";
import type { Choice } from "./extras.ts";
import { sources } from "./goods.ts";
import type { Good } from "./goods.ts";
import { houseAt } from "./houses.ts";
import type { House } from "./houses.ts";
import { priceOfItem, pricesOfExtra, pricesOfItem } from "./prices.ts";

/** An item's code in all cinemas, while its id may differ. */
export const headOfficeCodeOf = (id: string) => `F-${id}`;

/** The fields that all items have. */
const plainItem = (id: string, name: TranslatableText): Item => ({
  id,
  name,
  shortName: name,
  hoCode: headOfficeCodeOf(id),
  hopk: headOfficeCodeOf(id),
  type: "Normal",
  prices: [],
  modifierGroups: [],
  restrictions: [],
  allowedDeliveryMethods: [],
  isPreparationRequired: false,
  isSundry: false,
  itemClassId: "food",
  itemClass: { group: { type: "Item" } },
});

/** What the tills of a cinema know. */
interface Menu {
  /** All items, extras included. */
  items: Map<string, Item>;
  modifierGroups: Map<string, ItemModifierGroup>;
  /** Items as they are offered on a page or as options of another one. */
  offer: (ids: string[]) => PricedItem[];
}

const toModifierGroup = (id: string, choice: Choice): ItemModifierGroup => {
  // A limit with one number has no maximum. For example, [1] becomes minimum 1, maximum 0 and
  // isUnlimited true, so readers must look at isUnlimited before they use the maximum.
  const [minimum, maximum] = choice.limit;
  return {
    id,
    promptText: choice.prompt,
    quantityLimit: { minimum, maximum: maximum ?? 0, isUnlimited: maximum === undefined },
    includedQuantity: choice.included,
    modifiers: Object.entries(choice.from).map(([itemId, amount], index) => ({
      itemId,
      prices: pricesOfExtra(amount, choice.inherits),
      displayPriority: index + 1,
    })),
  };
};

const createMenu = ({ goods, choices }: House): Menu => {
  const pricesOf = (id: string) => {
    // An id that is not among the goods gets an empty price list rather than an error.
    const good = goods.get(id);
    return good ? pricesOfItem(good.price, good) : [];
  };
  // The order of the ids is the order of display, counted from 1.
  const offer = (ids: string[]): PricedItem[] =>
    ids.map((itemId, index) => ({
      itemId,
      prices: pricesOf(itemId),
      displayPriority: index + 1,
    }));

  const toItem = (id: string, good: Good): Item => {
    // The type decides what the parts mean: options of a ParentSales item, or components of a
    // recipe. A good without a source comes from the kitchen, so it needs preparation and accepts
    // a comment in an order. A component is modifiable as soon as its good has a list of choices.
    const { type = "Normal", from = "kitchen", parts = [], isForMembers, hours } = good;
    return {
      ...plainItem(id, good.name),
      description: good.about,
      type,
      prices: pricesOf(id),
      modifierGroups: (good.choices ?? []).map((itemModifierGroupId) => ({ itemModifierGroupId })),
      options: type === "ParentSales" ? offer(parts) : undefined,
      components:
        type === "Recipe"
          ? parts.map((itemId) => ({ itemId, isModifiable: Boolean(goods.get(itemId)?.choices) }))
          : undefined,
      restrictions: [
        ...(isForMembers ? (["Member"] as const) : []),
        ...(hours ? (["AvailableHours"] as const) : []),
      ],
      availableHoursId: hours,
      allowedDeliveryMethods: sources[from],
      isPreparationRequired: from === "kitchen",
      isSundry: good.isSundry ?? false,
      unitAbbreviation: good.unit,
    };
  };

  // Extras are added after the goods, so an extra with the id of a good would replace it. Their
  // items have no prices, which is why an order line takes the price of an extra from its group.
  return {
    items: new Map([
      ...Array.from(goods, ([id, good]) => [id, toItem(id, good)] as const),
      ...Object.entries(extras).map(([id, [name]]) => [id, plainItem(id, name)] as const),
    ]),
    modifierGroups: new Map(
      Array.from(choices, ([id, choice]) => [id, toModifierGroup(id, choice)]),
    ),
    offer,
  };
};

/**
 * The key is the house object itself, so sites that get the same object share one menu. The map
 * belongs to the module rather than to a chain, so a change to a returned menu would show up for
 * everyone who uses that house.
 */
const menus = new Map<House, Menu>();

export const menuAt = (siteId: string) => {
  const house = houseAt(siteId);
  return getOrCreate(menus, house, () => createMenu(house));
};

/**
 * Without a fee the field stays undefined, while a fee of 0 would still give a price of zero.
 */
const deliveryMethod = (
  id: string,
  name: TranslatableText,
  fee?: number,
): ItemPostalDeliveryMethod => ({
  id,
  name,
  deliveryFee: fee === undefined ? undefined : { price: priceOfItem(fee) },
});

/** How the gift shop sends its parcels. */
export const postalDeliveryMethodsById = byId([
  deliveryMethod("parcel", text("Parcel", "Colis", "Paket"), 4.9),
  deliveryMethod("bicycle", text("By bicycle within Nordhaven", "À vélo dans Nordhaven")),
]);
