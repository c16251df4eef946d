import { OrderError, OrderErrorCode } from "../../errors/OrderError.ts";
import { AddGiftCardErrorCode } from "../../sales-api/contract/errors/orders.ts";
import { OrderPaymentType } from "../../sales-api/contract/payments.ts";
import type { GiftCardCredentials, OrderPayment } from "../../sales-api/contract/payments.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { OrderPart } from "../../stores/orderStates.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderPayments, isPaymentReduced } from "../contents/orderPayments.ts";
import { findAdded } from "../lifecycle/findAdded.ts";
import { runInProgress } from "../lifecycle/inProgressActions.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import { isPaymentRequired } from "../totals/orderTotal.ts";
import { assertOrderReady } from "./assertOrderReady.ts";
import { changePayments } from "./changePayments.ts";
import { assertPaymentArgument, giftCardCredentialsSchema } from "./paymentSchemas.ts";
import { removeOrderPayment } from "./removeOrderPayment.ts";

const errorCodes = {
  [AddGiftCardErrorCode.InvalidCardNumberOrPin]: OrderErrorCode.GiftCardCredentialsInvalid,
  [AddGiftCardErrorCode.Expired]: OrderErrorCode.GiftCardExpired,
  [AddGiftCardErrorCode.InsufficientBalance]: OrderErrorCode.InsufficientGiftCardBalance,
  [AddGiftCardErrorCode.AlreadyAdded]: OrderErrorCode.GiftCardAlreadyAdded,
};

const task = "Cannot add gift card payment";
const name = "add-order-gift-card-payment";

const add = (credentials: GiftCardCredentials) =>
  runOrderAction({
    name,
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
    store: (added) => {
      changePayments(
        ({ type, maskedCardNumber }) =>
          type === OrderPaymentType.GiftCard &&
          // Two cards without numbers aren't the same card.
          Boolean(maskedCardNumber) &&
          maskedCardNumber === added.maskedCardNumber,
        added,
      );
      const { data } = stores.order;
      if (isPaymentRequired())
        data.emptyCardPaymentIds = [...(data.emptyCardPaymentIds ?? []), added.id];
    },
  });

/** The payment that the server means when it says that the card is added already; undefined if it can be several. */
const findEarlierPayment = ({ cardNumber }: GiftCardCredentials) => {
  const payments = (getOrderPayments() ?? []).filter(({ type, maskedCardNumber }) => {
    const [lastDigits = ""] = /\d*$/.exec(maskedCardNumber ?? "") ?? [];
    return type === OrderPaymentType.GiftCard && cardNumber.endsWith(lastDigits);
  });
  return payments.length === 1 ? payments[0] : undefined;
};

/** Also one that was empty, if the server has given it some money back as the order has cost less for a moment. */
const canPayMore = ({ id }: OrderPayment) =>
  isPaymentReduced(id) || !stores.order.data.emptyCardPaymentIds?.includes(id);

/**
 * Pays as much of the order as the gift card covers. The server takes a card once. So one that could pay more by now,
 * as the order has changed since, is removed and added anew.
 */
export const addGiftCardPayment = (credentials: GiftCardCredentials) =>
  runInProgress(name, async () => {
    try {
      return await add(credentials);
    } catch (error) {
      const isAlreadyAdded =
        error instanceof OrderError && error.errorCode === OrderErrorCode.GiftCardAlreadyAdded;
      const earlier = isAlreadyAdded ? findEarlierPayment(credentials) : undefined;
      if (!earlier || !canPayMore(earlier)) throw error;
      await removeOrderPayment(earlier.id);
      const payment = await add(credentials);
      if (payment.value <= earlier.value) throw error;
      return payment;
    }
  });
