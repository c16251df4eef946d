import { IonContent, IonFooter, IonHeader, IonModal, IonToolbar } from "@ionic/react";
import { useIsKeyboardVisible, useIsOffline } from "nolvi-mobile-core/device";
import { useEffect, useState } from "react";
import { createPortal } from "react-dom";
import {
  clearNotifications,
  dismissNotification,
  displayTextToString,
  getNotifications,
  NotificationType,
} from "ulk-domain/notifications";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { isRenderableNode, WexelNotificationListComponent } from "ulk-ui/basics";
import type { ModalProps } from "ulk-ui/basics";
import { cssBlock, useAccessibilityText } from "ulk-ui/frame";
import { useFooterContext } from "../context/FooterContext.ts";
import { AppBar } from "../frame/AppBar.tsx";
import { NetworkConnectionStatusBanner } from "../frame/NetworkConnectionStatusBanner.tsx";
import { useIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { DismissalIndicator } from "./DismissalIndicator.tsx";
import { ModalContent } from "./ModalContent.tsx";
import type { ModalPadding } from "./ModalContent.tsx";
import "./MobileModal.css";

interface MobileModalProps extends ModalProps {
  padding?: ModalPadding;
}

const css = cssBlock("nm-modal");

/** A swipe closes the modal or leaves it open: there is no position in between. */
const breakpoints = [0, 1];

/** How the ids begin of notifications in a modal that the page below should show too, as it does successes. */
const notificationsForPage = [
  "completed-order-refund-modal-",
  "deal-voucher-form-warning-",
  "order-corrected",
];

const dismissOwnNotifications = () => {
  for (const { id, type } of getNotifications()) {
    const isForPage = notificationsForPage.some((beginning) => id.startsWith(beginning));
    if (type !== NotificationType.Success && !isForPage) dismissNotification(id);
  }
};

/** What names a dialog. One without a heading says what its main button does. */
const namedBy = ["h2", "ion-footer button", "[type='submit']"];

/** Ionic reads the dialog's label only once, when there may be none yet. */
const setDialogLabel = (modal: HTMLElement) => {
  const name = namedBy.map((selector) => modal.querySelector(selector)?.textContent).find(Boolean);
  modal.shadowRoot?.querySelector("[role='dialog']")?.setAttribute("aria-label", name ?? "");
};

/** The component that shows the modal can always close it. */
const canOnlyOwnerDismiss = async (_data: unknown, role?: string) => role === undefined;

const ModalDialog = (props: MobileModalProps) => {
  const { heading, header, footer, padding, children, onClose } = props;
  const { modalCloseButtonAriaLabel } = useAccessibilityText();
  const isKeyboardVisible = useIsKeyboardVisible();
  const isFooterVisible = !useIsOffline() && Boolean(footer);
  return (
    <>
      <IonHeader mode="md" className={css.element("header", {}, "ion-no-border")}>
        <AppBar
          className={css.element("app-bar")}
          headingLevel={2}
          heading={
            isRenderableNode(heading) ? heading : displayTextToString(heading as DisplayTextLabel)
          }
          isTransitionAnimationCompleted={useIsTransitionAnimationCompleted()}
        >
          <DismissalIndicator
            className={css.element("dismissal-indicator")}
            label={modalCloseButtonAriaLabel}
            onDismissed={onClose}
          />
        </AppBar>
      </IonHeader>
      <IonContent>
        <ModalContent padding={padding} isFooterVisible={isFooterVisible}>
          {header && <div className={css.element("header")}>{header}</div>}
          {children}
        </ModalContent>
      </IonContent>
      <div className={css.element("notification-wrapper")}>
        <WexelNotificationListComponent />
      </div>
      <NetworkConnectionStatusBanner />
      {isFooterVisible && (
        <IonFooter className={css.element("footer", {}, "ion-no-border")}>
          <IonToolbar className={css.element("footer-toolbar", { isKeyboardVisible })}>
            <div className={css.element("footer-toolbar-wrapper")}>{footer}</div>
          </IonToolbar>
        </IonFooter>
      )}
    </>
  );
};

const openList = ".wx-dropdown__popover";

/**
 * Ionic takes the focus into the modal when this has slid in. A guest may have been quicker, and opened a list,
 * which closes without the focus.
 */
const keepOpenList = (modal: HTMLIonModalElement) => {
  if (!document.querySelector(openList)) return;
  modal.keyboardClose = false;
  queueMicrotask(() => {
    modal.keyboardClose = true;
  });
};

/**
 * A list that opens from a field lies outside of the modal. Ionic, which listens on the document, would take the
 * focus away from it, and with it the guest's search.
 */
const useFocusInLists = (isOpen: boolean) =>
  useEffect(() => {
    if (!isOpen) return undefined;
    const keepFocus = (event: FocusEvent) => {
      if (event.target instanceof Element && event.target.closest(openList))
        event.stopPropagation();
    };
    window.addEventListener("focus", keepFocus, true);
    return () => window.removeEventListener("focus", keepFocus, true);
  }, [isOpen]);

/** The app's modal. It slides up from the bottom and can be swiped away. */
export const MobileModal = (props: MobileModalProps) => {
  const { show, onOpen, onClose, onAfterClose, canBeClosed = true, className } = props;
  const { setIsNotificationListEnabled } = useFooterContext();
  useEffect(() => {
    if (!show) return undefined;
    setIsNotificationListEnabled(false);
    return () => setIsNotificationListEnabled(true);
  }, [show, setIsNotificationListEnabled]);
  useFocusInLists(show);

  // Keeps its content while it closes: its owner may have cleared that already.
  const [shown, setShown] = useState(props);
  if (show && shown !== props) setShown(props);

  // Rendered inside Ionic's modal, not below it: there Ionic would open no further one.
  const [place, setPlace] = useState<HTMLElement | null>(null);
  return (
    <>
      <IonModal
        mode="ios"
        className={css.block({}, className)}
        isOpen={show}
        breakpoints={breakpoints}
        initialBreakpoint={1}
        handle={false}
        canDismiss={canBeClosed || canOnlyOwnerDismiss}
        onWillPresent={() => clearNotifications()}
        onDidPresent={({ target }) => {
          setDialogLabel(target as HTMLElement);
          keepOpenList(target as HTMLIonModalElement);
          onOpen?.();
        }}
        // Not when it has closed: by then the page may have one of its own.
        onWillDismiss={dismissOwnNotifications}
        onDidDismiss={() => {
          onClose?.();
          // Its owner may now remove it, but Ionic has yet to put it back to where React looks for it.
          setTimeout(() => onAfterClose?.());
        }}
      >
        <div ref={setPlace} className={css.element("place")} />
      </IonModal>
      {place && createPortal(<ModalDialog {...shown} />, place)}
    </>
  );
};
MobileModal.displayName = "MobileModal";
