import { getOrderRelatedItem } from "ulk-domain/order/contents";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

/** Each once. */
export const getItemNames = (itemIds: readonly string[], i18n: I18nFormatter) =>
  [...new Set(itemIds)].flatMap((id) => i18n.translatable(getOrderRelatedItem(id)?.name) ?? []);
