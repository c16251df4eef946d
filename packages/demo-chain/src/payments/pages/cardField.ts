import { paymentCards } from "../cards.ts";
import { fillOnTap } from "../connectors.ts";
import { html, Markup } from "./markup.ts";
import { textsIn } from "./texts.ts";

const inFours = (cardNumber: string) => cardNumber.replaceAll(/(?<=^(?:\d{4})+)(?=\d)/g, " ");

/** A field for a card number, with test cards below; a tap on one fills it in. */
export const cardField = (languageTag: string) => {
  const texts = textsIn(languageTag);
  return html` <label class="wx-label" for="card-number">${texts.cardNumber}</label>
    <input
      class="wx-input"
      id="card-number"
      name="cardNumber"
      inputmode="numeric"
      autocomplete="off"
      required
      pattern="${paymentCards.map(({ number }) => inFours(number).replaceAll(" ", " ?")).join("|")}"
      value="${inFours(paymentCards[0].number)}"
    />
    <p class="wx-help-text">${texts.cardsToTry}</p>
    ${paymentCards.map(
      ({ number, does }) =>
        html`<button
          class="wx-button wx-button--color-tertiary"
          type="button"
          value="${inFours(number)}"
        >
          ${inFours(number)} – ${texts[does]}
        </button>`,
    )}`;
};

/** Makes the test cards work on pages outside the app. */
export const fillingScript = new Markup(
  `<script>(${fillOnTap.toString()})(document.forms[0]);</script>`,
);
