/*
 * Shows the cart of a food order in a toast, with the cinema's name above it when that is known.
 * The cart's button for changing the tip opens the modal whose props `useOrderTips` returns, so
 * both must come from the same call.
 */
import { observer } from "mobx-react-lite";
import { hasOrderItems } from "ulk-domain/order/contents";
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { OrderCartToast } from "../cart/OrderCartToast.tsx";
import { useOrderCartProps } from "../cart/useOrderCartProps.ts";
import { SiteLocationHeader } from "../context/SiteLocationHeader.tsx";
import { useOrderTips } from "../tip/useOrderTips.ts";

interface ItemDeliveryCartToastProps {
  siteName?: TranslatableText;
  isOpen: boolean;
}

/** The cart of an order without a showtime, over the page. */
export const ItemDeliveryCartToast = observer((props: ItemDeliveryCartToastProps) => {
  const { siteName, isOpen } = props;
  const { orderTipModalProps, openOrderTipFormModal } = useOrderTips();
  const orderCartProps = useOrderCartProps({
    showRemoveButton: true,
    forceHideBookingFee: true,
    onChangeTipButtonClick: openOrderTipFormModal,
  });
  // Stands after all hooks, whose order must not change between renders. As an observer, the
  // component returns by itself once the order has items again.
  if (!hasOrderItems()) return null;
  return (
    <OrderCartToast
      show={isOpen}
      orderCartProps={orderCartProps}
      orderTipFormModalProps={orderTipModalProps}
      headerElement={siteName && <SiteLocationHeader siteName={siteName} />}
    />
  );
});
ItemDeliveryCartToast.displayName = "ItemDeliveryCartToast";
