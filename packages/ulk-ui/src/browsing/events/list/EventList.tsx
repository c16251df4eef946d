/*
 * Loads the chain's events and shows them as a list, or a skeleton, failure message or empty
 * message in its place. Loaded gets both the load function and the data now in the store; the
 * component is an observer, so it renders again when that data changes and keeps no state of its
 * own. Each entry receives all props of the list plus its event.
 */
import { observer } from "mobx-react-lite";
import { getAllEvents, loadAllEvents } from "ulk-domain/browsing";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { Message } from "../../../basics/message/Message.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { eventListDefaults, eventListSchema } from "./EventList.defaults.ts";
import type { EventListProps } from "./EventList.defaults.ts";
import { EventListEvent } from "./EventListEvent.tsx";
import { EventListSkeleton } from "./EventListSkeleton.tsx";
import "./EventList.css";

const css = cssBlock("wx-event-list");
/**
 * A block of its own for the failure and empty messages, which stand in place of the list.
 */
const messageCss = cssBlock("wx-event-list-message");

/** All events of the chain. */
export const EventList = observer((props: EventListProps) => {
  const { displayText, assets } = props;
  return (
    <Loaded
      load={loadAllEvents}
      data={getAllEvents()}
      skeleton={<EventListSkeleton />}
      failed={getFailedMessage(props, messageCss.block({ type: "FailedToLoadData" }))}
      empty={
        <Message
          className={messageCss.block({ type: "NoEvents" })}
          iconName={assets.noEventsIconName}
          title={displayText.noEventsTitle}
        />
      }
    >
      {(events) => (
        <ul className={css.block()}>
          {events.map((event) => (
            <EventListEvent key={event.id} {...props} event={event} />
          ))}
        </ul>
      )}
    </Loaded>
  );
});
EventList.displayName = "EventList";

/**
 * This one can be drawn with no props at all, whereas the bare EventList expects its groups of
 * settings to be present.
 */
export const WexelEventListComponent = publicComponent(
  EventList,
  eventListDefaults,
  eventListSchema,
);
