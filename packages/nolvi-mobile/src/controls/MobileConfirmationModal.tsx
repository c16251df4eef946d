import { IonAlert } from "@ionic/react";
import type { AlertButton } from "@ionic/react";
import { useEffect, useRef, useState } from "react";
import { clearNotifications, displayTextToString } from "ulk-domain/notifications";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { ConfirmationModalProps } from "ulk-ui/basics";
import { cssBlock, useI18n, useRunning } from "ulk-ui/frame";
import { useFooterContext } from "../context/FooterContext.ts";
import { buildAlertHeading } from "../frame/buildAlertHeading.ts";
import "../frame/alert.css";

const css = cssBlock("nm-confirmation-modal");

/** Ionic's roles for the buttons of an alert. */
const Role = { Cancel: "cancel", Secondary: "secondary", Backdrop: "backdrop" };

/** The buttons are disabled while onAccept runs: a double tap counts once. */
const useAnswers = (props: ConfirmationModalProps) => {
  const { cancelLabel, secondaryActionLabel, acceptLabel, onAccept, onSecondaryAction } = props;
  // A closed alert can still be tapped until it has faded out.
  const [isAcceptRunning, accept] = useRunning(props.show ? onAccept : undefined);
  const [, runSecondary] = useRunning(props.show ? onSecondaryAction : undefined);
  const buttons: AlertButton[] = [];
  if (cancelLabel) buttons.push({ text: cancelLabel, role: Role.Cancel });
  if (secondaryActionLabel && onSecondaryAction)
    buttons.push({
      text: secondaryActionLabel,
      role: Role.Secondary,
      handler: () => void runSecondary(),
    });
  if (acceptLabel && onAccept)
    buttons.push({
      text: acceptLabel,
      handler: () => {
        void accept();
        // The question stays until its owner has seen how that went.
        return false;
      },
    });
  const isBusy = isAcceptRunning || Boolean(props.isAccepting);
  const htmlAttributes = { disabled: isBusy };
  return { isBusy, buttons: buttons.map((button) => ({ ...button, htmlAttributes })) };
};

/**
 * An open question hides the page from screen readers, and with it what the answer has brought. So the
 * page shows its notifications anew when the question closes.
 */
const useNotificationsReadAfterwards = (show: boolean) => {
  const { setIsNotificationListEnabled } = useFooterContext();
  useEffect(() => {
    if (!show) return undefined;
    return () => {
      setIsNotificationListEnabled(false);
      // Both at once would change nothing.
      setTimeout(() => setIsNotificationListEnabled(true), 50);
    };
  }, [show, setIsNotificationListEnabled]);
};

const hideAlert = ({ currentTarget }: Event) => {
  const alert = currentTarget as HTMLIonAlertElement;
  alert.style.visibility = "hidden";
  if (!alert.isConnected) document.body.append(alert);
};
const removeAlert = ({ currentTarget }: Event) => {
  const alert = currentTarget as HTMLIonAlertElement;
  void alert.dismiss().then(() => alert.remove());
};

/**
 * Ionic opens an alert a few frames late, also when its page has gone by then. The question would stay for
 * ever, or an unseen one would keep the page from being scrolled and read out. So it opens hidden, and
 * closes, which Ionic does properly only within the document.
 */
const useLateOpeningClosed = () => {
  const ref = useRef<HTMLIonAlertElement>(null);
  useEffect(() => {
    const alert = ref.current;
    // A refresh only hides its page for a moment.
    alert?.removeEventListener("ionAlertWillPresent", hideAlert);
    alert?.removeEventListener("ionAlertDidPresent", removeAlert);
    return () => {
      alert?.addEventListener("ionAlertWillPresent", hideAlert);
      alert?.addEventListener("ionAlertDidPresent", removeAlert);
    };
  }, []);
  return ref;
};

const Question = (props: ConfirmationModalProps) => {
  const { show, heading, message, templateParameters = {}, canBeClosed = false, onCancel } = props;
  const i18n = useI18n();
  const { buttons, isBusy } = useAnswers(props);
  const mustBeAnswered = props.canBeClosed === false;
  const isCancellable = !mustBeAnswered && Boolean(onCancel) && !isBusy;
  useNotificationsReadAfterwards(show);
  return (
    <IonAlert
      ref={useLateOpeningClosed()}
      className={css.block({ isCancellable }, props.className)}
      isOpen={show}
      {...buildAlertHeading(displayTextToString(heading as DisplayTextLabel))}
      message={displayTextToString(i18n.displayTextLabel(message, templateParameters))}
      buttons={buttons}
      backdropDismiss={canBeClosed && !isBusy}
      onWillPresent={() => clearNotifications()}
      onDidPresent={({ target }) => {
        // Ionic opens it a frame late, also when the guest has gone on to another page by then.
        if (!show) void (target as HTMLIonAlertElement).dismiss();
      }}
      onWillDismiss={({ detail: { role } }) => {
        const isLeft = canBeClosed && (role === Role.Backdrop || role === Role.Secondary);
        if (role === Role.Cancel || isLeft) onCancel?.();
      }}
    />
  );
};
Question.displayName = "Question";

/** The app's confirmation, shown as an Ionic alert. Nearly every page has one that few guests ever see. */
export const MobileConfirmationModal = (props: ConfirmationModalProps) => {
  const [hasBeenShown, setHasBeenShown] = useState(props.show);
  if (props.show && !hasBeenShown) setHasBeenShown(true);
  return hasBeenShown && <Question {...props} />;
};
MobileConfirmationModal.displayName = "ConfirmationModal";
