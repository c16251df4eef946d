/*
 * Stacks the picker for the delivery mode above a summary of how the food is prepared. Neither
 * gets the order or the chosen mode as a prop from here; this component supplies texts and
 * settings.
 */
import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { cssBlock } from "ulk-ui/frame";
import {
  WexelOrderItemDeliveryModePickerComponent,
  WexelOrderItemPreparationSummaryComponent,
} from "ulk-ui/order/deliveries";

const css = cssBlock("nm-order-item-delivery-mode-wrapper");

/** Where the guest chooses how the food reaches them, and reads what that means. */
export const OrderItemDeliveryModeWrapper = () => {
  const { omnichannel, pages } = useFoodAndBeverageLanguageText();
  // Shared by both components, so a changed text in this group can show up in the picker as well
  // as in the summary.
  const { orderItemDeliveryModePicker } = omnichannel;
  return (
    <div className={css.block()}>
      <WexelOrderItemDeliveryModePickerComponent displayText={orderItemDeliveryModePicker} />
      <WexelOrderItemPreparationSummaryComponent
        displayText={{
          ...orderItemDeliveryModePicker,
          additionalPreparationSummaryMessage: pages.foodAndBeverage.orderSummaryMessageText,
        }}
        config={{ showAdditionalPreparationMessage: false }}
      />
    </div>
  );
};
OrderItemDeliveryModeWrapper.displayName = "OrderItemDeliveryModeWrapper";
