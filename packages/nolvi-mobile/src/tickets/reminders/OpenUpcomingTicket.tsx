import { AutoOpenTicket } from "./AutoOpenTicket.ts";
import { useOpenOrderFromReminder } from "./useOpenOrderFromReminder.ts";
import { useUpcomingOrderSettings } from "./useUpcomingOrderSettings.ts";

/** For pages in place of Home: tickets open by themselves and by their reminders there, too. */
export const OpenUpcomingTicket = () => {
  useOpenOrderFromReminder(useUpcomingOrderSettings().isEnabled);
  return <AutoOpenTicket />;
};
OpenUpcomingTicket.displayName = "OpenUpcomingTicket";
