import { useTicketsConfiguration } from "nolvi-mobile-core/settings";

const reader = { contentName: "UpcomingOrders" };

/** Whether the app reminds guests of their showtimes, and how many minutes before. */
export const useUpcomingOrderSettings = () => {
  const { upcomingSessions } = useTicketsConfiguration(reader);
  return {
    isEnabled: upcomingSessions.allowLocalNotificationsAndAutoOpenTicket,
    leadMinutes: upcomingSessions.localNotificationAutoOpenTicketThreshold,
  };
};
