/*
 * Holds the default texts, icons and prop checks of the site item picker, and the types that
 * follow from them. The picker's shared defaults are spread first and extended here with texts and
 * icons for the cases in which food can't be delivered. The same text and icon objects feed both
 * the defaults and the schema, so a key added to one of them reaches both. The props type is
 * derived from the schema, which makes the schema the place to add or change a prop.
 */
import type { Ref } from "react";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import { displayTextValueSchema, refSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { orderCartDefaults } from "../cart/OrderCart.defaults.ts";
import { deliveryModeTexts } from "../deliveries/deliveryModeTexts.ts";
import { itemPickerDefaults } from "../items/picker/itemPickerDefaults.ts";
import {
  itemPickerChecks,
  itemPickerEvents,
  optionalItemPickerIcons,
} from "../items/settings/itemPickerSettings.ts";
import { unavailableItemTexts } from "./unavailableItemTexts.ts";

/**
 * What a parent gets through the ref, so that a button outside the picker can save the choice and
 * wait for the result.
 */
export interface SiteItemPickerHandle {
  /** Saves the chosen items, with an order for them if there is none. Returns whether that worked. */
  handleProceed: () => Promise<boolean>;
}

/**
 * Shared by the three messages for which waiting wouldn't help: no delivery at all, none for the
 * showtime, none for the seating area.
 */
const orderAtCounter = "Feel free to order food and drinks from a counter";

/**
 * SiteItemPickerMessage puts its keys together from a stem and an ending: inSeatItemDeliveryEnded
 * plus Title gives inSeatItemDeliveryEndedTitle. A renamed key must therefore keep that pattern,
 * and a new reason needs a title, a message and an icon.
 */
const displayText = {
  ...itemPickerDefaults.displayText,
  ...unavailableItemTexts,
  deliveryUnavailableTitle: "Delivery unavailable",
  deliveryUnavailableMessage: orderAtCounter,
  inSeatItemDeliveryNotAvailableForShowtimeTitle: "Delivery unavailable for this showtime",
  inSeatItemDeliveryNotAvailableForShowtimeMessage: orderAtCounter,
  inSeatItemDeliveryNotAvailableForAreaCategoryTitle: "Delivery unavailable in this seating area",
  inSeatItemDeliveryNotAvailableForAreaCategoryMessage: orderAtCounter,
  inSeatItemDeliveryNotStartedTitle: "Delivery not available yet",
  inSeatItemDeliveryNotStartedMessage:
    "Food and drinks will be available to order from ${inSeatItemDeliveryStartsAt|d|h:mm A}",
  inSeatItemDeliveryEndedTitle: "Delivery no longer available",
  inSeatItemDeliveryEndedMessage:
    "It's currently too close to the end of the movie to make an order. Feel free to order food and drinks from a counter on your way out if you're still hungry.",
  inSeatItemDeliveryMessageActionButtonLabel: "Return to home",
  pickupTabLabel: deliveryModeTexts.pickupTabLabel,
  removeItemButtonLabel: orderCartDefaults.displayText.removeItemButtonLabel,
};

const messageIcon = "item-info-message";

/**
 * The five reasons share one icon by default but have a key each, so that a host can replace them
 * one by one.
 */
const assets = {
  ...itemPickerDefaults.assets,
  deliveryUnavailableIconName: messageIcon,
  inSeatItemDeliveryNotAvailableForShowtimeIconName: messageIcon,
  inSeatItemDeliveryNotAvailableForAreaCategoryIconName: messageIcon,
  inSeatItemDeliveryNotStartedIconName: messageIcon,
  inSeatItemDeliveryEndedIconName: messageIcon,
};

export const siteItemPickerDefaults = {
  ...itemPickerDefaults,
  displayText,
  assets,
  ref: undefined,
};

const { fn, nonEmptyString, object, optional } = validators;

/**
 * The two casts on the ref change only its TypeScript type, so that the derived props name the
 * handle; the check made at run time is still refSchema.
 */
export const siteItemPickerSchema = object({
  /** By default that of the order. */
  siteId: optional(nonEmptyString),
  /** Tables in the cinema that have a menu of their own. */
  siteOrderLocationId: optional(nonEmptyString),
  ...itemPickerChecks,
  displayText: textsSchema(displayText, {
    inSeatItemDeliveryNotAvailableForShowtimeMessage: displayTextValueSchema,
    inSeatItemDeliveryNotAvailableForAreaCategoryMessage: displayTextValueSchema,
    inSeatItemDeliveryNotStartedMessage: displayTextValueSchema,
    inSeatItemDeliveryEndedMessage: displayTextValueSchema,
  }),
  assets: textsSchema(assets, optionalItemPickerIcons),
  events: object({
    ...itemPickerEvents,
    /** The message that delivery is not possible has a button only if this is given. */
    onInSeatItemDeliveryMessageActionButtonClick: optional(fn<() => void>()),
  }),
  ref: optional(refSchema as SchemaCheck as SchemaCheck<Ref<SiteItemPickerHandle>>),
});
export type SiteItemPickerProps = CheckedBy<typeof siteItemPickerSchema>;
