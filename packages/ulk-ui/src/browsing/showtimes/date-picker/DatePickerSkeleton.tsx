/*
 * Stands in for the strip of days while it loads: seven empty cells with the real strip's classes,
 * marked as busy for assistive technology.
 */
import { cssBlock } from "../../../frame/cssBlock.ts";
import "./DatePicker.css";

const css = cssBlock("wx-date-picker");

export const DatePickerSkeleton = () => (
  <div className={css.block({ skeleton: true })} aria-busy="true">
    {Array.from({ length: 7 }, (_, index) => (
      <div key={index} className="wx-date-picker-date">
        <div className="wx-date-picker-date__label wx-skeleton" />
      </div>
    ))}
  </div>
);
DatePickerSkeleton.displayName = "DatePickerSkeleton";
