/*
 * Renders list entries from the sample events, and the skeleton, without loading anything; the
 * list element is built here because EventList fetches its own data.
 */
import { exampleEvents } from "../exampleEvents.ts";
import { eventListDefaults } from "./EventList.defaults.ts";
import { EventListEvent } from "./EventListEvent.tsx";
import { EventListSkeleton } from "./EventListSkeleton.tsx";
import "./EventList.css";

/**
 * Links to a fragment of the same page, such as #opera.
 */
const config = { eventUrlFactory: ({ id }: { id: string }) => `#${id}` };

export const eventListExamples = {
  "All events": (
    <ul className="wx-event-list">
      {exampleEvents.map((event) => (
        <EventListEvent key={event.id} {...eventListDefaults} config={config} event={event} />
      ))}
    </ul>
  ),
  Loading: <EventListSkeleton />,
};
