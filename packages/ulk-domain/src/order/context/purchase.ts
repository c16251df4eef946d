import { offerKey } from "../../stores/Offer.ts";
import type { ItemDeliveryMode } from "../../stores/OrderSelections.ts";
import { hasOrderItems } from "../contents/orderItems.ts";
import { getOrderShowtimes } from "../contents/orderShowtimes.ts";
import { setItemDeliveryMode } from "../deliveries/chooseDeliveries.ts";
import { getItemDeliveryMode } from "../deliveries/currentDeliveries.ts";
import { leaveExpiredFoodOrder } from "../items/leaveExpiredFoodOrder.ts";
import { abandonOrder } from "../lifecycle/abandonOrder.ts";
import { getOrder, getOrderSelections, getParentOrderId } from "../lifecycle/currentOrder.ts";
import { forgetFormerGuest } from "../lifecycle/guest.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import { getSubjectParentOrder, getSubjectShowtime } from "./OrderSubject.ts";
import type { OrderSubject } from "./OrderSubject.ts";

const toPurchase = ({ showtimeId, parentOrderId }: OrderSubject) => {
  if (showtimeId) return `showtime ${showtimeId}`;
  return parentOrderId ? `food for order ${parentOrderId}` : "food";
};

/** Whether the order in progress or the unsaved choices are for something else. */
export const isOtherPurchase = (subject: OrderSubject) => {
  const { purchase } = getOrderSelections();
  if (purchase) return purchase !== toPurchase(subject);
  // The choices of a booking may lack it, but not its showtime.
  if (subject.showtimeId) return false;
  const order = getOrder();
  const isFoodFor = isStandardOrder(order) && getParentOrderId() === subject.parentOrderId;
  return getOrderShowtimes().length > 0 || (order !== undefined && !isFoodFor);
};

/** Food is added to an order from the menu that it was made with. */
const getPlace = (subject: OrderSubject) => ({
  siteId: subject.siteId ?? getSubjectShowtime(subject)?.siteId,
  siteOrderLocationId:
    subject.siteOrderLocationId ?? getSubjectParentOrder(subject)?.siteOrderLocationId,
});

/** Whether the next choices will be for this subject. */
export const isPurchaseBegun = (subject: OrderSubject) => {
  const { purchase, ...place } = getOrderSelections();
  return purchase === toPurchase(subject) && offerKey(place) === offerKey(getPlace(subject));
};

/** Whether the cart waits in a menu, without a booking. */
export const hasOnlyFood = () => hasOrderItems() && getOrderShowtimes().length === 0;

/**
 * Whether the guest would lose food that waits for them in a menu, so that they are asked first. That of a
 * booking goes with its seats, which they have left.
 */
export const wouldLoseFood = (subject: OrderSubject, deliveryMode = getItemDeliveryMode()) =>
  hasOnlyFood() && (isOtherPurchase(subject) || getItemDeliveryMode() !== deliveryMode);

/**
 * To be called when a guest comes to a step of an order, before they choose. What they had chosen for
 * another purchase is discarded with its order, so that it isn't bought along.
 */
export const beginPurchase = (subject: OrderSubject) => {
  if (isOtherPurchase(subject)) abandonOrder();
  forgetFormerGuest(subject.parentOrderId);
  if (!isPurchaseBegun(subject))
    updateOrderSelections({ purchase: toPurchase(subject), ...getPlace(subject) });
};

/**
 * Food for a completed order. What was chosen for it before stays, unless the guest wants it in another way
 * now: collected and delivered food have menus of their own.
 */
export const beginAddedFood = (subject: OrderSubject, deliveryMode: ItemDeliveryMode) => {
  if (!isOtherPurchase(subject)) {
    if (getItemDeliveryMode() === deliveryMode) leaveExpiredFoodOrder();
    else abandonOrder();
  }
  beginPurchase(subject);
  setItemDeliveryMode(deliveryMode);
};
