/*
 * Decides whether a message has to replace the menu, and draws it. The first function turns the
 * state of the order context into a key, or undefined when the menu may be shown; the component
 * then uses that key as the stem for its title, text and icon. Times in the text follow the
 * cinema's time zone, not that of the guest's device.
 */
import { getInSeatDeliveryWindow, getSite } from "ulk-domain/browsing";
import { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { InSeatDeliveryUnavailableReason } from "ulk-domain/seats";
import { LoadingState } from "ulk-domain/stores";
import { Button } from "../../basics/button/Button.tsx";
import { Message } from "../../basics/message/Message.tsx";
import { useI18n } from "../../frame/useUlkContext.ts";
import { ButtonColor, IconPosition } from "../../frame/vocabulary.ts";
import type { useStandardOrderContext } from "../context/StandardOrderContextValue.ts";
import { getInSeatDeliveryProblem } from "../deliveries/getInSeatDeliveryProblem.ts";
import type { SiteItemPickerProps } from "./SiteItemPicker.defaults.ts";

type OrderContext = ReturnType<typeof useStandardOrderContext>;

/** What the keys of a message's texts and of its icon begin with. */
const messageKeys = {
  [InSeatDeliveryUnavailableReason.NotAvailableForShowtime]:
    "inSeatItemDeliveryNotAvailableForShowtime",
  [InSeatDeliveryUnavailableReason.NotAvailableForAreaCategory]:
    "inSeatItemDeliveryNotAvailableForAreaCategory",
  [InSeatDeliveryUnavailableReason.NotStarted]: "inSeatItemDeliveryNotStarted",
  [InSeatDeliveryUnavailableReason.Ended]: "inSeatItemDeliveryEnded",
  [InSeatDeliveryUnavailableReason.NotApplicable]: "deliveryUnavailable",
} as const;

/**
 * Built from the values above, so TypeScript can check that each stem has its texts and icon in
 * the defaults.
 */
type MessageKey = (typeof messageKeys)[keyof typeof messageKeys];

/** Why nothing can be delivered, if that is what the guest has chosen. */
export const findDeliveryMessage = (context: OrderContext): MessageKey | undefined => {
  // Until the context has loaded successfully nothing is known about delivery, so no reason is
  // given.
  if (!context.type || context.loadingState !== LoadingState.Success) return undefined;
  const { mode, deliveryOption, enableDeliveryModePreview } = context.itemDeliveries;
  // Pickup needs no message, and in preview mode the menu stays visible even if delivery isn't
  // possible.
  if (mode !== ItemDeliveryMode.Delivery || enableDeliveryModePreview) return undefined;
  // Checked before the seat and the time, which matter only once there is a delivery option.
  if (!deliveryOption) return "deliveryUnavailable";
  const problem = getInSeatDeliveryProblem(context);
  // No problem means undefined, and so the menu. NotStarted, for example, gives
  // inSeatItemDeliveryNotStarted, for which the component reads the text under
  // inSeatItemDeliveryNotStartedMessage.
  return problem && messageKeys[problem];
};

interface SiteItemPickerMessageProps extends Pick<
  SiteItemPickerProps,
  "displayText" | "assets" | "events"
> {
  messageKey: MessageKey;
  context: OrderContext;
}

/** Shown instead of the menu. */
export const SiteItemPickerMessage = (props: SiteItemPickerMessageProps) => {
  const { messageKey, context, displayText, assets, events } = props;
  const i18n = useI18n();
  const showtime = context.type && context.showtime;
  // This local name hides the browser's global window for the rest of the function.
  const window = showtime && getInSeatDeliveryWindow(showtime);
  // Stays undefined without a showtime or a delivery window. Only the text for a delivery that
  // hasn't started uses it by default.
  const inSeatItemDeliveryStartsAt = window && new Date(window.start);
  // The fallback to an empty object lets the destructuring work when the site isn't found; the
  // zone is then undefined.
  const { ianaTimeZoneName } = (showtime && getSite(showtime.siteId)) ?? {};
  const { onInSeatItemDeliveryMessageActionButtonClick: onClick } = events;
  return (
    <Message
      className="wx-site-item-picker-message"
      iconName={assets[`${messageKey}IconName`]}
      title={displayText[`${messageKey}Title`]}
      description={i18n.displayTextLabel(
        displayText[`${messageKey}Message`],
        { inSeatItemDeliveryStartsAt },
        { date: { ianaTimeZoneName } },
      )}
    >
      {onClick && (
        <Button
          className="wx-button--full-width"
          color={ButtonColor.Primary}
          iconPosition={IconPosition.Right}
          label={displayText.inSeatItemDeliveryMessageActionButtonLabel}
          onClick={onClick}
        />
      )}
    </Message>
  );
};
SiteItemPickerMessage.displayName = "SiteItemPickerMessage";
