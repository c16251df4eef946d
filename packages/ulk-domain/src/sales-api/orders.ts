/*
 * Builds the calls that take an order from its creation through seats, items, redemptions and
 * payments to its completion. Nothing is kept here between calls, so the caller passes the order's
 * id along. A typical path is to create an order, set its showtimes or items, create a payment and
 * then poll the payment and the completion until they are settled. Where an error class is given,
 * failAs turns a failure into that class if it knows the API's error code; elsewhere the
 * transport's own error reaches the caller.
 */
import { completedOrders } from "./completedOrders.ts";
import type { OrderCompletion } from "./contract/completed-orders.ts";
import {
  AddGiftCardError,
  AddTicketRedemptionCardError,
  AddVoucherError,
  RemoveVoucherError,
  SetItemsError,
  SetShowtimeError,
  SetSubscriptionItemError,
} from "./contract/errors/orders.ts";
import type {
  OrderCustomer,
  OrderResponse,
  SetItemsRequest,
  SetShowtimeRequest,
  StandardOrderRequest,
} from "./contract/orders.ts";
import type {
  EmbeddedPayment,
  GiftCardCredentials,
  MaximumMemberBalanceResponse,
  OrderPayment,
  RedirectPayment,
  WebPaymentRequest,
} from "./contract/payments.ts";
import type {
  AddTicketRedemptionCardResponse,
  AddTicketRedemptionCardRequest,
  AddVoucherResponse,
  AddVoucherRequest,
} from "./contract/redemptions.ts";
import type { SubscriptionAction } from "./contract/subscriptions.ts";
import {
  addTicketRedemptionCardResponse,
  addVoucherResponse,
  embeddedPayment,
  maximumMemberBalanceResponse,
  orderCustomer,
  orderResponse,
} from "./defaults/orders.ts";
import type { Transport } from "./createTransport.ts";
import { failAs, ignoreNotFound } from "./failures.ts";
import { path } from "./path.ts";
import { untilSettled } from "./pollingConfigurations.ts";
import { countsOnce } from "./withCaptcha.ts";

