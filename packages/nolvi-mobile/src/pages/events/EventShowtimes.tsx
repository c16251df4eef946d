/*
 * Lets the guest choose a cinema for an event and shows the event's showtimes there. The choice
 * starts from the one stored for the event, and selectSite updates the state and the storage
 * together. The dropdown and useSingleSite both get that function. The picker appears once loading
 * has ended and getSite knows the chosen cinema.
 */
import { observer } from "mobx-react-lite";
import { useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import { useMemo, useState } from "react";
import { getSite } from "ulk-domain/browsing";
import type { Site } from "ulk-domain/sales-api/contract";
import { WexelEventShowtimePickerComponent } from "ulk-ui/browsing/events";
import { cssBlock } from "ulk-ui/frame";
import { useShowtimePickerProps } from "../../browsing/showtimes/useShowtimePickerProps.ts";
import { SingleSiteSelectionDropdownWrapper } from "../../browsing/sites/SingleSiteSelectionDropdownWrapper.tsx";
import { useSingleSite } from "../../browsing/sites/useSingleSite.ts";
import { PageSection } from "../../frame/PageSection.tsx";
import { getSiteIdForEvent, setSiteIdForEvent } from "./siteByEvent.ts";
import "./EventShowtimes.css";

interface EventShowtimePickerProps {
  eventId: string;
  siteId: string;
}

/**
 * The same block name as in the page and its summary, whose styles belong together; rename it in
 * all of them.
 */
const css = cssBlock("nm-event-page");

/** The texts that the chain has for a picker with a choice of days, without those of that choice. */
const usePickerTexts = () => {
  const { dateShowtimePicker } = useBrowsingLanguageText().showtimes.omnichannel;
  // The rest pattern builds a new object each time, so it is memoized: the picker gets the same
  // texts until dateShowtimePicker changes.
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
  const { config, events } = useShowtimePickerProps();
  // The shared settings are spread first, so the ones listed after them win. The link of a film
  // does the same as a click on the film, since both use onFilmClicked.
  return (
    <WexelEventShowtimePickerComponent
      eventId={eventId}
      siteId={siteId}
      config={{
        ...config,
        filmDetails: { ...config.filmDetails, show: true },
        actionButton: { show: false, showOnMessage: false },
        customFilmActions: { show: false },
        filmActionLink: { show: true },
      }}
      displayText={displayText}
      events={{ ...events, onFilmActionLinkClicked: events.onFilmClicked }}
    />
  );
});
EventShowtimePicker.displayName = "EventShowtimePicker";

/** The showtimes of an event at the cinema that the guest has chosen for it. */
export const EventShowtimes = observer(({ eventId }: { eventId: string }) => {
  // The initializer reads the storage on the first render only; after that the state holds the
  // choice.
  const [siteId, setSiteId] = useState(() => getSiteIdForEvent(eventId));
  // The state comes first and does not depend on the storage: if the write fails, the cinema is
  // still chosen while the page is open.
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
