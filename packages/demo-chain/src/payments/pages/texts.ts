/**
 * Holds the wording of the payment pages in English and French, and picks one set by language tag.
 * English is both the fallback and the model for the type that the other set must follow.
 */
const english = {
  payByCard: "Pay by card",
  addCard: "Add a card",
  payWith: "Pay with",
  askedByBank: "Your bank asks: is this you?",
  toPay: "To pay",
  paid: "Paid",
  cardNumber: "Card number",
  cardsToTry: "Cards to try",
  pays: "pays",
  declines: "is declined",
  asks: "asks your bank first",
  pay: "Pay",
  decline: "Decline",
  save: "Save card",
  cancel: "Cancel",
  back: "Back to the cinema",
  over: "There is nothing to pay",
  overDetails: "Your order is paid, or your time for it is over. No money was taken here.",
};

/**
 * A text added to the English set must be added to the French one too, or it won't compile.
 */
type PageTexts = typeof english;

const french: PageTexts = {
  payByCard: "Payer par carte",
  addCard: "Ajouter une carte",
  payWith: "Payer avec",
  askedByBank: "Votre banque demande : est-ce bien vous ?",
  toPay: "À payer",
  paid: "Payé",
  cardNumber: "Numéro de carte",
  cardsToTry: "Cartes à essayer",
  pays: "paie",
  declines: "est refusée",
  asks: "demande d’abord à la banque",
  pay: "Payer",
  decline: "Refuser",
  save: "Enregistrer la carte",
  cancel: "Annuler",
  back: "Retour au cinéma",
  over: "Il n’y a rien à payer",
  overDetails: "La commande est payée, ou le temps est écoulé. Rien n’a été débité ici.",
};

const byLanguage: Record<string, PageTexts> = { en: english, fr: french };

/**
 * Tags must match exactly, so fr-FR gets English.
 */
export const textsIn = (languageTag: string) => byLanguage[languageTag] ?? english;
