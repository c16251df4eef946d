/*
 * Lets guests look up their completed orders, by order, by journey or as a member, and ask for
 * their food to be prepared. A journey is an order without a parent together with the food orders
 * added to it. Responses are built from the current state of the orders, so they follow the
 * chain's clock.
 */
import type {
  CompletedOrderCustomerResponse,
  JourneysResponse,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { found, notFound, operations, refuse } from "../chain/operations.ts";
import { check, flag, record } from "../chain/shapes.ts";
import { isPast } from "../chain/time.ts";
import { requestPreparation } from "../items/preparation.ts";
import { requireMember } from "../members/session.ts";
import { saveOrder } from "../orders/orderResponse.ts";
import { allOrders, completedOrder, currentOrder } from "../orders/orders.ts";
import { buyPlannedVisits } from "./plannedVisits.ts";
import { recordOf, relatedToCompletedOrders } from "./record.ts";
import { orderNow, ordersOfSameVisit } from "./state.ts";

const preparationNotRequired = 16100;
const alreadyRequested = 16101;

/** The reference of a journey is the id of its first booking. */
const orderOfJourney = (chain: Chain, reference: string) =>
  found(
    allOrders(chain).find(
      ({ order }) => order.status === "Completed" && order.booking.id === reference,
    ),
    "journey",
  );

export const visitOperations = operations({
  "GET orders/completed/{orderId}": ({ chain, path }) =>
    recordOf(chain, completedOrder(chain, path.orderId).order),

  "GET orders/completed/by-journey-reference/{reference}": ({ chain, path }) =>
    recordOf(chain, orderOfJourney(chain, path.reference).order),

  "GET orders/completed/{orderId}/customer": ({ chain, path }): CompletedOrderCustomerResponse => {
    const { customer } = completedOrder(chain, path.orderId);
    if (!customer) throw notFound("customer");
    return { customer };
  },

  /** The guest has arrived, and preparation can start. */
  "PUT orders/completed/{orderId}/item-deliveries/preparation-status/requested": ({
    chain,
    path,
    body,
  }) => {
    const { includeChildOrders } = check(
      body,
      record<{ includeChildOrders: boolean }>({ includeChildOrders: flag }),
    );
    const { order } = currentOrder(chain, path.orderId);
    // With child orders, the whole visit is included, also the parent if the request names a food
    // order.
    const entries = ordersOfSameVisit(chain, order).filter(
      (entry) => includeChildOrders || entry.order.id === order.id,
    );
    const deliveries = entries.flatMap((entry) => orderNow(chain, entry.order).itemDeliveries);
    // Deliveries without a preparation state have nothing to request.
    const prepared = deliveries.filter(({ preparation }) => preparation);
    if (prepared.length === 0) throw refuse(preparationNotRequired);
    // One delivery on hold is enough. If the popcorn is already requested and a drink is on hold,
    // the request still goes through.
    if (!prepared.some(({ preparation }) => preparation?.status === "OnHold"))
      throw refuse(alreadyRequested);
    // Each order keeps its own deliveries, so each is saved separately.
    for (const entry of entries)
      saveOrder(chain, entry, { itemDeliveries: requestPreparation(chain, entry.order) });
    // Read again after the saves, so that the record shows the requested preparation.
    return recordOf(chain, completedOrder(chain, path.orderId).order);
  },

  "GET members/current/journeys/current": ({ chain, headers }): JourneysResponse => {
    const { id: memberId } = requireMember(chain, headers);
    // This has to come before the orders are read, or the first response would lack the planned
    // visits.
    buyPlannedVisits(chain);
    const orders = allOrders(chain)
      .filter((entry) => entry.memberId === memberId && entry.order.status === "Completed")
      .map((entry) => entry.order)
      .filter((order) => !isPast(chain, order.expiresAt));
    // Food orders get no journey of their own; they appear within that of their parent.
    const parents = orders.filter((order) => !order.parentOrderId);
    // The id is the booking's, so it can be used as the reference to look the journey up.
    return {
      journeys: parents.map((parent) => ({
        id: parent.booking.id,
        orders: ordersOfSameVisit(chain, parent).map((entry) => orderNow(chain, entry.order)),
      })),
      relatedData: relatedToCompletedOrders(chain, orders),
    };
  },
});
