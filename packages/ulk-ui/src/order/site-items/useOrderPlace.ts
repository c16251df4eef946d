/*
 * Decides which site and order location the item picker works with. Explicit props win, then the
 * surrounding order context, then the current order. Props that contradict the current order
 * throw, so items of one site can't be picked into an order of another.
 */
import { getOrderSiteId, getOrderSiteOrderLocationId } from "ulk-domain/order/lifecycle";
import type { OrderPlace } from "ulk-domain/order/lifecycle";
import {
  isParentOrderStandardOrderContext,
  isSiteStandardOrderContext,
  useStandardOrderContext,
} from "../context/StandardOrderContextValue.ts";

const component = "Cannot render the Site Item Picker component";

/**
 * The place whose menu is shown: the given one, or that of the order. Undefined once the order of a
 * booking is gone: its pages stay beneath the next ones.
 */
export const useOrderPlace = (given: Partial<OrderPlace>): OrderPlace | undefined => {
  const context = useStandardOrderContext();
  const orderSiteId = getOrderSiteId();
  const orderLocationId = getOrderSiteOrderLocationId();
  if (given.siteId && orderSiteId && given.siteId !== orderSiteId)
    throw new Error(`${component}. The provided siteId doesn't match the siteId of the order.`);
  // Checked only when the order has a site. An order with a site but no location also rejects a
  // given location.
  if (orderSiteId && given.siteOrderLocationId && given.siteOrderLocationId !== orderLocationId)
    throw new Error(
      `${component}. The provided siteOrderLocationId doesn't match the siteOrderLocationId of the order.`,
    );

  const site = isSiteStandardOrderContext(context) ? context : undefined;
  const parentOrder = isParentOrderStandardOrderContext(context) ? context.parentOrder : undefined;
  // With no prop, a context for site A is preferred to the order's own site.
  const siteId = given.siteId ?? site?.siteId ?? orderSiteId;
  if (siteId)
    return {
      siteId,
      siteOrderLocationId:
        given.siteOrderLocationId ?? (parentOrder ?? site)?.siteOrderLocationId ?? orderLocationId,
    };
  // A context with a type but no site gives undefined; with no context type either, the component
  // was placed wrongly and throws.
  if (context.type) return undefined;
  throw new Error(`${component} without a siteId.`);
};
