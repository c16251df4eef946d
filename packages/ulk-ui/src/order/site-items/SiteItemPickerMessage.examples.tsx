/*
 * Sample drawings of the message that replaces the menu, built from the picker's defaults and an
 * example order context.
 */
import { createExampleContext } from "../deliveries/exampleContexts.ts";
import { siteItemPickerDefaults } from "./SiteItemPicker.defaults.ts";
import { SiteItemPickerMessage } from "./SiteItemPickerMessage.tsx";

/**
 * The handler does nothing, but it has to be given, as the message has no button without one.
 */
const message = (messageKey: Parameters<typeof SiteItemPickerMessage>[0]["messageKey"]) => (
  <SiteItemPickerMessage
    {...siteItemPickerDefaults}
    events={{ onInSeatItemDeliveryMessageActionButtonClick: () => {} }}
    messageKey={messageKey}
    context={createExampleContext()}
  />
);

export const siteItemPickerMessageExamples = {
  "Nothing is delivered": message("deliveryUnavailable"),
  "Too late": message("inSeatItemDeliveryEnded"),
};
