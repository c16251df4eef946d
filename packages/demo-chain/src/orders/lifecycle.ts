/*
 * Takes an order from its creation to its customer details, expiry reset or cancellation.
 * Operations find the order's entry by the id in the path, change it, and mostly answer with the
 * order and its related data from orderResponse or saveOrder. A member's session is optional:
 * guests can order too, and the member can be attached later, when the customer details arrive.
 */
import type {
  CustomerAddress,
  OrderCustomer,
  StandardOrderRequest,
} from "ulk-domain/sales-api/contract";
import { sitesOf } from "../browsing/catalogue.ts";
import { found, notFound, operations } from "../chain/operations.ts";
import { check, oneOf, optional, record, text } from "../chain/shapes.ts";
import { placeAt } from "../items/places.ts";
import { memberOf } from "../members/session.ts";
import { orderResponse, saveOrder } from "./orderResponse.ts";
import { cancelOrder, createOrder, currentOrder, newExpiry, orderInProgress } from "./orders.ts";

const standardOrderRequest = record<StandardOrderRequest>({
  siteId: text,
  siteOrderLocationId: optional(text),
  bookingMode: oneOf("Paid", "Unpaid", "UnpaidConfirmed"),
});

const personName = record<CustomerAddress["name"] & object>({
  givenName: optional(text),
  familyName: optional(text),
  middleName: optional(text),
});

const address = record<CustomerAddress>({
  name: optional(personName),
  companyName: optional(text),
  line1: optional(text),
  suburb: optional(text),
  city: optional(text),
  state: optional(text),
  postCode: optional(text),
  country: optional(text),
  phoneNumber: optional(text),
});

/**
 * A customer needs a name object and an e-mail address, though the parts of the name may be
 * missing.
 */
const customerRequest = record<OrderCustomer>({
  name: personName,
  email: text,
  phoneNumber: optional(text),
  preferences: optional(record({ languageTag: optional(text) })),
  taxDetails: optional(record({ name: optional(text), number: optional(text) })),
  deliveryAddress: optional(address),
  billingAddress: optional(address),
});

export const lifecycleOperations = operations({
  "POST orders/standard/booking": ({ chain, body, headers }) => {
    const { siteId, siteOrderLocationId, bookingMode: mode } = check(body, standardOrderRequest);
    // Runs before createOrder, so a request for an unknown site leaves no order behind.
    found(sitesOf(chain).get(siteId), "site");
    if (siteOrderLocationId !== undefined) placeAt(chain, siteId, siteOrderLocationId);
    const own = { type: "Standard", siteId, siteOrderLocationId, mode } as const;
    return orderResponse(chain, createOrder(chain, own, memberOf(chain, headers)?.id));
  },

  /** Food for an order that is paid already. */
  "POST orders/completed/{orderId}/child-orders": ({ chain, path, headers }) => {
    const { id, siteId, siteOrderLocationId, parentOrderId } = currentOrder(
      chain,
      path.orderId,
    ).order;
    // An order for more food from a child order is attached to the original parent: if B is a
    // child of A, a new order made from B gets A as its parent, so the tree stays one level deep.
    const own = {
      type: "Standard",
      siteId,
      siteOrderLocationId,
      parentOrderId: parentOrderId ?? id,
    } as const;
    // Saving without changes still works out the totals and builds the response.
    return saveOrder(chain, createOrder(chain, own, memberOf(chain, headers)?.id), {});
  },

  "GET orders/{orderId}": ({ chain, path }) =>
    orderResponse(chain, orderInProgress(chain, path.orderId)),

  "DELETE orders/{orderId}": ({ chain, path }) => cancelOrder(chain, path.orderId),

  "POST orders/{orderId}/expiry/reset": ({ chain, path, body }) => {
    check(body, record({}));
    // The expiry is replaced, not extended: what was left of the old time is not added.
    return saveOrder(chain, orderInProgress(chain, path.orderId), { expiresAt: newExpiry(chain) });
  },

  "GET orders/{orderId}/customer": ({ chain, path }) => {
    const { customer } = orderInProgress(chain, path.orderId);
    if (!customer) throw notFound("customer");
    return customer;
  },

  "PUT orders/{orderId}/customer": ({ chain, path, body, headers }) => {
    const entry = orderInProgress(chain, path.orderId);
    // The customer is kept on the entry beside the order and replaced as a whole, so an optional
    // field left out this time is gone even if an earlier request sent it.
    entry.customer = check(body, customerRequest);
    // Some members sign in only after choosing their seats.
    entry.memberId ??= memberOf(chain, headers)?.id;
    // The order itself carries just this flag; the details are read through the GET operation
    // above.
    saveOrder(chain, entry, { hasCustomer: true });
  },
});
