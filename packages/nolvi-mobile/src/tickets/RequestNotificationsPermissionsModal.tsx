/*
 * Puts a question of the app's own before the phone's permission request. It shows when the caller
 * wants it, the page is visible, the footer context allows it and no earlier answer is stored.
 * Either answer is stored and ends the asking; a yes goes on to the phone's request and then
 * schedules the reminders.
 */
import {
  getHasRequestedNotificationPermissions,
  requestNotificationPermission,
  setHasRequestedNotificationPermissions,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useSharedLanguageText } from "nolvi-mobile-core/settings";
import { use, useEffect, useState } from "react";
import { ConfirmationModal } from "ulk-ui/basics";
import { OptionalPart, PageVisibilityContext } from "ulk-ui/frame";
import { useFooterContext } from "../context/FooterContext.ts";
import { scheduleOrderReminders } from "./reminders/scheduleOrderReminders.ts";

interface PermissionProps {
  shouldRequestPermission: boolean;
}

const Question = ({ shouldRequestPermission }: PermissionProps) => {
  const { general, button } = useSharedLanguageText().components;
  const [isWanted, setIsWanted] = useState(false);
  // Another page may have asked since this one was left.
  const isPageVisible = use(PageVisibilityContext);
  // It may be the member's card, on its way to a scanner.
  const { isNotificationListEnabled: hasNoModal } = useFooterContext();
  const canAsk = shouldRequestPermission && isPageVisible && hasNoModal;
  // Each time canAsk turns true the stored flag is read anew. When it turns false the cleanup
  // hides an open question, which comes back later if it is still unanswered.
  useEffect(() => {
    if (!canAsk) return undefined;
    // The flag is read asynchronously, so its result may arrive after the cleanup and would open
    // the question on a page that was left.
    let isGone = false;
    void getHasRequestedNotificationPermissions().then((hasAsked) => {
      if (!isGone) setIsWanted(!hasAsked);
    });
    return () => {
      isGone = true;
      setIsWanted(false);
    };
  }, [canAsk]);

  const answer = async (isYes: boolean) => {
    setIsWanted(false);
    try {
      // Stored before the phone is asked, and for a no as well. If storing fails, the catch logs
      // it and neither the request nor the scheduling takes place.
      await setHasRequestedNotificationPermissions();
      if (!isYes) return;
      await requestNotificationPermission();
      await scheduleOrderReminders();
    } catch (error) {
      mobileCoreLogger.error("The guest's answer on reminders got lost.", error);
    }
  };
  return (
    <ConfirmationModal
      show={isWanted}
      canBeClosed={false}
      heading={general.notificationAccessPrompt}
      acceptLabel={button.yesLabel}
      onAccept={() => answer(true)}
      cancelLabel={button.noLabel}
      onCancel={() => void answer(false)}
    />
  );
};
Question.displayName = "Question";

/** Asks once whether the guest wants reminders, before the phone asks for its permission. */
export const RequestNotificationsPermissionsModal = (props: PermissionProps) => (
  <OptionalPart>
    <Question {...props} />
  </OptionalPart>
);
RequestNotificationsPermissionsModal.displayName = "RequestNotificationsPermissionsModal";
