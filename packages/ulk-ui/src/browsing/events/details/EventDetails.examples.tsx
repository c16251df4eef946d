/*
 * Examples of the components that show parts of an event, fed directly through the context instead
 * of being loaded.
 */
import { EventComponentContext } from "../context/EventContextValue.ts";
import { exampleEvents } from "../exampleEvents.ts";
import { WexelEventDescriptionComponent } from "./EventDescription.tsx";
import { WexelEventImageComponent } from "./EventImage.tsx";
import { WexelEventNameComponent } from "./EventName.tsx";
import { WexelEventScheduleComponent } from "./EventSchedule.tsx";

const [northernLights] = exampleEvents;

/**
 * Shared by the first and the last example, so that the loaded and the loading state can be
 * compared.
 */
const details = (
  <>
    <WexelEventImageComponent config={{ mediaType: "Gallery" }} />
    <WexelEventScheduleComponent />
    <WexelEventNameComponent as="h3" />
    <WexelEventDescriptionComponent
      config={{ labelHeadingLevel: "h4" }}
      displayText={{ label: "About" }}
    />
  </>
);

/**
 * "Loading" has no provider around it, so the components find no event and stay in their loading
 * state.
 */
export const eventDetailsExamples = {
  "On the event's page": (
    <EventComponentContext value={{ event: northernLights }}>{details}</EventComponentContext>
  ),
  "A poster": (
    <EventComponentContext value={{ event: northernLights }}>
      <div style={{ width: 120 }}>
        <WexelEventImageComponent />
      </div>
    </EventComponentContext>
  ),
  Loading: details,
};
