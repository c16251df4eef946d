/*
 * Draws one day of the strip as its tab's title. The flags of the day become modifiers of the CSS
 * classes, and the date goes into the label's text template as a parameter.
 */
import { memo } from "react";
import { parseBusinessDate } from "ulk-domain/browsing";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { DisplayText } from "../../../basics/display-text/DisplayText.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { DatePickerDateValue } from "./buildDatePickerDates.ts";

/**
 * The flags and the date are plain values, so equal days pass memo's shallow comparison;
 * dateFormat must remain the same object for that.
 */
interface DatePickerDateProps extends DatePickerDateValue {
  dateFormat: DisplayTextLabel;
}

const css = cssBlock("wx-date-picker-date");

/** Drawn again only if it changes itself: a strip may have sixty days. */
export const DatePickerDate = memo((props: DatePickerDateProps) => {
  const { businessDate, isActive, isSelected, isToday, dateFormat } = props;
  return (
    <div className={css.block({ selected: isSelected, inactive: !isActive })}>
      <DisplayText
        className={css.element("label", { today: isToday })}
        label={dateFormat}
        templateParameters={{ date: parseBusinessDate(businessDate) }}
      />
    </div>
  );
});
DatePickerDate.displayName = "DatePickerDate";
