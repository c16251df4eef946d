/*
 * Keeps the phone's reminders in step with the settings, the texts and the stored orders. Each
 * change of these hands a full set of settings to the scheduler, which queues the runs and
 * replaces the earlier reminders.
 */
import { isAndroid, watchStoredOrders } from "nolvi-mobile-core/device";
import { useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { useEffect } from "react";
import { useI18n } from "ulk-ui/frame";
import { useAppConfigContext } from "../../context/AppConfigContext.ts";
import { scheduleOrderReminders } from "./scheduleOrderReminders.ts";
import { useUpcomingOrderSettings } from "./useUpcomingOrderSettings.ts";

/** Reminds the guest shortly before each showtime. */
export const useOrderReminders = () => {
  const { isEnabled, leadMinutes } = useUpcomingOrderSettings();
  const { localNotifications: texts } = useTicketsLanguageText().components;
  const { appName } = useAppConfigContext().appInfo;
  const i18n = useI18n();
  useEffect(() => {
    // Also runs when reminders are disabled: the scheduler then cancels those already set and adds
    // none.
    const schedule = () =>
      void scheduleOrderReminders({
        isEnabled,
        leadMinutes,
        // Called once for each reminder as it is scheduled, so the wording is fixed from then on;
        // that is why new texts must schedule again.
        getTexts: (film) => {
          const movie = film ? i18n.translatable(film.title) : "";
          const fill = (format: string) =>
            i18n.template(format, { movie, mins: leadMinutes, appName });
          return isAndroid()
            ? {
                title: fill(texts.livingTicketNotificationHeadingAndroid),
                body: fill(texts.livingTicketNotificationBodyAndroid),
              }
            : { title: appName, body: fill(texts.livingTicketNotificationBodyIos) };
        },
      });
    schedule();
    return watchStoredOrders(schedule);
  }, [isEnabled, leadMinutes, texts, appName, i18n]);
};
