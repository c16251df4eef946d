/*
 * Shows one event in a modal. The event context gets the id, and the image, name, schedule and
 * description inside it get none of their own, so they have to stay within it.
 */
import { useEventsLanguageText } from "nolvi-mobile-core/settings";
import {
  WexelEventContextComponent,
  WexelEventDescriptionComponent,
  WexelEventNameComponent,
  WexelEventScheduleComponent,
} from "ulk-ui/browsing/events";
import { cssBlock } from "ulk-ui/frame";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { MobileEventImage } from "./MobileEventImage.tsx";
import "./EventDetailsModal.css";

interface EventDetailsModalProps {
  show: boolean;
  /**
   * The modal keeps no open state; the owner must set show to false here, or it stays open.
   */
  onClose: () => void;
  eventId: string;
}

const css = cssBlock("nm-event-details-modal");

/**
 * Created once, so that each render passes the same object. The const assertion keeps the type at
 * "h4" instead of string.
 */
const descriptionConfig = { labelHeadingLevel: "h4" as const };

/** What an event is about. */
export const EventDetailsModal = ({ show, onClose, eventId }: EventDetailsModalProps) => {
  const { components, omnichannel } = useEventsLanguageText();
  // The rest pattern leaves the schedule its own texts, without the button label, which is not
  // used here, and the description label, which goes to the description.
  const { actionButtonLabel: _, descriptionLabel, ...scheduleTexts } = omnichannel.eventDetails;
  return (
    <MobileModal
      show={show}
      onClose={onClose}
      heading={components.eventDetailsModal.heading}
      className={css.block()}
    >
      <WexelEventContextComponent eventId={eventId}>
        <MobileEventImage />
        <div className={css.element("content")}>
          <WexelEventNameComponent as="h3" />
          <WexelEventScheduleComponent displayText={scheduleTexts} />
          <WexelEventDescriptionComponent
            config={descriptionConfig}
            displayText={{ label: descriptionLabel }}
          />
        </div>
      </WexelEventContextComponent>
    </MobileModal>
  );
};
EventDetailsModal.displayName = "EventDetailsModal";
