/*
 * Shows the picture, schedule and name of an event, and a button for its details if there is a
 * description. The button sets the state that mounts the details modal, whose code is loaded on
 * demand. The modal gets the event id and sets up its own event context.
 */
import { observer } from "mobx-react-lite";
import { useEventsLanguageText, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { useState } from "react";
import { getEvent } from "ulk-domain/browsing";
import {
  WexelEventContextComponent,
  WexelEventNameComponent,
  WexelEventScheduleComponent,
} from "ulk-ui/browsing/events";
import { cssBlock, lazyComponent, useI18n } from "ulk-ui/frame";
import { MobileButton } from "../../controls/MobileButton.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { MobileEventImage } from "./MobileEventImage.tsx";
import "./EventSummary.css";

/**
 * The dynamic import keeps the modal out of the page's static imports; the function picks the
 * named export that lazyComponent is to render.
 */
const EventDetailsModal = lazyComponent(
  async () => (await import("./EventDetailsModal.tsx")).EventDetailsModal,
);

const css = cssBlock("nm-event-page");

/** What an event is called and when it takes place; its description opens in a modal. */
export const EventSummary = observer(({ eventId }: { eventId: string }) => {
  const { pages, omnichannel } = useEventsLanguageText();
  const {
    actionButtonLabel: _,
    descriptionLabel: _label,
    ...scheduleTexts
  } = omnichannel.eventDetails;
  const { failedToLoadDataTitle, failedToLoadDataMessage } = omnichannel.eventList;
  // The texts for a failed load come from the event list, but the retry label comes from the
  // shared button texts.
  const { retryLabel } = useSharedLanguageText().components.button;
  const i18n = useI18n();
  // Read outside the event context, as the button depends on it. Without an event or a description
  // it is undefined, and there is no button.
  const description = getEvent(eventId)?.description;
  // Undefined until the first opening, so the modal is not mounted before it is needed. Opening
  // sets true and closing sets false, which leaves it mounted but hidden.
  const [areDetailsOpen, setAreDetailsOpen] = useState<boolean>();
  return (
    <PageSection className={css.element("details")}>
      <WexelEventContextComponent
        eventId={eventId}
        displayText={{
          failedToLoadDataTitle,
          failedToLoadDataMessage,
          failedToLoadDataRetryButtonLabel: retryLabel,
        }}
      >
        <MobileEventImage />
        <WexelEventScheduleComponent displayText={scheduleTexts} />
        <WexelEventNameComponent as="h2" />
      </WexelEventContextComponent>
      {description && i18n.translatable(description) && (
        <MobileButton
          className={css.element("view-details-button")}
          color="Secondary"
          expand="block"
          label={pages.eventDetails.viewEventDetailsButtonLabel}
          onClick={() => setAreDetailsOpen(true)}
        />
      )}
      {areDetailsOpen !== undefined && (
        <EventDetailsModal
          show={areDetailsOpen}
          onClose={() => setAreDetailsOpen(false)}
          eventId={eventId}
        />
      )}
    </PageSection>
  );
});
EventSummary.displayName = "EventSummary";
