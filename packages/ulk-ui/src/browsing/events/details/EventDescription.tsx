/*
 * Shows the description of the event from the context, below an optional heading. While there is
 * no event, `EventOrSkeleton` decides whether the placeholder appears. Once it is loaded, an event
 * without a description renders nothing, and its label is left out too.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { headingLevelSchema } from "../../../frame/propChecks.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { EventOrSkeleton } from "../context/EventOrSkeleton.tsx";
import "./EventDescription.css";

/**
 * The heading is an h3 unless the app sets another level. There is no default label, hence no
 * heading by default.
 */
const defaults = { config: { labelHeadingLevel: "h3" as const }, displayText: {} };

const { nonEmptyString, object, optional } = validators;

const schema = object({
  config: object({ labelHeadingLevel: headingLevelSchema }),
  /** Without a label there is no heading. */
  displayText: object({ label: optional(nonEmptyString) }),
});

const css = cssBlock("wx-event-description");
/**
 * The same modifier goes to the block and its elements, in the placeholder only.
 */
const skeleton = { skeleton: true };

/** What the surrounding event is about. */
export const EventDescription = ({ config, displayText }: CheckedBy<typeof schema>) => {
  // Known before the event is, so the placeholder can already keep a line for the heading.
  const { label } = displayText;
  const i18n = useI18n();
  return (
    <EventOrSkeleton
      skeleton={
        <div className={css.block(skeleton)}>
          {label && <div className={css.element("label", skeleton, "wx-skeleton")} />}
          <div className={css.element("description", skeleton, "wx-skeleton")} />
        </div>
      }
    >
      {({ description }) =>
        description && (
          <div className={css.block()}>
            {label && (
              <Heading level={config.labelHeadingLevel} className={css.element("label")}>
                {label}
              </Heading>
            )}
            <p className={css.element("description")}>{i18n.translatable(description)}</p>
          </div>
        )
      }
    </EventOrSkeleton>
  );
};
EventDescription.displayName = "EventDescription";

export const WexelEventDescriptionComponent = publicComponent(EventDescription, defaults, schema);
