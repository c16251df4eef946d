/*
 * Draws eight placeholder entries with the class names of the real list and marks them as busy for
 * assistive technology; it needs neither props nor data.
 */
import { cssBlock } from "../../../frame/cssBlock.ts";
import "./EventList.css";

const css = cssBlock("wx-event-list");
const eventCss = cssBlock("wx-event-list-event");

export const EventListSkeleton = () => (
  <div className={css.block({ skeleton: true })} aria-busy="true">
    {Array.from({ length: 8 }, (_, index) => (
      <div key={index} className={eventCss.block({ skeleton: true })}>
        <div className="wx-event-image wx-skeleton" />
      </div>
    ))}
  </div>
);
EventListSkeleton.displayName = "EventListSkeleton";
