/*
 * Shows the first two entries of the app's notification store and closes them. As an observer it
 * renders again when the store changes; the order is the one `getNotifications` returns. Only the
 * top entry may count down, so the one behind gets its full time after moving up. Closing removes
 * the entry from the store first and then tells the host page through `events`. The animation
 * library may not be there, and then the same notifications are drawn without motion.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import type { ReactNode } from "react";
import { dismissNotification, getNotifications, NotificationType } from "ulk-domain/notifications";
import type { NotificationEntry } from "ulk-domain/notifications";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationLibrary } from "../../frame/useAnimationLibrary.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { publicComponent } from "../public-component/publicComponent.tsx";
import { NotificationUI } from "./NotificationUI.tsx";

const { fn, object, optional } = validators;

const schema = object({
  events: object({ onNotificationClosed: optional(fn<(id: string) => void>()) }),
});

const css = cssBlock("wx-notification-list");

/**
 * `layout` makes a notification glide to its new place when the one in front of it goes.
 */
const rise = {
  layout: true,
  initial: { opacity: 0, y: 60 },
  animate: { opacity: 1, y: 0 },
  exit: { opacity: 0 },
  transition: { type: "spring", damping: 15 },
} as const;

/** Whether screen readers know the region: they miss what comes together with it. */
const useIsRegionKnown = () => {
  const [isKnown, setIsKnown] = useState(false);
  // The first render leaves the region empty. Notifications follow 100 ms later, as a change that
  // screen readers announce.
  useEffect(() => {
    const timer = setTimeout(() => setIsKnown(true), 100);
    return () => clearTimeout(timer);
  }, []);
  return isKnown;
};

/**
 * Rendered even with nothing to show, as it has to be on the page before the first notification
 * is.
 */
const Region = ({ hasAlert, children }: { hasAlert: boolean; children: ReactNode }) => (
  <div
    className={css.element("region")}
    // An alert would be read twice.
    aria-live={hasAlert ? "off" : "polite"}
    // Can also be used while a modal is open.
    data-react-aria-top-layer="true"
  >
    {children}
  </div>
);

/** The most important notification, with the next one partly visible behind it. */
export const NotificationList = observer(({ events }: CheckedBy<typeof schema>) => {
  const { enableAnimations } = useAnimationConfig();
  // The hook is called on every render, as its result is the condition and not a branch. The
  // second entry is the one that peeks out.
  const shown = useIsRegionKnown() ? getNotifications().slice(0, 2) : [];
  const isShown = shown.length > 0;
  const hasAlert = shown[0]?.type === NotificationType.Error;
  const animationLibrary = useAnimationLibrary(isShown);
  const library = enableAnimations ? animationLibrary : undefined;
  const close = (entry: NotificationEntry) => {
    // One that is fading out has been closed already, and there may be a new one with its id.
    if (!getNotifications().includes(entry)) return;
    // The entry is out of the store before the handler runs, so a handler that adds a notification
    // with the same id doesn't lose it again.
    dismissNotification(entry.id);
    events.onNotificationClosed?.(entry.id);
  };
  // `addedAt` in the key gives a notification that is added again under its old id a new element,
  // while the old one can still fade out. Values after `{...entry}` replace those of the entry:
  // the second one never closes automatically, whatever it asks for.
  const notifications = shown.map((entry, index) => {
    const isTop = index === 0;
    return (
      <NotificationUI
        key={`${entry.id}-${entry.addedAt}`}
        {...entry}
        autoDismiss={isTop && entry.autoDismiss}
        wrapperClassName={css.element("notification", { top: isTop, peeking: !isTop })}
        onCloseButtonClick={() => close(entry)}
        Frame={library?.motion.div}
        frameProps={library && rise}
      />
    );
  });
  // Both branches have `Region` at their root, so React keeps its element when the library
  // arrives, and screen readers keep the region they know.
  if (!library)
    return (
      <Region hasAlert={hasAlert}>
        {isShown && <div className={css.block()}>{notifications}</div>}
      </Region>
    );
  const { AnimatePresence, motion } = library;
  // The inner `AnimatePresence` keeps a single notification until it has faded. When the last one
  // goes, the whole block goes with it, and the outer one keeps that for its 0.3 seconds.
  return (
    <Region hasAlert={hasAlert}>
      <AnimatePresence>
        {isShown && (
          <motion.div className={css.block()} exit={{ opacity: 0 }} transition={{ duration: 0.3 }}>
            <AnimatePresence>{notifications}</AnimatePresence>
          </motion.div>
        )}
      </AnimatePresence>
    </Region>
  );
});
NotificationList.displayName = "NotificationList";

/**
 * The empty `events` is needed if the host page passes none: `close` reads a property of it
 * without checking the object.
 */
export const WexelNotificationListComponent = publicComponent(
  NotificationList,
  { events: {} },
  schema,
);
