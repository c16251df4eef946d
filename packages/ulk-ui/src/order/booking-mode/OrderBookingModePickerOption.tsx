/*
 * Draws one booking mode as a radio button with heading and description, followed by the notice
 * about a booking period still to come. It keeps no state: the parent decides what is selected or
 * disabled, and a change is handed back with the mode. The texts are looked up by a key built from
 * the mode, and the description loses its sentence about the cutoff when there is none.
 */
import { observer } from "mobx-react-lite";
import { configurationSettings } from "ulk-domain/configuration";
import type { AdvanceBookingPeriod, BookingMode } from "ulk-domain/sales-api/contract";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { FilmAdvanceBookingPeriodNotificationUI } from "../../browsing/showtimes/advance-booking-notice/FilmAdvanceBookingPeriodNotificationUI.tsx";
import { RadioInput } from "../../forms/radio/RadioInput.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useDisplayText } from "../../frame/useUlkContext.ts";
import type { OrderBookingModePickerProps } from "./OrderBookingModePicker.defaults.ts";

/**
 * The keys of the texts are built from this type, and only "Paid" and "Unpaid" have texts.
 * Offering another mode needs its own heading, description and two notification formats first.
 */
export type OfferedMode = Exclude<BookingMode, "UnpaidConfirmed">;

interface OrderBookingModePickerOptionProps {
  mode: OfferedMode;
  /** That the guest has to wait for. */
  bookingPeriod?: AdvanceBookingPeriod;
  /** Whether the guest can never book the showtime like this. */
  isClosed?: boolean;
  displayText: OrderBookingModePickerProps["displayText"];
  isSelected: boolean;
  /**
   * Not worked out from bookingPeriod or isClosed, which only change the texts. A parent that
   * passes one of them has to disable the option as well.
   */
  isDisabled: boolean;
  onChange: (mode: OfferedMode) => void;
  /** Of the group, given by the fieldset. */
  name?: string;
}

const css = cssBlock("wx-order-booking-mode-picker-option");

/** Leaves out the sentence that says until when, if reservations are open until the film starts. */
const withoutCutoff = (text: string) =>
  text.replaceAll(/[^.!?]*\$\{unpaidBookingCutoffTime\b[^.!?]*[.!?]?/g, "").trimStart();

/** One way to book, and from when it is open. */
export const OrderBookingModePickerOption = observer((props: OrderBookingModePickerOptionProps) => {
  const { mode, bookingPeriod, isClosed, displayText, name } = props;
  const { price } = useDisplayText();
  const { unpaidBookingCutoffTime } = configurationSettings.data.order;
  // "Unpaid" gives optionUnpaidModeDescription, for example. As the key is put together here, a
  // search for the full name of a text doesn't find this use.
  const text = displayText[`option${mode}ModeDescription`];
  // With a cutoff of 30 the text stays whole and the number is filled in below. With 0 the default
  // text for reservations ends at "when you arrive at the cinema."; the one for buying has no such
  // placeholder and stays as it is.
  const description = unpaidBookingCutoffTime > 0 ? text : withoutCutoff(text);
  return (
    <div className={css.block()}>
      <RadioInput
        name={name}
        optionValue={mode}
        value={props.isSelected}
        disabled={props.isDisabled}
        onChange={() => props.onChange(mode)}
      >
        <span className={css.element("wrapper")}>
          <span className={css.element("heading")}>{displayText[`option${mode}ModeHeading`]}</span>
          <DisplayText
            className={css.element("description")}
            label={isClosed ? price.unavailableForShowtimeLabel : description}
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
