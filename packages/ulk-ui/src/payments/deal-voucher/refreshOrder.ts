import { reloadOrder } from "ulk-domain/order/lifecycle";
import { saveOrderItems } from "ulk-domain/order/items";

/** After a voucher has changed: brings its deals into the order, without losing unsaved items. */
export const refreshOrder = async () => {
  await reloadOrder(false);
  await saveOrderItems();
};