/** Orders from their beginning to their completion, and what can be done with a completed one. */
export const orders = (transport: Transport) => {
  // Reads in this file use getOrder under the name get, not the plain get that groups such as
  // sales take from the transport. The other rename is needed because delete is a reserved word
  // and can't name a variable.
  const { getOrder: get, post, put, delete: remove } = transport;
  return {
    create: {
      standard: (body: StandardOrderRequest) =>
        post<OrderResponse>(path`orders/standard/booking`, body, { defaults: orderResponse }),
      // undefined holds the place of the body, because the options are the third argument.
      giftShop: () =>
        post<OrderResponse>(path`orders/gift-shop`, undefined, { defaults: orderResponse }),
      subscription: (body: { action: SubscriptionAction }) =>
        post<OrderResponse>(path`orders/subscription`, body, { defaults: orderResponse }),
      /** An order that adds food to a completed one. */
      child: (parentOrderId: string) =>
        post<OrderResponse>(path`orders/completed/${parentOrderId}/child-orders`, undefined, {
          defaults: orderResponse,
        }),
    },
    getById: (orderId: string) =>
      get<OrderResponse>(path`orders/${orderId}`, { defaults: orderResponse }),
    // The options come second here, as a delete is called without a body.
    cancel: (orderId: string) => remove(path`orders/${orderId}`, countsOnce()),
    // Sends an empty object rather than no body, which operations.test.ts checks. It resolves to
    // an order again, so no second request is needed to read it.
    resetExpiry: (orderId: string) =>
      post<OrderResponse>(
        path`orders/${orderId}/expiry/reset`,
        {},
        { defaults: orderResponse, ...countsOnce() },
      ),
    showtimes: {
      // The captcha response stands before the body, so a caller without one has to pass
      // undefined. In the options, keys from countsOnce would replace earlier ones of the same
      // name, which is why the order of the spread matters.
      set: (
        orderId: string,
        showtimeId: string,
        captchaResponse: string | undefined,
        body: SetShowtimeRequest,
      ) =>
        put<OrderResponse>(path`orders/${orderId}/showtimes/${showtimeId}`, body, {
          defaults: orderResponse,
          ...countsOnce(captchaResponse),
        }).catch(failAs(SetShowtimeError)),
    },
    subscriptions: {
      // The compiler accepts any object as the body, so the caller has to know its fields.
      set: (orderId: string, body: object) =>
        put<OrderResponse>(path`orders/${orderId}/subscription`, body, {
          defaults: orderResponse,
        }).catch(failAs(SetSubscriptionItemError)),
    },
    items: {
      // The catch exchanges the error and doesn't recover from it: a failed call still rejects.
      set: (orderId: string, body: SetItemsRequest) =>
        put<OrderResponse>(path`orders/${orderId}/items`, body, {
          defaults: orderResponse,
          ...countsOnce(),
        }).catch(failAs(SetItemsError)),
    },
    tip: {
      /** The amount includes tax; 0 removes the tip. */
      set: (orderId: string, body: { amount: number }) =>
        put<OrderResponse>(path`orders/${orderId}/tip`, body, {
          defaults: orderResponse,
          ...countsOnce(),
        }),
    },
    customer: {
      get: (orderId: string) =>
        get<OrderCustomer>(path`orders/${orderId}/customer`, { defaults: orderCustomer }),
      set: (orderId: string, body: OrderCustomer) =>
        put(path`orders/${orderId}/customer`, body, countsOnce()),
    },
    vouchers: {
      // The API's error code decides what the caller sees: 12004 rejects with a message that names
      // VoucherExpired, whereas 12005 stays the HttpError with its status 409.
      add: (orderId: string, body: AddVoucherRequest) =>
        post<AddVoucherResponse>(path`orders/${orderId}/vouchers`, body, {
          defaults: addVoucherResponse,
          ...countsOnce(),
        }).catch(failAs(AddVoucherError)),
      // The remove called here is the transport's delete, not this method, since the name of a
      // property isn't a variable in scope.
      remove: (orderId: string, voucherId: string) =>
        remove(path`orders/${orderId}/vouchers/${voucherId}`, countsOnce()).catch(
          failAs(RemoveVoucherError),
        ),
    },
    ticketRedemptionCards: {
      add: (orderId: string, body: AddTicketRedemptionCardRequest) =>
        post<AddTicketRedemptionCardResponse>(
          path`orders/${orderId}/ticket-redemption-cards`,
          body,
          { defaults: addTicketRedemptionCardResponse, ...countsOnce() },
        ).catch(failAs(AddTicketRedemptionCardError)),
    },
    payments: {
      remove: (orderId: string, orderPaymentId: string) =>
        remove(path`orders/${orderId}/payments/${orderPaymentId}`, countsOnce()),
      embedded: {
        // Reading this payment back differs from the redirect one in two ways: getCurrent polls
        // unless poll is false, and a 404 rejects instead of becoming undefined.
        create: (orderId: string, body: WebPaymentRequest) =>
          post<EmbeddedPayment>(path`orders/${orderId}/payments/embedded`, body, {
            defaults: embeddedPayment,
          }),
        /** With `poll` it waits until the payment is decided. */
        getCurrent: (orderId: string, poll = true) =>
          get<EmbeddedPayment>(path`orders/${orderId}/payments/embedded/current`, {
            defaults: embeddedPayment,
            ...(poll ? { pollingConfiguration: untilSettled } : undefined),
          }),
      },
      giftCard: {
        add: (orderId: string, body: GiftCardCredentials) =>
          post<OrderPayment>(path`orders/${orderId}/payments/gift-cards`, body, countsOnce()).catch(
            failAs(AddGiftCardError),
          ),
      },
      redirect: {
        // Has to come before getCurrent, which gives undefined as long as the API answers 404 for
        // the payment.
        create: (orderId: string, body: WebPaymentRequest) =>
          post<RedirectPayment>(path`orders/${orderId}/payments/redirect`, body),
        /** With `poll` it waits until the payment is decided. Undefined if there is none. */
        getCurrent: (orderId: string, poll: boolean) =>
          get<RedirectPayment>(
            path`orders/${orderId}/payments/redirect/current`,
            poll ? { pollingConfiguration: untilSettled } : undefined,
          ).catch(ignoreNotFound),
      },
      cinemaProcessed: {
        // Shares its path with complete: POST begins the payment and PUT finishes it.
        create: (orderId: string) => post(path`orders/${orderId}/payments/cinema-processed`),
        complete: (orderId: string, body: object) =>
          put(path`orders/${orderId}/payments/cinema-processed`, body),
      },
      memberBalance: {
        getMaximum: (orderId: string) =>
          get<MaximumMemberBalanceResponse>(
            path`orders/${orderId}/payments/maximum-member-balance`,
            { defaults: maximumMemberBalanceResponse },
          ),
        /** Without a value, it pays as much as possible. */
        set: (orderId: string, body: { value?: number }) =>
          put<OrderPayment>(path`orders/${orderId}/payments/member-balance`, body, countsOnce()),
      },
    },
    completion: {
      // A redirect payment can lead to a completion without this call, as the one in
      // operations.test.ts does. The get below polls while the status is Pending and goes on after
      // a transient status such as 503.
      create: (orderId: string) => post<OrderCompletion>(path`orders/${orderId}/completion`),
      /** Waits until the completion is decided. Undefined if none was started. */
      get: (orderId: string) =>
        get<OrderCompletion>(path`orders/${orderId}/completion`, {
          pollingConfiguration: untilSettled,
        }).catch(ignoreNotFound),
    },
    completed: completedOrders(transport),
  };
};
