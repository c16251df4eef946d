/*
 * Serves the web shop's own card payment page and receives its form. Opening the page checks the
 * address to return to, begins a payment, and shows the order with a card field, or a closing page
 * if nothing can be paid. The form posts to the payment's own address, where paying goes through
 * payByCard and declining settles the payment at once. The guest then goes to the bank's question
 * or back to the return address.
 */
import type { Chain } from "../../chain/chain.ts";
import { operations, Refusal } from "../../chain/operations.ts";
import { check, oneOf, record, text } from "../../chain/shapes.ts";
import { findOrder } from "../../orders/orders.ts";
import { payByCard } from "../cardPayments.ts";
import { findCard } from "../cards.ts";
import { webPaymentMethods } from "../methods.ts";
import { returnAddress } from "../returnAddress.ts";
import { beginPayment, findPayment, settlePayment } from "../webPayments.ts";
import { cardField, fillingScript } from "./cardField.ts";
import { overPage } from "./decision.ts";
import { sendPage, sendTo } from "./frame.ts";
import { html } from "./markup.ts";
import { formatMoney } from "./money.ts";
import { orderSummary } from "./orderSummary.ts";
import { pageInLanguages } from "./pageInLanguages.ts";
import { textsIn } from "./texts.ts";

/** Undefined if there is nothing left to pay. */
const beginCardPayment = (chain: Chain, orderId: string, back: string, languageTag: string) => {
  try {
    // Cards are paid with the first method in the list, so its order matters here.
    const [method] = webPaymentMethods;
    return beginPayment(chain, orderId, { method, returnAddress: back, languageTag });
  } catch (error) {
    // Only a refusal means that the order can't be paid. Other errors are passed on, so that they
    // don't look like a finished order.
    if (error instanceof Refusal) return undefined;
    throw error;
  }
};

/** The app opens this page for card payments. Each visit starts a new payment, as in the app itself. */
const sendOrderPage = (chain: Chain, query: URLSearchParams, languageTag: string) => {
  // Both parameters are checked before a payment begins, because beginning one also extends the
  // order's expiry.
  const back = returnAddress(query.get("redirectUrl"), "redirectUrl");
  const orderId = text(query.get("orderId"), "orderId");
  const payment = beginCardPayment(chain, orderId, back, languageTag);
  const order = findOrder(chain, orderId)?.order;
  if (!payment || !order) return sendPage(chain, overPage(languageTag, back));
  const texts = textsIn(languageTag);
  return sendPage(chain, {
    languageTag,
    heading: texts.payByCard,
    content: html`${orderSummary(chain, order, languageTag)} ${cardField(languageTag)}
    ${fillingScript}`,
    action: `/web-shop/payments/${payment.id}`,
    actions: html` <button class="wx-button wx-button--color-primary" name="decision" value="pay">
        ${texts.pay} ${formatMoney(chain, payment.value, languageTag)}
      </button>
      <button class="wx-button" name="decision" value="decline" formnovalidate>
        ${texts.decline}
      </button>`,
  });
};

const decisionShape = record<{ cardNumber: string; decision: "pay" | "decline" }>({
  cardNumber: text,
  decision: oneOf("pay", "decline"),
});

const paymentOperations = operations({
  "POST /web-shop/payments/{paymentId}": ({ chain, path, body }) => {
    const payment = findPayment(chain, path.paymentId);
    const { cardNumber, decision } = check(body, decisionShape);
    if (decision === "pay") payByCard(chain, payment, findCard(cardNumber));
    else settlePayment(chain, payment, "Declined");
    // Read after the payment was tried: a card that asks the bank first leaves it pending, and any
    // other outcome sends the guest back.
    const isAskedByBank = payment.status === "Pending";
    return sendTo(
      isAskedByBank ? `/payment-provider/payments/${payment.id}` : payment.returnAddress,
    );
  },
});

export const webShopOperations = {
  ...pageInLanguages("order/payment/standalone/{channel}", sendOrderPage),
  ...paymentOperations,
};
