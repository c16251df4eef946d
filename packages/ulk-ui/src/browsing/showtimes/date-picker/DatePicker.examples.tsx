/*
 * Shows the strip of days in two states, and its skeleton, as examples. The business dates are
 * counted from the current day, so the examples don't run out. Programme holds the selected date
 * and prints it where the showtimes would be.
 */
import { useState } from "react";
import { formatBusinessDate } from "ulk-domain/browsing";
import { DatePicker } from "./DatePicker.tsx";
import { DatePickerSkeleton } from "./DatePickerSkeleton.tsx";

const inDays = (days: number) => {
  const date = new Date();
  // Days past the end of a month roll over: 30 October plus 8 gives 7 November.
  date.setDate(date.getDate() + days);
  return formatBusinessDate(date);
};

const dateFormat = [
  { text: "${date|d|ddd}", className: "wx-date-picker-date__day-of-week" },
  { text: "${date|d|D}", className: "wx-date-picker-date__day-of-month" },
  { text: "${date|d|MMM}", className: "wx-date-picker-date__month" },
];

const Programme = ({ first }: { first: string }) => {
  const [date, setDate] = useState(first);
  return (
    <DatePicker
      businessDates={[0, 1, 3, 4, 5, 6, 7, 8, 14].map(inDays)}
      selectedBusinessDate={date}
      onDateClicked={setDate}
      dateFormat={dateFormat}
      todayDateFormat="Today"
      dateExternallyClicked={date === first}
    >
      {date}
    </DatePicker>
  );
};

export const datePickerExamples = {
  "Two weeks, with days without screenings": <Programme first={inDays(0)} />,
  "On a later day": <Programme first={inDays(8)} />,
  Loading: <DatePickerSkeleton />,
};
