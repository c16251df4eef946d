import type { FilmScreeningDate } from "../sales-api/contract/films.ts";
import { getToday } from "./businessDates.ts";

/** The day that a list of showtimes shows first, unless a date is given. */
export const BusinessDateChoice = { Today: "Today", NextAvailable: "NextAvailable" } as const;
export type BusinessDateChoice = keyof typeof BusinessDateChoice;

/**
 * The day whose showtimes are shown. One that the guest has chosen stays until it is over, also at a cinema that
 * shows nothing then: the page says when the next showtimes are. Otherwise it is a day with showtimes.
 */
export const selectBusinessDate = (
  screeningDates: readonly Pick<FilmScreeningDate, "businessDate">[],
  choice: string,
  tappedDate?: string,
) => {
  const today = getToday();
  const days = screeningDates.map(({ businessDate }) => businessDate).toSorted();
  const isAhead = (day: string) => day >= today;
  const chosen = tappedDate ?? (choice in BusinessDateChoice ? undefined : choice);
  if (chosen && (days.includes(chosen) || isAhead(chosen))) return chosen;
  if (choice === BusinessDateChoice.NextAvailable) return days[0] ?? today;
  // After midnight the evening before may still be on, but it comes last.
  return days.find(isAhead) ?? days.at(-1) ?? today;
};
