import { use } from "react";
import type { CinemaEvent } from "ulk-domain/sales-api/contract";
import { createComponentContext } from "../../../frame/createComponentContext.ts";

export const EventComponentContext = createComponentContext<{
  eventId?: string;
  event?: CinemaEvent;
}>();

/** The event that the surrounding component is about, once loaded. */
export const useEventContext = () => use(EventComponentContext);
