import type { Chain } from "../../chain/chain.ts";
import { findOrder } from "../../orders/orders.ts";
import { isOpen } from "../webPayments.ts";
import type { WebPayment } from "../webPayments.ts";
import type { Page } from "./frame.ts";
import { html } from "./markup.ts";
import { orderSummary } from "./orderSummary.ts";
import { textsIn } from "./texts.ts";

/** For guests whose order has expired or is paid already. */
export const overPage = (languageTag: string, returnAddress: string | undefined): Page => {
  const texts = textsIn(languageTag);
  return {
    languageTag,
    heading: texts.over,
    content: html`<p>${texts.overDetails}</p>`,
    actions: html`${returnAddress && html`<a class="wx-button" href="${returnAddress}">${texts.back}</a>`}`,
  };
};

/** The page on which a guest confirms or declines a payment, at a provider or the card's bank. */
export const decisionPage = (chain: Chain, payment: WebPayment, origin: string): Page => {
  const { id, method, languageTag = "en", returnAddress, orderId } = payment;
  const order = findOrder(chain, orderId)?.order;
  if (order?.status !== "InProgress" || !isOpen(payment))
    return overPage(languageTag, returnAddress);
  const texts = textsIn(languageTag);
  const isBank = method.type === "Embedded";
  return {
    languageTag,
    heading: isBank ? texts.askedByBank : `${texts.payWith} ${method.name.text}`,
    content: orderSummary(chain, order, languageTag),
    // An absolute address, as the app may show this markup in its own page.
    action: `${origin}/payment-provider/payments/${id}`,
    actions: html` <button class="wx-button wx-button--color-primary" name="decision" value="pay">
        ${texts.pay}
      </button>
      <button class="wx-button" name="decision" value="decline">${texts.decline}</button>
      ${!isBank && html`<button class="wx-button wx-button--color-tertiary" name="decision" value="leave">${texts.back}</button>`}`,
  };
};
