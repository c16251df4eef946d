/*
 * Gets an event by its id and provides both to the components inside. The children are rendered in
 * the same way before and after loading, so they have to cope with a missing event. Only a failed
 * load replaces them, with a message built from the texts and icons in the props.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { getEvent, loadEvent } from "ulk-domain/browsing";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { childrenSchema } from "../../../frame/propChecks.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";
import { EventComponentContext } from "./EventContextValue.ts";

/**
 * Serves both as the default props and as the pattern for the schema's text fields, so a new text
 * is added here once.
 */
const defaults = {
  displayText: {
    failedToLoadDataTitle: "Sorry, something went wrong",
    failedToLoadDataMessage: "Refresh your browser or try loading the event again.",
    failedToLoadDataRetryButtonLabel: "Try again",
  },
  assets: {
    failedToLoadDataIconName: "generic-error-message",
    failedToLoadDataRetryButtonIconName: "arrow-clockwise",
  },
};

const { nonEmptyString, object } = validators;

const schema = object({
  eventId: nonEmptyString,
  displayText: textsSchema(defaults.displayText),
  assets: textsSchema(defaults.assets),
  children: childrenSchema,
});

const css = cssBlock("wx-event-context");

/** Loads an event for the children, which are shown meanwhile. */
export const EventContext = observer((props: CheckedBy<typeof schema>) => {
  const { eventId, children } = props;
  const event = getEvent(eventId);
  // Keeps the same object until the id or the event changes. A new one on each render would render
  // all consumers of the context again.
  const value = useMemo(() => ({ eventId, event }), [eventId, event]);
  // Used while loading and afterwards; the `loading` modifier is the only difference in its own
  // markup.
  const content = (
    <EventComponentContext value={value}>
      <div className={css.block({ loading: !event })}>{children}</div>
    </EventComponentContext>
  );
  return (
    <Loaded
      load={loadEvent}
      args={[eventId]}
      data={event}
      loading={content}
      failed={getFailedMessage(props, "wx-event-context-message")}
    >
      {() => content}
    </Loaded>
  );
});
EventContext.displayName = "EventContext";

export const WexelEventContextComponent = publicComponent(EventContext, defaults, schema);
