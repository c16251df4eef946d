/*
 * Decides what a guest can order at a counter, at a table or in the gift shop. Each of them starts
 * from fixed pages of buttons, which are narrowed to goods that can be handed over with the
 * delivery methods there. The resulting place is also what order lines are checked against, so a
 * good missing from its pages can't be ordered by itself.
 */
import type { ItemDeliveryMethod, Site, TranslatableText } from "ulk-domain/sales-api/contract";
import { sitesOf } from "../browsing/catalogue.ts";
import { cinemasOf } from "../browsing/chainCinemas.ts";
import type { Chain } from "../chain/chain.ts";
import { found, Refusal } from "../chain/operations.ts";
import { text } from "../chain/texts.ts";
import { sources } from "./goods.ts";
import type { GoodId } from "./goods.ts";
import { houseAt } from "./houses.ts";

interface Page {
  title: TranslatableText;
  buttons: GoodId[];
}

/**
 * The check against Page keeps the names of the pages known to the compiler, so a misspelt page or
 * good fails to compile. A good may be on several pages, like the mug.
 */
const pages = {
  snacks: {
    title: text("Snacks", "En-cas"),
    buttons: [
      "popcorn-large",
      "popcorn-small",
      "popcorn-sweet",
      "popcorn-and-drink",
      "nachos",
      "hot-dog",
      "pretzel-stick",
      "fries",
      "waffle",
      "popcorn-refill",
      "tub-for-a-row",
    ],
  },
  drinks: {
    title: text("Drinks", "Boissons", "Getränke"),
    buttons: [
      "lemonade",
      "cola",
      "coffee",
      "breakfast",
      "milkshake",
      "beer",
      "wine",
      "slush",
      "water",
    ],
  },
  "ice cream": {
    title: text("Ice cream", "Glaces", "Eis"),
    buttons: ["ice-cream", "cookies", "lolly"],
  },
  "to take home": {
    title: text("Zum Mitnehmen", "À emporter"),
    buttons: [
      "gummies",
      "chocolate",
      "pick-and-mix",
      "kids-box",
      "salt-shaker",
      "3d-glasses",
      "mug",
      "tote-bag",
    ],
  },
  gifts: { title: text("Gifts", "Cadeaux"), buttons: ["mug", "tote-bag", "gift-card"] },
} satisfies Record<string, Page>;

/** What guests can order at their table. */
const menusAtTables = new Map<string, Page[]>([
  ["bar", [pages.drinks]],
  ["terrace", [pages.drinks, pages["ice cream"]]],
]);

/** Requests for this cinema's menu fail. */
const siteWithoutTill = "kurhaus";

/** A counter with its menu. */
export interface Place {
  /**
   * Its id selects the menu with the prices, while the pages below decide which of those items are
   * offered.
   */
  site: Site;
  pages: Page[];
  /** The delivery methods that it offers. */
  methods: ItemDeliveryMethod[];
}

const createPlace = (
  site: Site,
  pagesThere: Page[],
  methods = site.allowedItemDeliveryMethods,
): Place => {
  const { goods } = houseAt(site.id);
  // One delivery method in common is enough. An id that the house doesn't have is judged as if it
  // came from the kitchen, but an order for it still fails, because the menu has no such item.
  const isHandedOver = (id: GoodId) => {
    const { from = "kitchen" } = goods.get(id) ?? {};
    return sources[from].some((method) => methods.includes(method));
  };
  // Makes new pages instead of changing the shared ones, which other sites use too. Pages left
  // without buttons are dropped.
  const offered = pagesThere.map(({ title, buttons }) => ({
    title,
    buttons: buttons.filter(isHandedOver),
  }));
  return { site, pages: offered.filter(({ buttons }) => buttons.length > 0), methods };
};

/** The counters of a cinema, or the tables that have a menu of their own. */
export const placeAt = (chain: Chain, siteId: string, orderLocationId?: string): Place => {
  const site = found(sitesOf(chain).get(siteId), "site");
  if (siteId === siteWithoutTill) throw new Refusal(500, { message: "The till does not answer." });
  if (orderLocationId === undefined) {
    const { snacks, drinks, "ice cream": iceCream, "to take home": toTakeHome } = pages;
    // A site that sells nothing still gets a place, just without pages, so asking for its menu is
    // no error but any order is refused.
    const all = site.hasSellableItems ? [snacks, drinks, iceCream, toTakeHome] : [];
    return createPlace(site, all);
  }
  // The cinema must list the table, and the table must have a menu. A bar that this cinema doesn't
  // list is treated like an unknown table.
  const isThere = cinemasOf(chain).get(siteId)?.tables?.includes(orderLocationId);
  const menu = isThere ? menusAtTables.get(orderLocationId) : undefined;
  return createPlace(site, found(menu, "order location"));
};

/** The online gift shop; one of the cinemas sends its parcels. */
export const giftShop = (chain: Chain): Place =>
  createPlace(
    found(sitesOf(chain).get("hafenspeicher"), "site"),
    [pages.gifts],
    ["PostalDelivery", "ElectronicDelivery"],
  );
