import type { TranslatableText } from "./shared.ts";
import type { Site } from "./sites.ts";

/** A festival, a series or a special evening; called an event in texts and paths. */
export interface CinemaEvent {
  id: string;
  name: TranslatableText;
  description?: TranslatableText;
  /** Year-month-day; either may be open. */
  schedule: { startDate?: string; endDate?: string };
}

export interface EventsResponse {
  events: CinemaEvent[];
  relatedData: { sites: Site[] };
}

export interface EventResponse {
  event: CinemaEvent;
  relatedData: { sites: Site[] };
}
