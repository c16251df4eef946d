/*
 * Plays the payment provider: it serves the connector scripts, swaps card numbers for tokens, and
 * shows and receives the guest's decision. The app can post a card token for a payment, and the
 * result is read from the payment's status once payByCard has run. A payment with its own page is
 * opened with GET, which makes it pending, and is ended by the POST from that page. Either way the
 * payment object is shared state, changed in place.
 */
import { HttpResponse, operations, Refusal } from "../../chain/operations.ts";
import { callInPage, sendScript } from "../../chain/pageScript.ts";
import { check, oneOf, record, text } from "../../chain/shapes.ts";
import { payByCard } from "../cardPayments.ts";
import { createCardToken, findCard, takeCardToken } from "../cards.ts";
import {
  fillOnTap,
  installCardConnector,
  installSdk,
  installWalletConnector,
} from "../connectors.ts";
import { findPayment, settlePayment, startPayment } from "../webPayments.ts";
import { decisionPage } from "./decision.ts";
import { pageMarkup, sendPage, sendTo } from "./frame.ts";

/** A token in the address tells the app that the guest has confirmed or declined. */
const withToken = (address: string | undefined, token: string) => {
  if (!address) return undefined;
  const withIt = new URL(address);
  // Replaces a token that the address already has, and keeps its other parameters.
  withIt.searchParams.set("token", token);
  return withIt.href;
};

export const providerOperations = operations({
  "GET /payment-provider/scripts/sdk.js": ({ origin }) =>
    sendScript(callInPage(installSdk, fillOnTap, `${origin}/payment-provider/tokens`)),
  "GET /payment-provider/scripts/card.js": () =>
    sendScript(callInPage(installCardConnector, "orla-card")),
  "GET /payment-provider/scripts/wallet.js": () =>
    sendScript(callInPage(installWalletConnector, "orla-wallet")),

  "POST /payment-provider/tokens": ({ chain, body }) => {
    const { cardNumber } = check(body, record<{ cardNumber: string }>({ cardNumber: text }));
    return { token: createCardToken(chain, findCard(cardNumber)) };
  },

  /** Receives the connector's token from the app. If the bank asks first, its page replaces the app's. */
  "POST /payment-provider/payments/{paymentId}/token": ({ chain, path, body, origin }) => {
    const payment = findPayment(chain, path.paymentId);
    const { token } = check(body, record<{ token: string }>({ token: text }));
    const card = takeCardToken(chain, token);
    if (!card) throw new Refusal(400, { message: "This token is not known." });
    // The outcome is left in payment.status, so the checks below must come after this call.
    payByCard(chain, payment, card);
    if (payment.status === "Pending") {
      const page = pageMarkup(chain, decisionPage(chain, payment, origin));
      // Without a Location, as the browser would follow it and the app couldn't read the page.
      return new HttpResponse(page, { "Content-Type": "text/html; charset=utf-8" }, 302);
    }
    if (payment.status === "Declined") throw new Refusal(400, { message: "Declined." });
    return { status: payment.status };
  },

  "GET /payment-provider/payments/{paymentId}": ({ chain, path, origin }) => {
    const payment = findPayment(chain, path.paymentId);
    // Opening the page again changes nothing, as only a payment that is not started becomes
    // pending.
    startPayment(payment);
    return sendPage(chain, decisionPage(chain, payment, origin));
  },

  "POST /payment-provider/payments/{paymentId}": ({ chain, path, body }) => {
    const payment = findPayment(chain, path.paymentId);
    const { decision } = check(
      body,
      record<{ decision: string }>({ decision: oneOf("pay", "decline", "leave") }),
    );
    // Leaving the page counts as declining. A payment that has already ended keeps its status.
    settlePayment(chain, payment, decision === "pay" ? "Completed" : "Declined");
    const { id, method, returnAddress } = payment;
    // A guest who leaves goes back without a token, so the app isn't told of a decision.
    const needsToken = method.type === "Redirect" && decision !== "leave";
    return sendTo(needsToken ? withToken(returnAddress, id) : returnAddress);
  },
});
