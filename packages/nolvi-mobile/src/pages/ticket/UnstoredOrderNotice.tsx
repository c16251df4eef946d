import { isOrderKept, watchStoredOrders } from "nolvi-mobile-core/device";
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useSyncExternalStore } from "react";
import { isActiveOrUnpaidOrderStatus } from "ulk-domain/order/completion";
import { Notification } from "ulk-ui/basics";
import { useCompletedOrderQueryContext } from "ulk-ui/completed-orders";

/** Says beside the ticket that it will be gone with the app, while the guest can still do something about it. */
export const UnstoredOrderNotice = () => {
  const { orderConfirmation } = useTransactionLanguageText().transaction.pages;
  const { order, state } = useCompletedOrderQueryContext();
  const isKept = useSyncExternalStore(watchStoredOrders, () => isOrderKept(order.id));
  if (isKept || !isActiveOrUnpaidOrderStatus(state.orderStatus)) return null;
  return (
    <Notification
      id="unstored-order"
      type="Warning"
      messages={[orderConfirmation.notStoredMessage]}
      displayInline
    />
  );
};
UnstoredOrderNotice.displayName = "UnstoredOrderNotice";
