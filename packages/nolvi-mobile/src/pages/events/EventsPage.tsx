/*
 * Shows the list of events and opens the page of the one that is clicked. The list gets just its
 * texts and a click handler from here, which passes on the event's id.
 */
import { useEventsLanguageText } from "nolvi-mobile-core/settings";
import { WexelEventListComponent } from "ulk-ui/browsing/events";
import { cssBlock } from "ulk-ui/frame";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { useNavigateToEvent } from "../../navigation/destinations.ts";
import "./EventsPage.css";

const css = cssBlock("nm-events-page");

/** All events of the chain. */
export const EventsPage = () => {
  // The page texts may be missing, which leaves the heading undefined, but omnichannel is read
  // without such a check.
  const { pages, omnichannel } = useEventsLanguageText();
  const navigateToEvent = useNavigateToEvent();
  return (
    <Page className={css.block()} heading={pages?.events?.heading} enableRefresh>
      <PageSection>
        <WexelEventListComponent
          displayText={omnichannel.eventList}
          events={{ onEventClicked: ({ id }) => navigateToEvent(id) }}
        />
      </PageSection>
    </Page>
  );
};
EventsPage.displayName = "EventsPage";
