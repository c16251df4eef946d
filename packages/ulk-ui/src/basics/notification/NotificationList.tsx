import { observer } from "mobx-react-lite";
import { AnimatePresence } from "motion/react";
import * as m from "motion/react-m";
import { dismissNotification, getNotifications } from "ulk-domain/notifications";
import type { NotificationEntry } from "ulk-domain/notifications";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { publicComponent } from "../public-component/publicComponent.tsx";
import { NotificationUI } from "./NotificationUI.tsx";

const { fn, object, optional } = validators;

const schema = object({
  events: object({ onNotificationClosed: optional(fn<(id: string) => void>()) }),
});

const css = cssBlock("wx-notification-list");

const rise = {
  layout: true,
  initial: { opacity: 0, y: 60 },
  animate: { opacity: 1, y: 0 },
  exit: { opacity: 0 },
  transition: { type: "spring", damping: 15 },
} as const;

/** The most important notification, with the next one partly visible behind it. */
export const NotificationList = observer(({ events }: CheckedBy<typeof schema>) => {
  const { enableAnimations } = useAnimationConfig();
  const shown = getNotifications().slice(0, 2);
  const close = (entry: NotificationEntry) => {
    // One that is fading out has been closed already, and there may be a new one with its id.
    if (!getNotifications().includes(entry)) return;
    dismissNotification(entry.id);
    events.onNotificationClosed?.(entry.id);
  };
  return (
    <AnimatePresence>
      {shown.length > 0 && (
        <m.div
          className={css.block()}
          // Can also be used while a modal is open.
          data-react-aria-top-layer="true"
          exit={{ opacity: 0 }}
          transition={{ duration: enableAnimations ? 0.3 : 0 }}
        >
          <AnimatePresence>
            {shown.map((entry, index) => {
              const isTop = index === 0;
              return (
                <NotificationUI
                  key={`${entry.id}-${entry.addedAt}`}
                  {...entry}
                  autoDismiss={isTop && entry.autoDismiss}
                  wrapperClassName={css.element("notification", { top: isTop, peeking: !isTop })}
                  onCloseButtonClick={() => close(entry)}
                  motionProps={rise}
                />
              );
            })}
          </AnimatePresence>
        </m.div>
      )}
    </AnimatePresence>
  );
});
NotificationList.displayName = "NotificationList";

export const WexelNotificationListComponent = publicComponent(
  NotificationList,
  { events: {} },
  schema,
);
