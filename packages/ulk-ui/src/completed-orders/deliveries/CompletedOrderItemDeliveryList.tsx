/*
 * Draws the food section of a completed order: first the prompt for food on hold, if there is one,
 * then a card for each delivery that the prompt does not cover. The deliveries are worked out from
 * the order and its child orders, and the prompt from the deliveries. Nothing is drawn when the
 * section is switched off, the order is not a standard one or there are no deliveries.
 */
import { observer } from "mobx-react-lite";
import {
  getCompletedOrderItemDeliveries,
  getItemPreparationPrompt,
} from "ulk-domain/order/completion";
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import { cssBlock } from "../../frame/cssBlock.ts";
import { CompletedOrderSection } from "../section/CompletedOrderSection.tsx";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderItemDelivery } from "./CompletedOrderItemDelivery.tsx";
import { CompletedOrderItemDeliveryPrompt } from "./CompletedOrderItemDeliveryPrompt.tsx";

const css = cssBlock("wx-completed-order-item-delivery-list");

/** Where the food of a visit is, and what the guest has to do for it. */
export const CompletedOrderItemDeliveryList = observer(() => {
  const { order, childOrders, relatedData, state, config, displayText } =
    useCompletedOrderComponent();
  const { show, showPreparationPrompt } = config.itemDeliveries;
  const isShown = show && isCompletedStandardOrder(order);
  const deliveries = isShown
    ? getCompletedOrderItemDeliveries({ order, childOrders }, relatedData)
    : [];
  // Without a prompt nothing is filtered out below, so food on hold in an order that is no longer
  // active still gets ordinary cards.
  const prompt =
    showPreparationPrompt && state.orderStatus === "active"
      ? getItemPreparationPrompt(deliveries)
      : undefined;
  if (deliveries.length === 0) return null;

  // `includes` compares by identity, so `onHold` must contain the very objects of `deliveries`,
  // not copies. If one of three deliveries is on hold, two cards remain; if all are, `cards` is
  // empty and `isForAll` becomes true.
  const cards = deliveries.filter((details) => !prompt?.onHold.includes(details));
  return (
    <CompletedOrderSection
      className={css.block()}
      heading={displayText.itemDeliveryListSectionHeading}
      headingLevel={config.orderSectionHeadingLevel}
    >
      <div className={css.element("wrapper")}>
        {prompt && <CompletedOrderItemDeliveryPrompt prompt={prompt} isForAll={!cards.length} />}
        {cards.map((details) => (
          <CompletedOrderItemDelivery key={details.itemDelivery.id} details={details} />
        ))}
      </div>
    </CompletedOrderSection>
  );
});
CompletedOrderItemDeliveryList.displayName = "CompletedOrderItemDeliveryList";
