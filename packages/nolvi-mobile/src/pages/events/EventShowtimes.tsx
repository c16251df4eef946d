import { observer } from "mobx-react-lite";
import {
  useBrowsingConfiguration,
  useBrowsingLanguageText,
  useSharedConfiguration,
  useTicketsConfiguration,
} from "nolvi-mobile-core/settings";
import { useMemo, useState } from "react";
import { getSite } from "ulk-domain/browsing";
import type { Site } from "ulk-domain/sales-api/contract";
import { WexelEventShowtimePickerComponent } from "ulk-ui/browsing/events";
import type { FilmThumbnailMediaType } from "ulk-ui/browsing/films";
import { cssBlock } from "ulk-ui/frame";
import { useOpenFilm } from "../../browsing/films/useOpenFilm.ts";
import { useWatchlistEvents } from "../../browsing/films/useWatchlistEvents.ts";
import { SingleSiteSelectionDropdownWrapper } from "../../browsing/sites/SingleSiteSelectionDropdownWrapper.tsx";
import { useSingleSite } from "../../browsing/sites/useSingleSite.ts";
import { PageSection } from "../../frame/PageSection.tsx";
import { useOnShowtimeClicked } from "../../navigation/useOnShowtimeClicked.ts";
import { getSiteIdForEvent, setSiteIdForEvent } from "./siteByEvent.ts";
import "./EventShowtimes.css";

interface EventShowtimePickerProps {
  eventId: string;
  siteId: string;
}

const css = cssBlock("nm-event-page");
const reader = { contentName: "EventPage" };

const usePickerConfig = () => {
  const { showtimePicker } = useBrowsingConfiguration(reader).showtimes;
  const { filmThumbnailMediaType } = useSharedConfiguration(reader).browsing;
  return useMemo(
    () => ({
      showScreenName: showtimePicker.showScreenName,
      playTrailerButton: { show: showtimePicker.showPlayTrailerButton },
      attributeLegend: { show: showtimePicker.showAttributeLegend },
      filmDetails: { show: true, mediaType: filmThumbnailMediaType as FilmThumbnailMediaType },
      actionButton: { show: false, showOnMessage: false },
      customFilmActions: { show: false },
      filmActionLink: { show: true },
    }),
    [showtimePicker, filmThumbnailMediaType],
  );
};

/** The texts that the chain has for a picker with a choice of days, without those of that choice. */
const usePickerTexts = () => {
  const { dateShowtimePicker } = useBrowsingLanguageText(reader).showtimes.omnichannel;
  return useMemo(() => {
    const {
      allFilmsToggleLabel: _toggle,
      datePickerTodayDateFormat: _today,
      lastShowtimeForSiteOnDateMessage: _last,
      nextShowtimeForSiteOnDateMessage: _next,
      ...texts
    } = dateShowtimePicker;
    return texts;
  }, [dateShowtimePicker]);
};

const EventShowtimePicker = observer(({ eventId, siteId }: EventShowtimePickerProps) => {
  const displayText = usePickerTexts();
  const { allowUnpaidBookings } = useTicketsConfiguration(reader).unpaidBookings;
  const config = usePickerConfig();
  const openFilm = useOpenFilm();
  const startBooking = useOnShowtimeClicked();
  const watchlistEvents = useWatchlistEvents();
  return (
    <WexelEventShowtimePickerComponent
      eventId={eventId}
      siteId={siteId}
      config={config}
      displayText={displayText}
      events={{
        ...watchlistEvents,
        onFilmClicked: openFilm,
        onFilmActionLinkClicked: openFilm,
        onShowtimeClicked: (showtime) => startBooking(showtime, allowUnpaidBookings),
      }}
    />
  );
});
EventShowtimePicker.displayName = "EventShowtimePicker";

/** The showtimes of an event at the cinema that the guest has chosen for it. */
export const EventShowtimes = observer(({ eventId }: { eventId: string }) => {
  const [siteId, setSiteId] = useState(() => getSiteIdForEvent(eventId));
  const selectSite = ({ id }: Site) => {
    setSiteId(id);
    setSiteIdForEvent(eventId, id);
  };
  const { isLoading, isSingleSite } = useSingleSite(selectSite);
  // Undefined for a cinema that has closed, too.
  const selectedSite = siteId === undefined ? undefined : getSite(siteId);
  return (
    <PageSection className={css.element("showtime-section", { isSingleSite })}>
      {!isLoading && !isSingleSite && (
        <SingleSiteSelectionDropdownWrapper
          hideHeader={false}
          hideNoSiteSelectedMessage={false}
          selectedSite={selectedSite}
          onSiteSelected={selectSite}
        />
      )}
      {!isLoading && selectedSite && (
        <EventShowtimePicker eventId={eventId} siteId={selectedSite.id} />
      )}
    </PageSection>
  );
});
EventShowtimes.displayName = "EventShowtimes";
