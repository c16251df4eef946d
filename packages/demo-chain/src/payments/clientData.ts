/*
 * Builds the data with which the app loads a payment's scripts, draws its markup and sends back
 * the token. Method 1 gets the card connector, and other methods get the wallet.
 */
import type { EmbeddedPayment } from "ulk-domain/sales-api/contract";
import { paymentCards } from "./cards.ts";
import { cardField } from "./pages/cardField.ts";
import { html } from "./pages/markup.ts";
import { textsIn } from "./pages/texts.ts";
import type { WebPayment } from "./webPayments.ts";

/**
 * The order of the buttons matters: the wallet connector takes the first as pay and the second as
 * decline.
 */
const walletButtons = (languageTag: string, name: string) => {
  const texts = textsIn(languageTag);
  return html` <button
      class="wx-button wx-button--color-primary wx-button--full-width"
      type="button"
    >
      ${texts.payWith} ${name}
    </button>
    <button class="wx-button wx-button--color-tertiary" type="button">${texts.decline}</button>`;
};

/** What the app needs to draw the payment in a page of its own. */
export const clientDataOf = (
  { id, method, languageTag = "en" }: WebPayment,
  origin: string,
): EmbeddedPayment["clientData"] => {
  const provider = `${origin}/payment-provider`;
  const isCard = method.id === 1;
  // A wallet has no field for a number, so it gets that of the first test card, which pays.
  const parameters = isCard
    ? { markup: cardField(languageTag).text }
    : {
        markup: walletButtons(languageTag, method.name.text).text,
        cardNumber: paymentCards[0].number,
      };
  const connector = isCard ? "card" : "wallet";
  return {
    sdkScriptUrls: [`${provider}/scripts/sdk.js`],
    connectorScriptUrls: [`${provider}/scripts/${connector}.js`],
    connectorFunctionName: `orla-${connector}`,
    connectorParametersJson: JSON.stringify(parameters),
    completePaymentUrl: `${provider}/payments/${id}/token`,
    isPaymentButtonIncluded: !isCard,
  };
};
