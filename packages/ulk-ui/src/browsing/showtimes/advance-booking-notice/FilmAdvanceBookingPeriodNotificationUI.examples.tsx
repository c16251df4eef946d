/*
 * Shows the notice for a booking period open to everybody and for one that is a member reward,
 * using the default texts of the showtime picker.
 */
import type { BookingPeriodRestriction } from "ulk-domain/sales-api/contract";
import { showtimePickerDefaults } from "../picker/ShowtimePicker.defaults.ts";
import { FilmAdvanceBookingPeriodNotificationUI } from "./FilmAdvanceBookingPeriodNotificationUI.tsx";

const {
  advanceBookingPeriodForSiteNotificationFormat: messageFormat,
  advanceBookingPeriodForSiteTodayNotificationFormat: todayMessageFormat,
} = showtimePickerDefaults.displayText;

/**
 * The start lies far ahead because the notice disappears once it has passed. The restriction
 * doubles as id, which keeps the two notices apart.
 */
const notice = (restriction: BookingPeriodRestriction) => (
  <FilmAdvanceBookingPeriodNotificationUI
    id={restriction}
    bookingPeriod={{ startsAt: "2099-01-05T10:00:00Z", restriction, orderBookingModes: ["Paid"] }}
    displayText={{ messageFormat, todayMessageFormat }}
    templateParameters={{ siteName: "Kurhaus-Lichtspiele Bad Elmenhorst" }}
  />
);

export const filmAdvanceBookingPeriodNotificationUIExamples = {
  "For everybody": notice("None"),
  "For members with a reward": notice("MemberReward"),
};
