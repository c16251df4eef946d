import { formatBusinessDate, parseBusinessDate } from "ulk-domain/browsing";

export interface DatePickerDateValue {
  businessDate: string;
  /** Whether there are screenings. */
  isActive: boolean;
  isSelected: boolean;
  isToday: boolean;
}

/** The days of the strip: from today, or an earlier day with screenings, to the last such day. */
export const buildDatePickerDates = (
  businessDates: readonly string[],
  today: string,
  selectedBusinessDate?: string,
) => {
  const active = new Set(businessDates);
  const last = [...businessDates].toSorted().at(-1) ?? "";
  const days: DatePickerDateValue[] = [];
  const day = parseBusinessDate([today, ...businessDates].toSorted()[0]!);
  for (;;) {
    const businessDate = formatBusinessDate(day);
    if (businessDate > last) return days;
    days.push({
      businessDate,
      isActive: active.has(businessDate),
      isSelected: businessDate === selectedBusinessDate,
      isToday: businessDate === today,
    });
    // By the calendar: a day has 23 or 25 hours when the clocks change.
    day.setDate(day.getDate() + 1);
  }
};
