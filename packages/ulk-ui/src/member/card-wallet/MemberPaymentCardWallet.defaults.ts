/*
 * Defines what an app can set on the card wallet: its config, texts, icons and events, each with a
 * default and a check. The schema is built partly from the defaults, and the props type is derived
 * from the schema, so a new setting belongs in both. Most checks come from the shared validators;
 * the list of card types has its own, because its ids must also be unique.
 */
import type { Order } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import { displayTextValueSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";

/**
 * Ties the type found on a saved card to the name and icon that the wallet has for it.
 */
interface CardType {
  /** As the payment provider names it. */
  id: string;
  label: string;
  iconName: string;
}

/**
 * The ids are kept apart from the labels, as the two can differ: "MasterCard" is the id,
 * "Mastercard" the label.
 */
const cardTypes: readonly CardType[] = [
  { id: "MasterCard", label: "Mastercard", iconName: "mastercard-logo" },
  { id: "Maestro", label: "Maestro", iconName: "maestro-logo" },
  { id: "American Express", label: "American Express", iconName: "amex-logo" },
  { id: "Visa", label: "Visa", iconName: "visa-logo" },
];

/**
 * Ends both messages about changing the card. Those are template literals, so this text is put in
 * when the module loads, while the escaped reactivationPrice placeholder stays in the string and
 * is filled when the message is shown.
 */
const reacceptText = "To proceed you need to reaccept our terms and conditions.";

/**
 * With these defaults members can remove cards, but the buttons for adding a card and for changing
 * the subscription's card stay hidden until an app turns them on. Most placeholders are in plain
 * quotes; in a template literal they need a backslash, or JavaScript would try to fill them at
 * once. The events are empty because every handler is optional.
 */
export const memberPaymentCardWalletDefaults = {
  config: {
    addPaymentCardButton: { show: false },
    cardTypes,
    canRemoveCards: true,
    changeSubscriptionPaymentCardButton: { show: false },
  },
  displayText: {
    addCardButtonLabel: "Add credit card",
    cardNumberFormat: "Ending in ${cardLastFourDigits}",
    cardExpiryDateLabel: "EXP: ${expiringMonth}/${expiringYear}",
    expiredCardLabel: "Expired",
    removeCardPromptTitle: "Remove card",
    removeCardPromptMessage:
      "Are you sure you want to remove the card ending in ${cardLastFourDigits} from your card wallet?\nNote: Pending transactions for this card will still be processed even after you remove it.",
    removeCardPromptConfirmButtonLabel: "Remove",
    unableToRemoveSubscriptionPaymentCardPromptTitle: "Cannot remove subscription payment card",
    unableToRemoveFutureSubscriptionPaymentCardPromptMessage:
      "You can't remove this payment card as it is the selected payment method for your upcoming ${subscriptionName} subscription.",
    unableToRemoveSubscriptionPaymentCardPromptMessage:
      "You can't remove this payment card as it is the selected payment method for your ${subscriptionName} subscription.",
    unableToRemoveSubscriptionPaymentCardPromptAcceptButtonLabel: "Ok",
    promptCancelButtonLabel: "Cancel",
    removeCardFailedMessage: "Failed to remove this payment method.",
    removeCardSucceededMessage: "We've removed this payment method.",
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser to try loading your card wallet again.",
    changeSubscriptionPaymentCardButtonLabel: "Change subscription payment card",
    changeSubscriptionPaymentCardFailedMessage:
      "Failed to change your subscription payment card. Please try again.",
    changeSubscriptionPaymentCardPromptAcceptButtonLabel: "Reaccept terms",
    changeSubscriptionPaymentCardPromptTitle: "Change subscription payment card",
    changeSubscriptionPaymentCardWithFrozenSubscriptionPromptTitle:
      "Reactivate frozen subscription",
    changeSubscriptionPaymentCardWithFrozenSubscriptionPromptMessage: `Your subscription is currently frozen as your last payment failed. By reactivating your subscription you will be immediately charged \${reactivationPrice|c} to re-enable your benefits, and your card will be saved for future billing.\n${reacceptText}`,
    changeSubscriptionPaymentCardPromptMessage: `Your new payment card will be authorised for future billing of your subscription. \n${reacceptText}`,
  },
  assets: {
    failedToLoadDataIconName: "generic-error-message",
    addCardButtonIconName: "plus-circle",
    removeCardButtonIconName: "trash",
    defaultCardIconName: "credit-card",
    expiredCardIconName: "credit-card-strike",
  },
  events: {},
};

const { array, boolean, fn, nonEmptyString, object, optional } = validators;

/**
 * Checks the shape only: at least one entry, and no empty id, label or icon name. An app therefore
 * can't pass an empty list to do without card types.
 */
const isCardTypeList = array({
  minLength: 1,
  items: object({ id: nonEmptyString, label: nonEmptyString, iconName: nonEmptyString }),
});

/**
 * Adds to the shape check that no id occurs twice, as an id has to lead to one label and icon. It
 * follows the contract of the other checks: it returns whether the value is good and tells the
 * reason through report.
 */
const cardTypesSchema: SchemaCheck<readonly CardType[]> = (value, report, path) => {
  // Has to come first: the cast and the map below rely on a real list of objects with ids. The
  // shape check has been given report, so nothing is reported again here.
  if (!isCardTypeList(value, report, path)) return false;
  const ids = (value as readonly CardType[]).map(({ id }) => id);
  // An id is a duplicate if its first position isn't its own. For Visa, Maestro, Visa the third
  // has index 2 but indexOf gives 0, so "Visa" is found. Ids can't be empty or undefined by now,
  // so undefined clearly means that there is no duplicate.
  const duplicate = ids.find((id, index) => ids.indexOf(id) !== index);
  if (duplicate === undefined) return true;
  // Names the first repeated id only; further ones show up once this one is corrected.
  report(`${path} invalid. Cannot provide duplicate value '${duplicate}' for 'id'.`);
  return false;
};

/**
 * Shared by the two buttons that an app can show or hide.
 */
const button = object({ show: boolean() });

/**
 * The texts are checked against the keys of the defaults, and those listed in the second argument
 * get displayTextValueSchema as their own check. They are the longer messages; a new one that
 * needs the same treatment has to be added to that list by its exact key. Handlers are wrapped in
 * optional, which is what lets the default events be an empty object.
 */
export const memberPaymentCardWalletSchema = object({
  config: object({
    addPaymentCardButton: button,
    /** What cards of other types are called is up to the payment provider. */
    cardTypes: cardTypesSchema,
    canRemoveCards: boolean(),
    changeSubscriptionPaymentCardButton: button,
  }),
  displayText: textsSchema(memberPaymentCardWalletDefaults.displayText, {
    removeCardPromptMessage: displayTextValueSchema,
    unableToRemoveFutureSubscriptionPaymentCardPromptMessage: displayTextValueSchema,
    unableToRemoveSubscriptionPaymentCardPromptMessage: displayTextValueSchema,
    removeCardFailedMessage: displayTextValueSchema,
    removeCardSucceededMessage: displayTextValueSchema,
    failedToLoadDataMessage: displayTextValueSchema,
    changeSubscriptionPaymentCardWithFrozenSubscriptionPromptMessage: displayTextValueSchema,
    changeSubscriptionPaymentCardPromptMessage: displayTextValueSchema,
  }),
  assets: textsSchema(memberPaymentCardWalletDefaults.assets),
  events: object({
    onAddPaymentCardButtonClicked: optional(fn<() => void>()),
    onChangeSubscriptionPaymentCardPromptAcceptButtonClicked: optional(fn<() => void>()),
    /** Gets the order that reactivates the subscription. */
    onChangeSubscriptionPaymentCardWithFrozenSubscriptionPromptAcceptButtonClicked:
      optional(fn<(order: Order) => void>()),
  }),
});
/**
 * The handlers' signatures come along from the type arguments of fn, so the reactivation handler
 * is known to get an Order.
 */
export type MemberPaymentCardWalletProps = CheckedBy<typeof memberPaymentCardWalletSchema>;
