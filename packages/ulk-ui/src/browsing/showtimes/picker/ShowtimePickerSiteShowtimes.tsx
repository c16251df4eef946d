/*
 * Draws a cinema's showtimes of one film as one list or as a list for each date. Attributes that
 * the showtimes have in common are set apart above the lists, which get their ids as hidden so
 * that they aren't repeated at each showtime. A notice above the lists is given the first pending
 * booking period. A click goes to the picker's handler, or raises an error message if the booking
 * period of that showtime is still pending.
 */
import { observer } from "mobx-react-lite";
import {
  getAttributesByIds,
  getFirstPendingBookingPeriod,
  getPendingBookingPeriod,
  isToday,
} from "ulk-domain/browsing";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import { groupBy } from "ulk-domain/records";
import type { Showtime, Site } from "ulk-domain/sales-api/contract";
import { AttributeList } from "../../../basics/attributes/AttributeList.tsx";
import { getCommonAttributes } from "../../../basics/attributes/attributeKinds.ts";
import { notificationId } from "../../../basics/notification/notificationId.ts";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useAssets, useI18n } from "../../../frame/useUlkContext.ts";
import { FilmAdvanceBookingPeriodNotificationUI } from "../advance-booking-notice/FilmAdvanceBookingPeriodNotificationUI.tsx";
import { ShowtimeList } from "../list/ShowtimeList.tsx";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";

const css = cssBlock("wx-showtime-picker-site");

/**
 * Needs both ids, as a cinema can appear under several films and a film at several cinemas. Film
 * 12 at cinema 3 gives a last part of booking-period-12-3.
 */
const bookingPeriodNotificationId = (filmId: string, siteId: string) =>
  notificationId("showtime-picker", NotificationType.Error, `booking-period-${filmId}-${siteId}`);

/** Opens a showtime, or says from when it can be booked. */
const useOpenShowtime = (siteName: string, id: string) => {
  // This hook and the two below must run before the return without a handler, so that their order
  // doesn't depend on whether the picker has one.
  const { displayText, events } = useShowtimePicker();
  const { advanceBookingPeriodNotificationIconName: iconName } = useAssets();
  const i18n = useI18n();
  const { onShowtimeClicked } = events;
  // Without a handler the showtime's link opens its address.
  if (!onShowtimeClicked) return undefined;
  return (showtime: Showtime) => {
    // Looked up at the click and not while drawing, so the answer is the one that holds at that
    // moment.
    const period = getPendingBookingPeriod(showtime.id);
    // No pending period means that nothing holds the booking back, so the picker's handler takes
    // over.
    if (!period) {
      onShowtimeClicked(showtime);
      return;
    }
    const { startsAt } = period;
    // Both formats get the same parameters, the cinema's name and the start, so either text may
    // use both.
    const format = isToday(startsAt)
      ? displayText.showtimeUnavailableAdvanceBookingPeriodTodayNotificationFormat
      : displayText.showtimeUnavailableAdvanceBookingPeriodNotificationFormat;
    const message = i18n.template(format, { siteName, startsAt });
    // The id is the one that the notice above the lists is given, so both belong to the same film
    // and cinema.
    showErrorNotification({ id, iconName, messages: [message] });
  };
};

interface ShowtimePickerSiteShowtimesProps {
  site: Site;
  filmId: string;
  showtimes: readonly Showtime[];
}

/** A cinema's showtimes of a film, with what they have in common. */
export const ShowtimePickerSiteShowtimes = observer((props: ShowtimePickerSiteShowtimesProps) => {
  // The cinema's block draws this only if there is at least one showtime. An empty array would
  // give no list at all.
  const { site, filmId, showtimes } = props;
  const { config, displayText, cdnOptions, groupShowtimesByDate } = useShowtimePicker();
  const i18n = useI18n();
  const siteName = i18n.translatable(site.name);
  const id = bookingPeriodNotificationId(filmId, site.id);
  const openShowtime = useOpenShowtime(siteName, id);
  // Worked out over all showtimes before they are split by date, so each list hides the same
  // attributes. If A is common and B isn't, A is shown once above the lists and B stays with its
  // showtimes.
  const commonAttributes = getCommonAttributes(
    showtimes.map(({ attributeIds }) => getAttributesByIds(attributeIds)),
  );
  // Without grouping by date each showtime gets the same key, which makes one list. With it, five
  // showtimes on two business dates make two lists, each with its date in the heading.
  const lists = groupBy(showtimes, ({ schedule }) =>
    groupShowtimesByDate ? schedule.businessDate : "",
  );
  return (
    <>
      {commonAttributes.length > 0 && (
        <div className={css.element("common-attributes")}>
          <AttributeList
            heading={displayText.commonAttributesListLabel}
            attributes={commonAttributes}
            iconCdnOptions={cdnOptions.attributeIcon}
          />
        </div>
      )}
      <FilmAdvanceBookingPeriodNotificationUI
        id={id}
        bookingPeriod={getFirstPendingBookingPeriod(showtimes)}
        displayText={{
          messageFormat: displayText.advanceBookingPeriodForSiteNotificationFormat,
          todayMessageFormat: displayText.advanceBookingPeriodForSiteTodayNotificationFormat,
        }}
        templateParameters={{ siteName }}
      />
      {[...lists].map(([businessDate, showtimesOfList]) => (
        <ShowtimeList
          key={businessDate}
          showtimes={showtimesOfList}
          hiddenAttributeIds={commonAttributes.map((attribute) => attribute.id)}
          ianaTimeZoneName={site.ianaTimeZoneName}
          displayText={{
            ...displayText,
            heading:
              businessDate && i18n.template(displayText.businessDateFormat, { businessDate }),
          }}
          config={{ ...config, headingLevel: config.showtimeList.dateHeadingLevel }}
          cdnOptions={cdnOptions}
          onShowtimeClicked={openShowtime}
        />
      ))}
    </>
  );
});
ShowtimePickerSiteShowtimes.displayName = "ShowtimePickerSiteShowtimes";
