/*
 * Shows the translated name of the event from the context, in an element that the app chooses.
 * Until the event is there, a placeholder can take its place, which is a plain div whatever the
 * element.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { headingLevels } from "../../../frame/vocabulary.ts";
import { EventOrSkeleton } from "../context/EventOrSkeleton.tsx";
import "./EventName.css";

const { object, oneOf } = validators;

/**
 * Other element names don't pass the schema. The default, h1, is set where the public component is
 * made.
 */
const schema = object({ as: oneOf([...headingLevels, "span", "div", "p"]) });

const css = cssBlock("wx-event-name");

/** The name of the surrounding event. */
export const EventName = ({ as: As }: CheckedBy<typeof schema>) => {
  const i18n = useI18n();
  return (
    <EventOrSkeleton skeleton={<div className={css.block({ skeleton: true }, "wx-skeleton")} />}>
      {({ name }) => <As className={css.block()}>{i18n.translatable(name)}</As>}
    </EventOrSkeleton>
  );
};
EventName.displayName = "EventName";

export const WexelEventNameComponent = publicComponent(EventName, { as: "h1" as const }, schema);
