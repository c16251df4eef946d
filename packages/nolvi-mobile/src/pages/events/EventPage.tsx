/*
 * Takes the event id from the route and hands it to the summary and, below a divider, to the
 * showtimes. The id is all that the two parts get from the page.
 */
import { useEventsLanguageText } from "nolvi-mobile-core/settings";
import { cssBlock } from "ulk-ui/frame";
import { Page } from "../../frame/Page.tsx";
import { Divider } from "../../frame/PageSection.tsx";
import { BrowsingRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { EventShowtimes } from "./EventShowtimes.tsx";
import { EventSummary } from "./EventSummary.tsx";

const css = cssBlock("nm-event-page");

/** An event with its showtimes at one cinema. */
export const EventPage = () => {
  // A missing or empty id gives the page an error message; with any other id the message is
  // undefined.
  const { eventId } = useRouteParams(BrowsingRoutePath.Event);
  const { heading } = useEventsLanguageText().pages.eventDetails;
  return (
    <Page
      className={css.block()}
      heading={heading}
      pageStateErrorMessage={eventId ? undefined : "eventId is null"}
      enableRefresh
    >
      <EventSummary eventId={eventId} />
      <Divider />
      <EventShowtimes eventId={eventId} />
    </Page>
  );
};
EventPage.displayName = "EventPage";
