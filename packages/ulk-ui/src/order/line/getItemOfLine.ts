import { getOrderRelatedItem } from "ulk-domain/order/contents";

/** The item that was bought, or an extra of it. */
export const getItemOfLine = ({ itemId }: { itemId: string }) => {
  const item = getOrderRelatedItem(itemId);
  if (!item) throw new Error(`Cannot find OrderRelatedItem with ID: ${itemId}`);
  return item;
};
