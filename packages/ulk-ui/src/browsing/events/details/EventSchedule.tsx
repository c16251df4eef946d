/*
 * Shows an event's dates as one line of text with an optional icon. The event comes from the
 * surrounding context through EventOrSkeleton, which calls the child function with it;
 * formatEventSchedule then picks and fills a template. The wrapped export pairs the component with
 * its defaults and schema, while the event list uses the bare component and passes both props
 * itself.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { Icon } from "../../../basics/icon/Icon.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { EventOrSkeleton } from "../context/EventOrSkeleton.tsx";
import { eventScheduleFormats, formatEventSchedule } from "./formatEventSchedule.ts";
import "./EventSchedule.css";

const defaults = { displayText: eventScheduleFormats, assets: { iconName: "calendar" } };

const { nonEmptyString, object, optional } = validators;

const schema = object({
  displayText: textsSchema(eventScheduleFormats),
  assets: object({ iconName: optional(nonEmptyString) }),
});

const css = cssBlock("wx-event-schedule");

/** When the surrounding event takes place. */
export const EventSchedule = ({ displayText, assets }: CheckedBy<typeof schema>) => {
  const i18n = useI18n();
  return (
    <EventOrSkeleton skeleton={<div className={css.block({ skeleton: true }, "wx-skeleton")} />}>
      {({ schedule }) => {
        // Undefined when the schedule has neither date, so the guard below leaves out the icon
        // along with the label.
        const text = formatEventSchedule(schedule, displayText, i18n);
        return (
          text && (
            <div className={css.block()}>
              {assets.iconName && <Icon name={assets.iconName} className={css.element("icon")} />}
              <span className={css.element("label")}>{text}</span>
            </div>
          )
        );
      }}
    </EventOrSkeleton>
  );
};
EventSchedule.displayName = "EventSchedule";

export const WexelEventScheduleComponent = publicComponent(EventSchedule, defaults, schema);
