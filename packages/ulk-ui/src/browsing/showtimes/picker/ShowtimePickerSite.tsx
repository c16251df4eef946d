import { observer } from "mobx-react-lite";
import {
  getAttributesByIds,
  getFirstPendingBookingPeriod,
  getPendingBookingPeriod,
  getSite,
  isToday,
} from "ulk-domain/browsing";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import { groupBy } from "ulk-domain/records";
import type { Showtime, Site } from "ulk-domain/sales-api/contract";
import { AttributeList } from "../../../basics/attributes/AttributeList.tsx";
import { getCommonAttributes } from "../../../basics/attributes/attributeKinds.ts";
import { DisplayText } from "../../../basics/display-text/DisplayText.tsx";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { notificationId } from "../../../basics/notification/notificationId.ts";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useAssets, useI18n } from "../../../frame/useUlkContext.ts";
import { FilmAdvanceBookingPeriodNotificationUI } from "../advance-booking-notice/FilmAdvanceBookingPeriodNotificationUI.tsx";
import { ShowtimeList } from "../list/ShowtimeList.tsx";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";

interface ShowtimePickerSiteProps {
  siteId: string;
  filmId: string;
  /** Of this film at this cinema. */
  showtimes: readonly Showtime[];
}

const css = cssBlock("wx-showtime-picker-site");
const detailsCss = cssBlock("wx-showtime-picker-site-details");

const bookingPeriodNotificationId = (filmId: string, siteId: string) =>
  notificationId("showtime-picker", NotificationType.Error, `booking-period-${filmId}-${siteId}`);

const SiteDetails = ({ site }: { site: Site }) => {
  const { filmDetails, siteDetails } = useShowtimePicker().config;
  const siteName = useI18n().translatable(site.name);
  if (!siteDetails.headingLevel) return null;
  return (
    <div className={detailsCss.block({ withoutFilmDetails: !filmDetails.show })}>
      <Heading level={siteDetails.headingLevel} className={detailsCss.element("heading")}>
        {siteName}
      </Heading>
    </div>
  );
};

/** Opens a showtime, or says from when it can be booked. */
const useShowtimeClick = (siteName: string, id: string) => {
  const { displayText, events } = useShowtimePicker();
  const { advanceBookingPeriodNotificationIconName: iconName } = useAssets();
  const i18n = useI18n();
  return (showtime: Showtime) => {
    const period = getPendingBookingPeriod(showtime.id);
    if (!period) {
      events.onShowtimeClicked?.(showtime);
      return;
    }
    const { startsAt } = period;
    const format = isToday(startsAt)
      ? displayText.showtimeUnavailableAdvanceBookingPeriodTodayNotificationFormat
      : displayText.showtimeUnavailableAdvanceBookingPeriodNotificationFormat;
    const message = i18n.template(format, { siteName, startsAt });
    showErrorNotification({ id, iconName, messages: [message] });
  };
};

interface SiteShowtimesProps {
  site: Site;
  showtimes: readonly Showtime[];
  notificationId: string;
}

const SiteShowtimes = observer((props: SiteShowtimesProps) => {
  const { site, showtimes, notificationId: id } = props;
  const { config, displayText, cdnOptions, groupShowtimesByDate } = useShowtimePicker();
  const i18n = useI18n();
  const siteName = i18n.translatable(site.name);
  const openShowtime = useShowtimeClick(siteName, id);
  const commonAttributes = getCommonAttributes(
    showtimes.map(({ attributeIds }) => getAttributesByIds(attributeIds)),
  );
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
SiteShowtimes.displayName = "SiteShowtimes";

/** A cinema with its showtimes of a film. */
export const ShowtimePickerSite = observer((props: ShowtimePickerSiteProps) => {
  const { siteId, filmId, showtimes } = props;
  const { config, displayText, getNoShowtimesForSiteDisplayTextProps } = useShowtimePicker();
  const site = getSite(siteId);
  if (!site) return null;
  return (
    <section className={css.block()}>
      {config.siteDetails.show && <SiteDetails site={site} />}
      {showtimes.length > 0 ? (
        <SiteShowtimes
          site={site}
          showtimes={showtimes}
          notificationId={bookingPeriodNotificationId(filmId, siteId)}
        />
      ) : (
        <DisplayText
          className={css.element("empty-list-label")}
          {...(getNoShowtimesForSiteDisplayTextProps?.(siteId, filmId) ?? {
            label: displayText.noShowtimesTitle,
          })}
        />
      )}
    </section>
  );
});
ShowtimePickerSite.displayName = "ShowtimePickerSite";
