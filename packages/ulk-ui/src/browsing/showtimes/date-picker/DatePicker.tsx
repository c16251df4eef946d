import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { getToday } from "ulk-domain/browsing";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { TabDisplayType } from "../../../basics/tabs/TabItem.ts";
import { Tabs } from "../../../basics/tabs/Tabs.tsx";
import { buildDatePickerDates } from "./buildDatePickerDates.ts";
import { DatePickerDate } from "./DatePickerDate.tsx";
import "./DatePicker.css";

interface DatePickerProps {
  /** Those with screenings. The days between them are shown too. */
  businessDates: readonly string[];
  selectedBusinessDate: string;
  onDateClicked: (businessDate: string) => void;
  dateFormat: DisplayTextLabel;
  todayDateFormat: DisplayTextLabel;
  /** Whether the app has selected the date, which may then be out of view. */
  dateExternallyClicked: boolean;
  /** What belongs to the selected date. */
  children: ReactNode;
}

/** A strip of days. */
export const DatePicker = observer((props: DatePickerProps) => {
  const { businessDates, selectedBusinessDate, dateFormat, todayDateFormat, children } = props;
  const today = getToday();
  const days = buildDatePickerDates(businessDates, today, selectedBusinessDate);
  return (
    <Tabs
      className="wx-date-picker"
      displayType={TabDisplayType.Primary}
      selectedTab={selectedBusinessDate}
      onTabSelected={(key) => props.onDateClicked(String(key))}
      scrollSelectedTabIntoView={props.dateExternallyClicked}
      tabs={days.map((day) => ({
        key: day.businessDate,
        title: <DatePickerDate {...day} dateFormat={day.isToday ? todayDateFormat : dateFormat} />,
        content: children,
      }))}
    />
  );
});
DatePicker.displayName = "DatePicker";
