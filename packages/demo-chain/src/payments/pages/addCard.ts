/*
 * Shows members a page for adding a payment card and handles its form. The page is opened with the
 * member's token and a return address in the query; both travel on as hidden fields, because the
 * form is posted to an address that carries neither. The handler checks them again, saves the card
 * if asked to, and redirects the guest back in either case.
 */
import { randomUUID } from "node:crypto";
import type { Chain } from "../../chain/chain.ts";
import { operations, Refusal } from "../../chain/operations.ts";
import { check, oneOf, record, text } from "../../chain/shapes.ts";
import { createPaymentCard } from "../../members/paymentCards.ts";
import { requireMember } from "../../members/session.ts";
import { findCard } from "../cards.ts";
import { returnAddress } from "../returnAddress.ts";
import { cardField, fillingScript } from "./cardField.ts";
import { sendPage, sendTo } from "./frame.ts";
import { html } from "./markup.ts";
import { pageInLanguages } from "./pageInLanguages.ts";
import { textsIn } from "./texts.ts";

/** The app puts the member's whole token into the address, as JSON that is encoded twice. */
const memberTokenIn = (query: URLSearchParams): string => {
  // Reading the query undoes the first encoding and decodeURIComponent the second. A missing value
  // isn't valid JSON, so it ends in the same 401 as a malformed one.
  const sent = query.get("nolviMemberAuthToken") ?? "";
  try {
    return text(JSON.parse(decodeURIComponent(sent)).access_token, "access_token");
  } catch {
    throw new Refusal(401, { message: "Only members keep cards here." });
  }
};

const sendCardPage = (chain: Chain, query: URLSearchParams, languageTag: string) => {
  const texts = textsIn(languageTag);
  const memberToken = memberTokenIn(query);
  // Called for its check alone, before anything is drawn; the page doesn't need the member.
  requireMember(chain, { loyaltysessiontoken: memberToken });
  const back = returnAddress(query.get("redirectUrl"), "redirectUrl");
  return sendPage(chain, {
    languageTag,
    heading: texts.addCard,
    content: html`
      <input type="hidden" name="memberToken" value="${memberToken}" />
      <input type="hidden" name="redirectUrl" value="${back}" />
      ${cardField(languageTag)} ${fillingScript}
    `,
    action: "/web-shop/member/payment-cards",
    actions: html`
      <button class="wx-button wx-button--color-primary" name="decision" value="save">
        ${texts.save}
      </button>
      <button class="wx-button" name="decision" value="cancel" formnovalidate>
        ${texts.cancel}
      </button>
    `,
  });
};

/**
 * The fields match the names of the inputs and buttons on the page, so renaming one means changing
 * both. The decision is the value of the button that was pressed.
 */
interface CardForm {
  memberToken: string;
  redirectUrl: string;
  cardNumber: string;
  decision: "save" | "cancel";
}

const cardForm = record<CardForm>({
  memberToken: text,
  redirectUrl: returnAddress,
  cardNumber: text,
  decision: oneOf("save", "cancel"),
});

const monthsValid = 36;

const keepCardOperations = operations({
  "POST /web-shop/member/payment-cards": ({ chain, body }) => {
    const { memberToken, redirectUrl, cardNumber, decision } = check(body, cardForm);
    const entry = requireMember(chain, { loyaltysessiontoken: memberToken });
    // The cancel button skips the browser's validation, so the number may be anything then; it is
    // looked up only for saving.
    const card = decision === "save" ? findCard(cardNumber) : undefined;
    // A card that declines payments can't be saved either.
    if (card && card.does !== "declines")
      entry.paymentCards = [
        ...entry.paymentCards,
        createPaymentCard(chain, randomUUID(), card, monthsValid),
      ];
    // A declining card leads back just as a saved one does, so the guest gets no message here that
    // nothing was kept.
    return sendTo(redirectUrl);
  },
});

/**
 * The page exists per language, while its form is posted to a single address without one.
 */
export const addCardOperations = {
  ...pageInLanguages("member/payment-cards/add-payment-card/standalone/{channel}", sendCardPage),
  ...keepCardOperations,
};
