/*
 * Supplies sample events whose schedules cover a range across the new year, a single day, a range
 * within one month and an end without a start. The tuple type promises at least one entry, so the
 * first can be read without a check.
 */
import type { CinemaEvent } from "ulk-domain/sales-api/contract";

/**
 * Wraps plain words in the contract's text shape, with an empty list of translations.
 */
const text = (words: string) => ({ text: words, translations: [] });

/** For the component page. The demo chain has pictures for the first three. */
export const exampleEvents: [CinemaEvent, ...CinemaEvent[]] = [
  {
    id: "northern-lights",
    name: text("Northern Lights: ten films from the far north"),
    description: text(
      "Snow, salt and long silences: for two weeks we show films from places where the sun takes the winter off.",
    ),
    schedule: { startDate: "2026-12-18", endDate: "2027-01-03" },
  },
  {
    id: "silent",
    name: text("Stummfilm mit Klavier"),
    schedule: { startDate: "2026-12-27", endDate: "2026-12-27" },
  },
  {
    id: "none",
    name: text("Kurzfilm\u00ADwanderung durch die Speicher\u00ADstadt"),
    schedule: { startDate: "2026-12-29", endDate: "2026-12-31" },
  },
  { id: "opera", name: text("Opera on the big screen"), schedule: { endDate: "2027-01-09" } },
];
