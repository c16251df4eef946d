/*
 * Checks how a refusal by the server is put into words for the guest. Each case builds an order
 * error from item ids, turns it into a notification and compares the title and messages, with
 * names taken from the example menu. Together the cases show how the number of different items and
 * the missing modifiers decide the wording.
 */
import { OrderError, OrderErrorCode } from "ulk-domain/errors";
import { expect, it } from "vitest";
import { defaultGlobalConfig } from "../../frame/settings/defaultGlobalConfig.ts";
import { I18nFormatter } from "../../texts/I18nFormatter.ts";
import { storeExampleMenu } from "../items/exampleMenu.ts";
import { getItemSaveErrorNotification } from "./itemSaveNotifications.ts";
import { unavailableItemTexts } from "./unavailableItemTexts.ts";

// Has to run before the cases, since the errors carry only ids and the names come from this menu.
storeExampleMenu();
const i18n = new I18nFormatter("en", "Orla", defaultGlobalConfig.locale, "Inclusive");
const texts = { ...unavailableItemTexts, failedToSaveItemSelectionsMessage: "Sorry" };

// The same id twice counts as one item and gets the title with its name. An item left without
// modifiers it needs is named in the title, with the modifiers as messages; a lone optional
// modifier gets the general title.
it.each([
  {
    refused: "one item, twice",
    errors: ["fries", "fries"],
    title: "We're sold out of Fries, twice fried",
    messages: ["We've removed Fries, twice fried from your cart"],
  },
  {
    refused: "two items",
    errors: ["fries", "cola-small"],
    title: "Sorry, some items are not available so we've removed them from your cart",
    messages: ["Fries, twice fried", "Hafencola 0.3 l"],
  },
  {
    refused: "the modifiers that an item needs",
    errors: ["sea-salt", "rosemary"],
    modifiers: ["sea-salt", "rosemary"],
    incomplete: ["popcorn-large"],
    title:
      "The following options are not available so we've removed Popcorn, large, salted from your order. Please try again.",
    messages: ["Sea salt", "Rosmarin und Zitronenabrieb"],
  },
  {
    refused: "a modifier that an item can do without",
    errors: ["butter"],
    modifiers: ["butter"],
    title: "Sorry, some items are not available so we've removed them from your cart",
    messages: ["Melted butter"],
  },
])("tells the guest that $refused can't be had", (given) => {
  // Refused modifiers appear in both lists, among the availability errors and again by id; lists
  // that a case leaves out are empty.
  const error = new OrderError(OrderErrorCode.OrderItemsUnavailable, "", {
    itemAvailabilityErrors: given.errors.map((itemId) => ({
      itemId,
      status: "SoldOutIndefinitely",
    })),
    unavailableModifierIds: given.modifiers ?? [],
    itemsWithInsufficientModifiersIds: given.incomplete ?? [],
  });
  const { title, messages } = getItemSaveErrorNotification(texts, error, i18n);
  expect({ title, messages }).toEqual({ title: given.title, messages: given.messages });
});
