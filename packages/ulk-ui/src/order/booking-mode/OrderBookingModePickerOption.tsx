import { observer } from "mobx-react-lite";
import { configurationSettings } from "ulk-domain/configuration";
import { hasPassed } from "ulk-domain/records";
import type { AdvanceBookingPeriod, BookingMode } from "ulk-domain/sales-api/contract";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { FilmAdvanceBookingPeriodNotificationUI } from "../../browsing/showtimes/advance-booking-notice/FilmAdvanceBookingPeriodNotificationUI.tsx";
import { RadioInput } from "../../forms/radio/RadioInput.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { OrderBookingModePickerProps } from "./OrderBookingModePicker.defaults.ts";

export type OfferedMode = Exclude<BookingMode, "UnpaidConfirmed">;

interface OrderBookingModePickerOptionProps {
  mode: OfferedMode;
  /** From when the showtime can be booked like this. */
  bookingPeriod?: AdvanceBookingPeriod;
  displayText: OrderBookingModePickerProps["displayText"];
  isSelected: boolean;
  isDisabled: boolean;
  onChange: (mode: OfferedMode) => void;
  /** Of the group, given by the fieldset. */
  name?: string;
}

const css = cssBlock("wx-order-booking-mode-picker-option");

/** One way to book, and from when it is open. */
export const OrderBookingModePickerOption = observer((props: OrderBookingModePickerOptionProps) => {
  const { mode, bookingPeriod, displayText, isSelected, isDisabled, onChange, name } = props;
  const { unpaidBookingCutoffTime } = configurationSettings.data.order;
  const isOpen = !bookingPeriod || hasPassed(bookingPeriod.startsAt);
  return (
    <div className={css.block()}>
      <RadioInput
        name={name}
        optionValue={mode}
        value={isSelected}
        disabled={isDisabled || !isOpen}
        onChange={() => onChange(mode)}
      >
        <span className={css.element("wrapper")}>
          <span className={css.element("heading")}>{displayText[`option${mode}ModeHeading`]}</span>
          <DisplayText
            className={css.element("description")}
            label={displayText[`option${mode}ModeDescription`]}
            templateParameters={{ unpaidBookingCutoffTime }}
          />
        </span>
      </RadioInput>
      <FilmAdvanceBookingPeriodNotificationUI
        id={`order-booking-mode-picker-error-booking-period-${mode}`}
        bookingPeriod={bookingPeriod}
        displayText={{
          messageFormat: displayText[`option${mode}ModeAdvanceBookingPeriodNotificationFormat`],
          todayMessageFormat:
            displayText[`option${mode}ModeAdvanceBookingPeriodTodayNotificationFormat`],
        }}
      />
    </div>
  );
});
OrderBookingModePickerOption.displayName = "OrderBookingModePickerOption";
