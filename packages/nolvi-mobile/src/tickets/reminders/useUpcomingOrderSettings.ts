import { useTicketsConfiguration } from "nolvi-mobile-core/settings";

/** Whether the app reminds guests of their showtimes, and how many minutes before. */
export const useUpcomingOrderSettings = () => {
  const {
    allowLocalNotificationsAndAutoOpenTicket: isAllowed,
    localNotificationAutoOpenTicketThreshold: leadMinutes = 0,
  } = useTicketsConfiguration().upcomingSessions;
  // A reminder at the start would be too late.
  return { isEnabled: Boolean(isAllowed) && leadMinutes > 0, leadMinutes };
};
