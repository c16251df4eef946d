import type { FilmScreeningDate } from "../sales-api/contract/films.ts";
import { getToday } from "./businessDates.ts";

/** The day that a list of showtimes shows first, unless a date is given. */
export const BusinessDateChoice = { Today: "Today", NextAvailable: "NextAvailable" } as const;
export type BusinessDateChoice = keyof typeof BusinessDateChoice;

/**
 * The day whose showtimes are shown: the chosen one if it has any, else the first one that does.
 * Guests can tap an empty day to see when the next showtimes are, as long as it isn't over.
 */
export const selectBusinessDate = (
  screeningDates: readonly Pick<FilmScreeningDate, "businessDate">[],
  choice: string,
  tappedDate?: string,
) => {
  const today = getToday();
  const days = screeningDates.map(({ businessDate }) => businessDate).toSorted();
  const isAhead = (day: string) => day >= today && day <= (days.at(-1) ?? "");
  if (tappedDate && (days.includes(tappedDate) || isAhead(tappedDate))) return tappedDate;
  if (choice === BusinessDateChoice.NextAvailable) return days[0] ?? today;
  const chosen = choice === BusinessDateChoice.Today ? today : choice;
  if (days.includes(chosen)) return chosen;
  // After midnight the evening before may still be on, but it comes last.
  return days.find(isAhead) ?? days.at(-1) ?? today;
};
