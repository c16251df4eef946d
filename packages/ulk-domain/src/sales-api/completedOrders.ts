/*
 * Sends the requests about an order that is already completed: reading it, swapping seats, having
 * food prepared, refunding it and fetching its passes. Reads go through the transport's
 * `getOrder`, changes through `post` and `put`. Many calls hand their failures to `failAs` with an
 * error class of their own, so that callers can tell what was refused. Changes that must not be
 * repeated by the HTTP client add `countsOnce()` to their options.
 */
import type {
  CompletedOrderCustomerResponse,
  CompletedOrderRecord,
  GoogleWalletPassResponse,
} from "./contract/completed-orders.ts";
import {
  CreateFullRefundError,
  GetAppleWalletPassError,
  GetGoogleWalletPassError,
  GetPrintStreamsError,
  PrepareAllItemDeliveriesError,
  PrepareItemDeliveryError,
  SetAsCollectedError,
  SetItemDeliveriesAsRequestedError,
  StartOrderPreparationError,
  SwapSeatsError,
} from "./contract/errors/completedOrders.ts";
import { completedOrderCustomerResponse, completedOrderRecord } from "./defaults/orders.ts";
import type { Transport } from "./createTransport.ts";
import { failAs } from "./failures.ts";
import { path } from "./path.ts";
import { countsOnce } from "./withCaptcha.ts";

/** What a guest, or a device of the cinema, can do with an order after it was completed. */
export const completedOrders = ({ getOrder: get, post, put }: Transport) => ({
  getById: (orderId: string) =>
    get<CompletedOrderRecord>(path`orders/completed/${orderId}`, {
      defaults: completedOrderRecord,
    }),
  getByJourneyReference: (journeyReference: string) =>
    get<CompletedOrderRecord>(path`orders/completed/by-journey-reference/${journeyReference}`, {
      defaults: completedOrderRecord,
    }),
  // Booking ids are looked up together with a site. The result is unknown and gets no defaults,
  // unlike the two reads above, so it can't stand in for a `CompletedOrderRecord` unchecked.
  getByBookingId: (siteId: string, bookingId: string) =>
    get<unknown>(path`orders/completed/sites/${siteId}/by-booking-id/${bookingId}`),
  getIdentifiersForJourneyReference: (journeyReference: string) =>
    get<unknown>(path`orders/completed/by-journey-reference/${journeyReference}/identifiers`),
  customer: {
    get: (orderId: string) =>
      get<CompletedOrderCustomerResponse>(path`orders/completed/${orderId}/customer`, {
        defaults: completedOrderCustomerResponse,
      }),
  },
  seats: {
    getByBarcode: (siteId: string, barcode: string) =>
      get<unknown>(path`sites/${siteId}/orders/by-barcode/${barcode}/seats`),
  },
  /** Takes the ids of the new seats. */
  swapSeats: (orderId: string, showtimeId: string, body: { seats: string[] }) =>
    put<CompletedOrderRecord>(
      path`orders/completed/${orderId}/showtimes/${showtimeId}/seats`,
      body,
      { defaults: completedOrderRecord, ...countsOnce() },
    ).catch(failAs(SwapSeatsError)),
  // Has neither body nor options, so nothing here marks the request as one that counts once; the
  // same holds for the two preparations below.
  startOrderPreparation: (orderId: string) =>
    post(path`orders/completed/${orderId}/preparation`).catch(failAs(StartOrderPreparationError)),
  prepareAllItemDeliveries: (orderId: string) =>
    post(path`orders/completed/${orderId}/item-deliveries/preparation`).catch(
      failAs(PrepareAllItemDeliveriesError),
    ),
  prepareItemDelivery: (orderId: string, itemDeliveryId: string) =>
    post(path`orders/completed/${orderId}/item-deliveries/${itemDeliveryId}/preparation`).catch(
      failAs(PrepareItemDeliveryError),
    ),
  /** For a guest who has arrived and wants their food. */
  setItemDeliveriesAsRequested: (orderId: string, body: { includeChildOrders: boolean }) =>
    put<CompletedOrderRecord>(
      path`orders/completed/${orderId}/item-deliveries/preparation-status/requested`,
      body,
      { defaults: completedOrderRecord, ...countsOnce() },
    ).catch(failAs(SetItemDeliveriesAsRequestedError)),
  // For one delivery, where the function above covers the order and, if asked, its child orders.
  // It declares no order as its result, and without `failAs` a failure reaches the caller as the
  // transport raised it.
  setItemDeliveryAsRequested: (orderId: string, itemDeliveryId: string) =>
    put(
      path`orders/completed/${orderId}/item-deliveries/${itemDeliveryId}/preparation-status/requested`,
    ),
  getPrintStreams: (orderId: string, query?: object) =>
    get<unknown>(path`orders/completed/${orderId}/print-streams`, { queryParams: query }).catch(
      failAs(GetPrintStreamsError),
    ),
  setAsCollected: (orderId: string) =>
    put(path`orders/completed/${orderId}/collection-status/collected`).catch(
      failAs(SetAsCollectedError),
    ),
  // After a lost response nobody knows whether the refund was made, so the client must not simply
  // send it again. `post` takes these options third, after the body.
  createFullRefund: (orderId: string, body: object) =>
    post(path`orders/completed/${orderId}/refunds/full`, body, countsOnce()).catch(
      failAs(CreateFullRefundError),
    ),
  assets: {
    // `expects: "file"` goes with the `Blob` type: the calendar event and the Apple pass are
    // files, not records, and so have no defaults.
    getCalendarEvent: (orderId: string) =>
      get<Blob>(path`orders/completed/${orderId}/assets/calendar-event`, { expects: "file" }),
    getAppleWalletPass: (orderId: string) =>
      get<Blob>(path`orders/completed/${orderId}/assets/apple-wallet-pass`, {
        expects: "file",
      }).catch(failAs(GetAppleWalletPassError)),
    // Unlike the Apple pass, this is a record with a link to open, so it doesn't expect a file.
    getGoogleWalletPass: (orderId: string) =>
      get<GoogleWalletPassResponse>(
        path`orders/completed/${orderId}/assets/google-wallet-pass`,
      ).catch(failAs(GetGoogleWalletPassError)),
  },
});
