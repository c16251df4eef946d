import { getOrderType } from "ulk-domain/order/lifecycle";
import { OrderType } from "ulk-domain/sales-api/contract";
import type { GlobalDisplayText } from "../../frame/settings/defaultGlobalDisplayText.ts";

/** The gift shop sends its parcels by post. By default for the order in progress. */
export const getDeliveryFeeLabel = (
  texts: GlobalDisplayText["order"],
  orderType = getOrderType(),
) => (orderType === OrderType.GiftShop ? texts.giftShopDeliveryFeeLabel : texts.deliveryFeeLabel);
