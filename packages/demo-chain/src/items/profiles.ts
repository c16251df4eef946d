/*
 * Answers what a place sells and whether each item can be had. A place, found by site, by order
 * location or as the gift shop, supplies pages of buttons; the menu of its site turns these into
 * items, and whatever those items refer to is sent along as related data. Availability takes only
 * the site from the place, and goes through that site's whole menu rather than the buttons.
 */
import type {
  ItemAvailabilitiesResponse,
  ItemProfileResponse,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { operations } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { itemDiscountsById } from "./discounts.ts";
import { menuAt } from "./menu.ts";
import { giftShop, placeAt } from "./places.ts";
import type { Place } from "./places.ts";
import { availableHoursAt } from "./siteHours.ts";
import { availabilityOf } from "./stock.ts";

/**
 * Percentages. The profile marks 10 as the default, so a list without 10 would have no default.
 */
const tips = [0, 5, 10, 15];

/** The buttons with what they can be sold as, are made of and can be served with. */
const relatedItems = (siteId: string, buttons: string[]) => {
  const menu = menuAt(siteId);
  // A set visits each id once, so items that refer to each other can't keep the loop going.
  const ids = new Set(buttons);
  // The set grows while it is gone through, so that the parts of a part are found too.
  for (const id of ids) {
    // An id that isn't on the menu has no parts to add and doesn't stop the search.
    const { options = [], components = [], modifierGroups = [] } = menu.items.get(id) ?? {};
    const groups = pick(
      menu.modifierGroups,
      modifierGroups.map((one) => one.itemModifierGroupId),
    );
    // If a button's item has a component and that component has a modifier group, the first round
    // adds the component and the component's own round adds the modifiers.
    for (const { itemId } of [...options, ...components, ...groups.flatMap((one) => one.modifiers)])
      ids.add(itemId);
  }
  return pick(menu.items, ids);
};

const profileOf = ({ site, pages }: Place): ItemProfileResponse => {
  const { modifierGroups, offer } = menuAt(site.id);
  const items = relatedItems(
    site.id,
    pages.flatMap(({ buttons }) => buttons),
  );
  // Taken from the related items, not just from the buttons, so that the groups of a component are
  // sent too.
  const groups = items.flatMap(({ modifierGroups }) => modifierGroups);
  return {
    itemProfile: {
      pages: pages.map(({ title, buttons }, index) => ({
        number: index + 1,
        title,
        buttons: offer(buttons),
      })),
      orderTipOptions: tips.map((percentage) => ({ percentage, isDefault: percentage === 10 })),
    },
    relatedData: {
      items,
      itemModifierGroups: pick(
        modifierGroups,
        groups.map((one) => one.itemModifierGroupId),
      ),
      discounts: [...itemDiscountsById.values()],
      availableHours: pick(
        availableHoursAt(site.id),
        items.map((one) => one.availableHoursId),
      ),
      site,
    },
  };
};

/** Every item is listed: apps take one that is missing for sold out. */
const availabilitiesAt = (chain: Chain, { site }: Place): ItemAvailabilitiesResponse => ({
  itemAvailabilities: Array.from(menuAt(site.id).items.keys(), (itemId) => ({
    itemId,
    status: availabilityOf(chain, site.id, itemId),
  })),
});

export const itemProfileOperations = operations({
  "GET sites/{siteId}/item-profile": ({ chain, path }) => profileOf(placeAt(chain, path.siteId)),
  "GET sites/{siteId}/item-availability": ({ chain, path }) =>
    availabilitiesAt(chain, placeAt(chain, path.siteId)),

  "GET sites/{siteId}/order-locations/{locationId}/item-profile": ({ chain, path }) =>
    profileOf(placeAt(chain, path.siteId, path.locationId)),
  "GET sites/{siteId}/order-locations/{locationId}/item-availability": ({ chain, path }) =>
    availabilitiesAt(chain, placeAt(chain, path.siteId, path.locationId)),

  "GET gift-shop/item-profile": ({ chain }) => profileOf(giftShop(chain)),
  "GET gift-shop/item-availability": ({ chain }) => availabilitiesAt(chain, giftShop(chain)),
});
