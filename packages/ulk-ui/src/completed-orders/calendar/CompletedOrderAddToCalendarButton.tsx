/*
 * Fetches a calendar file for the order on a click, then gives it to the event handler or, without
 * one, offers it as a download. A failure on the way ends in an error notification.
 */
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import { fetchCalendarFile } from "ulk-domain/order/completion";
import { Button } from "../../basics/button/Button.tsx";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { offerDownload } from "../settings/offerDownload.ts";

const css = cssBlock("wx-completed-order-add-to-calendar-button");
const noticeSource = "complete-order-add-to-calendar-button";

/** Puts the visit into the guest's calendar. */
export const CompletedOrderAddToCalendarButton = () => {
  const { order, displayText, assets, events } = useCompletedOrderComponent();
  // The fetch and the handler are both awaited in here, so the button's loading state can cover
  // the two.
  const [isLoading, addToCalendar] = useRunning(async () => {
    try {
      const file = await fetchCalendarFile(order.id);
      // A handler replaces the download, it doesn't add to it. It is awaited so that its failure
      // is caught below too and shown like a failed fetch.
      if (events.onAddToCalendar) await events.onAddToCalendar(file);
      else offerDownload(file, "calendar-event.ics");
    } catch (error) {
      // The id is made of fixed parts, so repeated failures of this button share one id.
      showErrorNotification(
        {
          id: notificationId(noticeSource, NotificationType.Error, "add-to-calendar"),
          title: displayText.addToCalendarFailedErrorTitle,
          messages: [displayText.addToCalendarFailedErrorMessage],
        },
        error,
      );
    }
  });
  return (
    <Button
      className={css.block()}
      color={ButtonColor.Tertiary}
      label={displayText.addToCalendarButtonLabel}
      iconName={assets.addToCalendarButtonIconName}
      loading={isLoading}
      onClick={addToCalendar}
    />
  );
};
CompletedOrderAddToCalendarButton.displayName = "CompletedOrderAddToCalendarButton";
