import { hasAmount } from "../../money/money.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { ItemProfileResponse, PricedItem } from "../../sales-api/contract/items.ts";

/**
 * The menu without what nobody could order: an item that isn't there, such as one that an editor has left without a
 * name, or one without a price. A single such button would take down the whole menu.
 */
export const dropInvalidMenuEntries = (response: ItemProfileResponse): ItemProfileResponse => {
  const { itemProfile, relatedData } = response;
  const itemsById = new Map(relatedData.items.map((item) => [item.id, item]));
  const groupIds = new Set(relatedData.itemModifierGroups.map(({ id }) => id));
  const keepValid = (entries: readonly PricedItem[]) =>
    entries
      .map((entry) => ({ ...entry, prices: entry.prices.filter(hasAmount) }))
      .filter(({ itemId, prices }) => {
        const item = itemsById.get(itemId);
        // Of a parent item, only the options have prices.
        return item?.type === ItemType.ParentSales || (item && prices.some((one) => one.isDefault));
      });
  return {
    itemProfile: {
      ...itemProfile,
      pages: itemProfile.pages.map((page) => ({ ...page, buttons: keepValid(page.buttons) })),
    },
    relatedData: {
      ...relatedData,
      items: relatedData.items.map((item) => ({
        ...item,
        options: item.options && keepValid(item.options),
        modifierGroups: item.modifierGroups.filter((group) =>
          groupIds.has(group.itemModifierGroupId),
        ),
      })),
      itemModifierGroups: relatedData.itemModifierGroups.map((group) => ({
        ...group,
        modifiers: keepValid(group.modifiers),
      })),
    },
  };
};
