/*
 * Draws up to two messages about the food: the app's own one once the order has items, and one
 * that depends on the delivery mode. Orders of another type and a context that is still loading
 * are dealt with first. Then both messages are worked out, and nothing is drawn if both are
 * missing or if there is a problem with delivery to the seats. As an observer it renders again
 * when the observable order state it has read changes.
 */
import { observer } from "mobx-react-lite";
import { hasOrderItems } from "ulk-domain/order/contents";
import { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { getOrder, hasOrder, isStandardOrder } from "ulk-domain/order/lifecycle";
import { ItemDeliveryMethod, ItemDeliveryScheduleType } from "ulk-domain/sales-api/contract";
import { LoadingState } from "ulk-domain/stores";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { DisplayText } from "../../../basics/display-text/DisplayText.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";
import { useConfig } from "../../../frame/useUlkContext.ts";
import { useStandardOrderContext } from "../../context/StandardOrderContextValue.ts";
import type { StandardOrderItemDeliveries } from "../../context/StandardOrderContextValue.ts";
import { getDeliveryHelpText } from "../getDeliveryHelpText.ts";
import { getInSeatDeliveryProblem } from "../getInSeatDeliveryProblem.ts";
import { deliveryModeTexts } from "../deliveryModeTexts.ts";
import type { DeliveryModeTexts } from "../deliveryModeTexts.ts";
import "./OrderItemPreparationSummary.css";

const defaults = {
  config: { showAdditionalPreparationMessage: true },
  displayText: deliveryModeTexts,
};

const { boolean, object, optional, string } = validators;

/**
 * The additional message is optional, unlike the texts that come from the defaults. Without it
 * only the message for the mode is left.
 */
const schema = object({
  config: object({
    /** The app's own message, once there is food in the cart. */
    showAdditionalPreparationMessage: boolean(),
  }),
  displayText: textsSchema(deliveryModeTexts, {
    additionalPreparationSummaryMessage: optional(string()),
  }),
});

const css = cssBlock("wx-order-item-preparation-summary");

/**
 * Returns undefined if the mode has nothing to explain, which the component treats like an empty
 * text.
 */
const getModeMessage = (
  texts: DeliveryModeTexts,
  deliveries: StandardOrderItemDeliveries | undefined,
) => {
  // Without deliveries there is no mode to go by, so the help text is chosen from the texts alone.
  if (!deliveries) return getDeliveryHelpText(texts);
  const { mode, deliveryOption, pickupOption } = deliveries;
  if (mode === ItemDeliveryMode.Delivery)
    return deliveryOption && getDeliveryHelpText(texts, deliveryOption);
  // A pickup option holds its schedule in a field of its own. It is put into the shape of a
  // delivery option below, with the method added, so that one function can choose the text for
  // both modes. A showtime delivery window gets no text for pickup.
  const schedule = pickupOption?.serviceAreaPickupSchedule;
  return schedule && schedule.type !== ItemDeliveryScheduleType.ShowtimeDeliveryWindow
    ? getDeliveryHelpText(texts, { method: ItemDeliveryMethod.ServiceAreaPickup, schedule })
    : undefined;
};

/** How and when the food of the order is prepared. */
export const OrderItemPreparationSummary = observer((props: CheckedBy<typeof schema>) => {
  const { config, displayText } = props;
  const context = useStandardOrderContext();
  const { enableSkeletonLoadingIndicators } = useConfig();

  // The order is only read after hasOrder has confirmed it. Having no order yet is fine and
  // doesn't hide the summary.
  if (hasOrder() && !isStandardOrder(getOrder())) return null;
  // A context without a type isn't waited for, and neither is one that failed to load. Both go on
  // to the messages.
  const isLoading =
    context.type &&
    (context.loadingState === LoadingState.NotLoaded ||
      context.loadingState === LoadingState.Loading);
  if (isLoading)
    return enableSkeletonLoadingIndicators ? (
      <div className={css.block({ skeleton: true }, "wx-skeleton")} aria-busy="true" />
    ) : null;

  const preparationMessage =
    config.showAdditionalPreparationMessage && hasOrderItems()
      ? displayText.additionalPreparationSummaryMessage
      : undefined;
  const modeMessage = getModeMessage(displayText, context.itemDeliveries);
  // One message is enough to draw the block. A problem with delivery to the seats hides both, even
  // the app's own.
  if ((!preparationMessage && !modeMessage) || getInSeatDeliveryProblem(context)) return null;
  return (
    <div className={css.block()} data-testid="order-item-preparation-summary">
      <DisplayText
        label={preparationMessage}
        className={css.element("preparation-summary-message")}
      />
      <DisplayText label={modeMessage} className={css.element("delivery-mode-message")} />
    </div>
  );
});
OrderItemPreparationSummary.displayName = "OrderItemPreparationSummary";

export const WexelOrderItemPreparationSummaryComponent = publicComponent(
  OrderItemPreparationSummary,
  defaults,
  schema,
);
