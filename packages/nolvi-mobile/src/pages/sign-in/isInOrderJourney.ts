import { getOrderCartCount } from "ulk-domain/order/contents";
import { getFlowPrefix, RoutePrefix } from "../../navigation/routePaths.ts";

/** Whether the guest who opens this page is about to order something. Food without a cart is only looked at. */
export const isInOrderJourney = (pathname: string) => {
  const prefix = getFlowPrefix(pathname);
  return (
    prefix === RoutePrefix.Showtime ||
    (prefix === RoutePrefix.FoodAndDrink && getOrderCartCount() > 0)
  );
};
