/*
 * Draws a card for one delivery of food: a heading, the number or place that matters to the guest,
 * a message about the time and, if the settings ask for it, pictures of the items. The details
 * come in as a prop, while related data, settings and texts are read from the context of the
 * completed order. A part that can't be worked out is left out, not shown empty.
 */
import type { CompletedOrderItemDeliveryDetails } from "ulk-domain/order/completion";
import { Heading } from "../../basics/heading/Heading.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import { formatSeatLabels } from "../../order/seats/labels/seatLabels.ts";
import { OrderItemImageList } from "../item-images/OrderItemImageList.tsx";
import { CompletedOrderCard } from "../section/CompletedOrderCard.tsx";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { getItemDeliveryLabels } from "./itemDeliveryLabels.ts";
import "./CompletedOrderItemDelivery.css";

const css = cssBlock("wx-completed-order-item-delivery");

/** What is called at the counter, or where the food is brought. */
const useItemDeliveryNumber = ({ itemDelivery }: CompletedOrderItemDeliveryDetails) => {
  const { displayText } = useCompletedOrderComponent();
  const { seat: seatTexts } = useDisplayText();
  const i18n = useI18n();
  // The seats fall back to an empty list, so the label formatter gets a list even if the delivery
  // names none.
  const { method, preparation, seats = [], locationName } = itemDelivery;
  // False for the other methods, so those go on to their own checks. A pickup with number 42
  // returns the pickup format filled with 42; a pickup that has no number yet fails the later
  // checks too and ends as undefined.
  const pickupNumber = method === "ServiceAreaPickup" && preparation?.pickupNumber;
  if (pickupNumber)
    return i18n.template(displayText.itemDeliveryServiceAreaPickupNumberFormat, { pickupNumber });
  const seatSummary = method === "InSeatDelivery" && formatSeatLabels(seats, seatTexts, i18n);
  // An empty summary counts as none, otherwise the format would be shown without any seats in it.
  if (seatSummary)
    return i18n.template(displayText.itemDeliveryInSeatDeliverySeatSummaryFormat, { seatSummary });
  return method === "CustomLocationDelivery" && locationName
    ? i18n.template(displayText.itemDeliveryCustomLocationDeliveryLocationNameFormat, {
        locationName,
      })
    : undefined;
};

/** Food that the guest collects, or that is brought to them. */
export const CompletedOrderItemDelivery = (props: {
  details: CompletedOrderItemDeliveryDetails;
}) => {
  const { details } = props;
  const { order, itemDelivery, itemLines, status, startsAt } = details;
  const { relatedData, config, displayText, cdnOptions } = useCompletedOrderComponent();
  const i18n = useI18n();
  const number = useItemDeliveryNumber(details);
  // Any other status disables the card and its pictures and hides the number, while the heading
  // and the message stay.
  const isDisabled = status !== "Active";
  // Only the first service area is looked up, and it may not be found. The labels are told whether
  // it was, as the heading can be filled with its name only then.
  const serviceArea = relatedData.itemServiceAreas.getOptional(
    itemDelivery.serviceAreaIds?.[0] ?? "",
  );
  // Either label can be missing, so each is checked before it is drawn.
  const { heading, message } = getItemDeliveryLabels(details, displayText, Boolean(serviceArea));
  // The time zone of the order's site goes into the message, so that the start time can be given
  // in the cinema's local time and not the device's. For an unknown site the empty object leaves
  // the zone undefined instead of throwing.
  const { ianaTimeZoneName } = relatedData.sites.getOptional(order.siteId) ?? {};
  return (
    <CompletedOrderCard className={css.block()} isDisabled={isDisabled}>
      <div className={css.element("header")}>
        {heading && (
          <Heading level="h3" className={css.element("heading")}>
            {i18n.template(heading, {
              serviceAreaName: serviceArea && i18n.translatable(serviceArea.name),
            })}
          </Heading>
        )}
        {number && !isDisabled && <div className={css.element("number")}>{number}</div>}
      </div>
      {message && (
        <p className={css.element("message")}>
          {i18n.template(
            message,
            { deliveryWindowStartsAt: startsAt },
            { date: { ianaTimeZoneName } },
          )}
        </p>
      )}
      {config.itemDeliveries.showItemImages && (
        <OrderItemImageList
          className={css.element("image-list")}
          itemLines={itemLines}
          orderRelatedItemMap={relatedData.items}
          cdnOptions={cdnOptions.itemDeliveryItemImage}
          remainingCountFormat={displayText.itemDeliveryImageListRemainingCountFormat}
          isDisabled={isDisabled}
        />
      )}
    </CompletedOrderCard>
  );
};
CompletedOrderItemDelivery.displayName = "CompletedOrderItemDelivery";
