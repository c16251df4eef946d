/*
 * Shows the order's cart in a collapsible section, followed by a preparation summary if the order
 * has items. The cart's tip button and the tip modal are joined through useOrderTips: the button
 * opens the modal, whose props exist for as long as it is to be drawn. As an observer, the
 * component draws again when the order state it reads changes.
 */
import { observer } from "mobx-react-lite";
import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { hasOrderItems } from "ulk-domain/order/contents";
import { hasOrder } from "ulk-domain/order/lifecycle";
import { Accordion, AccordionSection } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { WexelOrderCartComponent } from "ulk-ui/order/cart";
import { WexelOrderItemPreparationSummaryComponent } from "ulk-ui/order/deliveries";
import { useOrderCartProps } from "../../ordering/cart/useOrderCartProps.ts";
import { OrderTipFormModal } from "../../ordering/tip/OrderTipFormModal.tsx";
import { useOrderTips } from "../../ordering/tip/useOrderTips.ts";

interface OrderCartAccordionProps {
  title: string;
  /** Orders of food alone have none. */
  hideBookingFee: boolean;
}

const css = cssBlock("nm-order-cart-accordion");

/** What the guest is about to pay for. */
export const OrderCartAccordion = observer((props: OrderCartAccordionProps) => {
  const { title, hideBookingFee } = props;
  const { omnichannel, pages } = useFoodAndBeverageLanguageText();
  const { orderTipModalProps, openOrderTipFormModal } = useOrderTips();
  // Guests can change their tip here, but the cart has no button to remove items.
  const cartProps = useOrderCartProps({
    showRemoveButton: false,
    forceHideBookingFee: hideBookingFee,
    onChangeTipButtonClick: openOrderTipFormModal,
  });
  // The order can go while the page is still on screen, for example when a paid order is cleared
  // before the tickets open. This return has to stay below the hooks, which must run in the same
  // order on each render.
  if (!hasOrder()) return null;
  return (
    <>
      <Accordion headingLevel="h3" className={css.block({ hideBookingFee })}>
        <AccordionSection id="order-cart" title={title} drawWhenOpened>
          <WexelOrderCartComponent {...cartProps} />
        </AccordionSection>
        {hasOrderItems() && (
          <WexelOrderItemPreparationSummaryComponent
            displayText={{
              ...omnichannel.orderItemDeliveryModePicker,
              additionalPreparationSummaryMessage: pages.foodAndBeverage.orderSummaryMessageText,
            }}
          />
        )}
      </Accordion>
      {orderTipModalProps && <OrderTipFormModal {...orderTipModalProps} />}
    </>
  );
});
OrderCartAccordion.displayName = "OrderCartAccordion";
