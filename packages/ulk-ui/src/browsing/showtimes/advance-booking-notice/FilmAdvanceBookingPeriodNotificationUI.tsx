/*
 * Draws a notice for a booking period that hasn't started, and nothing for one that has or for a
 * missing one. The restriction decides on the title and the date on the message, while the start
 * time goes into the message as a template parameter.
 */
import { observer } from "mobx-react-lite";
import { isMemberRewardBookingPeriod, isToday } from "ulk-domain/browsing";
import { NotificationType } from "ulk-domain/notifications";
import { hasPassed } from "ulk-domain/records";
import type { AdvanceBookingPeriod } from "ulk-domain/sales-api/contract";
import { NotificationUI } from "../../../basics/notification/NotificationUI.tsx";
import { useUlkContext } from "../../../frame/useUlkContext.ts";

interface FilmAdvanceBookingPeriodNotificationUIProps {
  id: string;
  /**
   * May be undefined, so callers needn't check for a period first.
   */
  bookingPeriod?: AdvanceBookingPeriod;
  /** The start is "${startsAt}" in both. */
  displayText: { messageFormat: string; todayMessageFormat: string };
  /**
   * Further values for the message, such as `siteName`. A `startsAt` in here is overridden by that
   * of the booking period.
   */
  templateParameters?: object;
}

/**
 * Turns off both the action and the close button; as the notice isn't dismissed automatically
 * either, it stays while the period lies ahead.
 */
const noButton = { show: false };

/** Says when tickets go on sale, until they do. */
export const FilmAdvanceBookingPeriodNotificationUI = observer(
  (props: FilmAdvanceBookingPeriodNotificationUIProps) => {
    const { id, bookingPeriod, displayText, templateParameters } = props;
    const { assets, displayText: globalText } = useUlkContext();
    if (!bookingPeriod || hasPassed(bookingPeriod.startsAt)) return null;
    const { startsAt } = bookingPeriod;
    // Only a member reward period has a title. On the day of the start the message for today is
    // used.
    return (
      <NotificationUI
        id={id}
        type={NotificationType.Error}
        title={
          isMemberRewardBookingPeriod(bookingPeriod)
            ? globalText.member.rewardExclusiveLabel
            : undefined
        }
        messages={[isToday(startsAt) ? displayText.todayMessageFormat : displayText.messageFormat]}
        templateParameters={{ ...templateParameters, startsAt }}
        iconName={assets.advanceBookingPeriodNotificationIconName}
        autoDismiss={false}
        actionButton={noButton}
        closeButton={noButton}
        wrapperClassName="wx-film-advance-booking-period-notification"
      />
    );
  },
);
FilmAdvanceBookingPeriodNotificationUI.displayName = "FilmAdvanceBookingPeriodNotificationUI";
