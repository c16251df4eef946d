/*
 * Tells the guest why no order can be made here, and offers what can still be done. The message
 * type selects the title, description and icon from the settings. The props that come with a type
 * add the rest: `onRetry` brings a retry button, and a booking period supplies the date for the
 * description. The app's own action button is the primary one unless it stands beside the retry
 * button.
 */
import { observer } from "mobx-react-lite";
import { isToday } from "ulk-domain/browsing";
import type { AdvanceBookingPeriod } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Message } from "../../basics/message/Message.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import type { StandardOrderContextMessageSettings } from "./StandardOrderContext.defaults.ts";

/**
 * Keys and values are the same words, so the type made from the keys below also fits the values.
 */
export const StandardOrderContextMessageType = {
  FailedToLoadData: "FailedToLoadData",
  FutureAdvanceBookingPeriod: "FutureAdvanceBookingPeriod",
  NoShowtimeForScreen: "NoShowtimeForScreen",
  /** This guest can't book it, now or later. */
  ShowtimeUnavailable: "ShowtimeUnavailable",
} as const;
export type StandardOrderContextMessageType = keyof typeof StandardOrderContextMessageType;

/**
 * Binds to each type the props that it needs, so that TypeScript demands a booking period where
 * one is shown and knows of it inside the `switch`.
 */
type MessageReason =
  | { messageType: "FutureAdvanceBookingPeriod"; bookingPeriod: AdvanceBookingPeriod }
  | { messageType: "FailedToLoadData"; isReloading?: boolean; onRetry?: () => unknown }
  | { messageType: "NoShowtimeForScreen" | "ShowtimeUnavailable" };

type StandardOrderContextMessageProps = StandardOrderContextMessageSettings & MessageReason;

const css = cssBlock("wx-standard-order-context-message");

const getStandardOrderContextMessageContent = (props: StandardOrderContextMessageProps) => {
  const { displayText, assets } = props;
  switch (props.messageType) {
    // A period that starts later today gets a text of its own, and one that starts tomorrow gets
    // the general one. Both can name the start, which the component fills in.
    case StandardOrderContextMessageType.FutureAdvanceBookingPeriod:
      return {
        title: displayText.futureAdvanceBookingPeriodTitle,
        description: isToday(props.bookingPeriod.startsAt)
          ? displayText.futureAdvanceBookingPeriodTodayMessage
          : displayText.futureAdvanceBookingPeriodMessage,
        iconName: assets.futureAdvanceBookingPeriodIconName,
      };
    case StandardOrderContextMessageType.NoShowtimeForScreen:
      return {
        title: displayText.noShowtimeForScreenTitle,
        description: displayText.noShowtimeForScreenMessage,
        iconName: assets.noShowtimeForScreenIconName,
      };
    // Has the title and icon of the case above but no description, so the component finds
    // undefined there.
    case StandardOrderContextMessageType.ShowtimeUnavailable:
      return {
        title: displayText.noShowtimeForScreenTitle,
        iconName: assets.noShowtimeForScreenIconName,
      };
    // `FailedToLoadData` comes here. As the default it also gives the function a result in every
    // case.
    default:
      return {
        title: displayText.failedToLoadDataTitle,
        description: displayText.failedToLoadDataMessage,
        iconName: assets.failedToLoadDataIconName,
      };
  }
};

/** Shown instead of an order page whose order can't be made now. */
export const StandardOrderContextMessage = observer((props: StandardOrderContextMessageProps) => {
  const { displayText, events } = props;
  const { failedToLoad } = useDisplayText();
  const i18n = useI18n();
  const { description, ...content } = getStandardOrderContextMessageContent(props);
  // Asks whether the prop was passed, not whether it has a value, so an `onRetry` of undefined
  // still brings the button.
  const canRetry = "onRetry" in props;
  // Undefined for the types without a period, whose texts have no start to name.
  const bookingPeriodStartsAt = "bookingPeriod" in props ? props.bookingPeriod.startsAt : undefined;
  return (
    <Message
      {...content}
      className={css.block()}
      description={i18n.displayTextLabel(description, { bookingPeriodStartsAt })}
      isError
    >
      {canRetry && (
        <Button
          className="wx-button--full-width"
          label={failedToLoad.retryButtonLabel}
          loading={props.isReloading}
          onClick={props.onRetry}
        />
      )}
      {events.onMessageActionButtonClicked && (
        <Button
          className="wx-button--full-width"
          color={canRetry ? ButtonColor.Tertiary : ButtonColor.Primary}
          label={displayText.messageActionButtonLabel}
          onClick={() => events.onMessageActionButtonClicked?.()}
        />
      )}
    </Message>
  );
});
StandardOrderContextMessage.displayName = "StandardOrderContextMessage";
