import { formatBusinessDate } from "ulk-domain/browsing";
import { now } from "ulk-domain/records";
import { BusinessDateChoice } from "../BusinessDateChoice.ts";

/** The date to begin with. A given one stays, also if it has no screenings. */
export const resolveBusinessDateChoice = (
  choice: string,
  screeningDates: readonly { businessDate: string }[],
) => {
  const today = formatBusinessDate(new Date(now()));
  if (choice === BusinessDateChoice.Today) return today;
  if (choice !== BusinessDateChoice.NextAvailable) return choice;
  return screeningDates.map(({ businessDate }) => businessDate).toSorted()[0] ?? today;
};
