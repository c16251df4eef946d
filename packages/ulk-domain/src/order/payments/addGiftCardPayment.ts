import { OrderErrorCode } from "../../errors/OrderError.ts";
import { AddGiftCardErrorCode } from "../../sales-api/contract/errors/orders.ts";
import { OrderPaymentType } from "../../sales-api/contract/payments.ts";
import type { GiftCardCredentials } from "../../sales-api/contract/payments.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { OrderPart } from "../../stores/orderStates.ts";
import { findAdded } from "../lifecycle/findAdded.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import { assertOrderReady } from "./assertOrderReady.ts";
import { changePayments } from "./changePayments.ts";
import { assertPaymentArgument, giftCardCredentialsSchema } from "./paymentSchemas.ts";

const errorCodes = {
  [AddGiftCardErrorCode.InvalidCardNumberOrPin]: OrderErrorCode.GiftCardCredentialsInvalid,
  [AddGiftCardErrorCode.Expired]: OrderErrorCode.GiftCardExpired,
  [AddGiftCardErrorCode.InsufficientBalance]: OrderErrorCode.InsufficientGiftCardBalance,
  [AddGiftCardErrorCode.AlreadyAdded]: OrderErrorCode.GiftCardAlreadyAdded,
};

const task = "Cannot add gift card payment";

/** Pays as much of the order as the gift card covers, also with one that has paid a part already. */
export const addGiftCardPayment = (credentials: GiftCardCredentials) =>
  runOrderAction({
    name: "add-order-gift-card-payment",
    task,
    guard: assertOrderCreated,
    check: () =>
      assertPaymentArgument(
        credentials,
        giftCardCredentialsSchema,
        "OrderGiftCardPaymentCreate",
        "Cannot add gift card payment. Details provided are invalid.",
      ),
    // The server refuses a card whose payment the app doesn't know yet, and says why.
    prepare: (order) => assertOrderReady(order, task, OrderPart.Payments),
    call: ({ id }) => ulkapiClient.instance.v1.orders.payments.giftCard.add(id, credentials),
    findResult: ({ order }, before) => findAdded(before.payments, order.payments),
    errorCodes,
    store: (added) =>
      changePayments(
        ({ type, maskedCardNumber }) =>
          type === OrderPaymentType.GiftCard &&
          // Two cards without numbers aren't the same card.
          Boolean(maskedCardNumber) &&
          maskedCardNumber === added.maskedCardNumber,
        added,
      ),
  });
