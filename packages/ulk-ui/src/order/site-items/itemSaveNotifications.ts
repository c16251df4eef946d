/*
 * Turns a failed save of the cart into one notification for the guest. The error code picks the
 * case: refused items, unavailable discounts, or a general message for anything else. For refused
 * items the error data is boiled down to names, which decide between a text about one item and a
 * list of everything concerned.
 */
import { OrderError, OrderErrorCode } from "ulk-domain/errors";
import type { NotificationDetails } from "ulk-domain/notifications";
import type { UnavailableItems } from "ulk-domain/order/items";
import { toKebabCase } from "ulk-domain/records";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import { itemPickerErrorId } from "../items/settings/itemPickerErrorId.ts";
import { getItemNames } from "./getItemNames.ts";
import type { unavailableItemTexts } from "./unavailableItemTexts.ts";

type Texts = typeof unavailableItemTexts & { failedToSaveItemSelectionsMessage: string };

/**
 * Exported so that useProceed can dismiss this message before a new attempt.
 */
export const failedToSaveId = itemPickerErrorId("failed-to-save-item-selection");

/** What the till refused. It has been taken out of the cart already, so the guest can go on. */
const getUnavailableItemsNotification = (
  texts: Texts,
  unavailable: UnavailableItems,
  i18n: I18nFormatter,
) => {
  const { itemsWithInsufficientModifiersIds, unavailableModifierIds } = unavailable;
  const modifierNames = getItemNames(unavailableModifierIds, i18n);
  const incompleteNames = getItemNames(itemsWithInsufficientModifiersIds, i18n);
  // Modifiers are listed by their own names, and an item may be reported more than once, so both
  // are filtered here. With errors for A, A and M, where M is an unavailable modifier, only the
  // first A is left.
  const errors = unavailable.itemAvailabilityErrors.filter(
    ({ itemId }, index, all) =>
      !unavailableModifierIds.includes(itemId) &&
      all.findIndex((other) => other.itemId === itemId) === index,
  );
  const names = getItemNames(
    errors.map(({ itemId }) => itemId),
    i18n,
  );
  const [error] = errors;

  // No item was refused itself, but one lacks modifiers it needs: the title names that item and
  // the messages name the modifiers.
  if (!error && incompleteNames.length === 1) {
    const [itemName] = incompleteNames;
    return {
      id: itemPickerErrorId("item-unavailable-modifiers-unavailable"),
      title: i18n.template(texts.itemUnavailableSomeModifiersUnavailableTitle, { itemName }),
      messages: modifierNames,
    };
  }
  // The texts have room for one name, so exactly one error and one name are required; two refused
  // items go to the list below.
  if (error && errors.length === 1 && names.length === 1) {
    const [itemName] = names;
    return {
      id: itemPickerErrorId(`item-unavailable-${toKebabCase(error.status)}`),
      title: i18n.template(texts[`itemUnavailable${error.status}Title`], { itemName }),
      messages: [i18n.template(texts[`itemUnavailable${error.status}Message`], { itemName })],
    };
  }
  return {
    id: itemPickerErrorId("multiple-items-unavailable"),
    title: texts.multipleItemsUnavailableTitle,
    messages: [...names, ...incompleteNames, ...modifierNames],
  };
};

/** Why the cart could not be saved, and what has been done about it. */
export const getItemSaveErrorNotification = (
  texts: Texts,
  error: unknown,
  i18n: I18nFormatter,
): NotificationDetails => {
  // A thrown value that is no OrderError has no code here and so ends in the general message.
  const { errorCode, errorData } = error instanceof OrderError ? error : {};
  if (errorCode === OrderErrorCode.OrderItemsUnavailable && errorData)
    return {
      ...getUnavailableItemsNotification(texts, errorData as UnavailableItems, i18n),
      autoDismiss: false,
    };
  if (errorCode === OrderErrorCode.DiscountsUnavailable)
    return {
      id: itemPickerErrorId("discounts-unavailable"),
      messages: [texts.errorDiscountsUnavailableMessage],
    };
  return { id: failedToSaveId, messages: [texts.failedToSaveItemSelectionsMessage] };
};
