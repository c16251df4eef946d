/*
 * Draws one entry of the event list: a link around the event's image, schedule and name. It
 * provides the event through context, so these parts get no event prop, and it maps the list's
 * settings onto theirs, such as scheduleIconName onto iconName.
 */
import { useMemo } from "react";
import type { CinemaEvent } from "ulk-domain/sales-api/contract";
import { Link } from "../../../basics/link/Link.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { EventComponentContext } from "../context/EventContextValue.ts";
import { EventImage } from "../details/EventImage.tsx";
import { EventName } from "../details/EventName.tsx";
import { EventSchedule } from "../details/EventSchedule.tsx";
import type { EventListProps } from "./EventList.defaults.ts";

const css = cssBlock("wx-event-list-event");

export const EventListEvent = (props: EventListProps & { event: CinemaEvent }) => {
  const { event, config, displayText, assets, cdnOptions, events } = props;
  // As a constant it stays narrowed to a function inside the click callback below.
  const { onEventClicked } = events;
  // The memoised context value keeps its identity while the event does, so readers see a changed
  // context only when the event changes.
  return (
    <EventComponentContext value={useMemo(() => ({ event, eventId: event.id }), [event])}>
      <li className={css.block()}>
        <Link
          className={css.element("link")}
          href={config.eventUrlFactory?.(event)}
          onClick={onEventClicked && (() => onEventClicked(event))}
        >
          <EventImage
            config={{ mediaType: "Gallery" }}
            cdnOptions={{ eventImage: cdnOptions.eventGalleryImage }}
          />
          <div className={css.element("content")}>
            <EventSchedule
              displayText={displayText}
              assets={{ iconName: assets.scheduleIconName }}
            />
            <EventName as="div" />
          </div>
        </Link>
      </li>
    </EventComponentContext>
  );
};
EventListEvent.displayName = "EventListEvent";
