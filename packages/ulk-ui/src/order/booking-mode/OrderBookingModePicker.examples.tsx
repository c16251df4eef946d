/*
 * Shows the states of the booking mode picker without needing a showtime or an order in the
 * stores. The options are drawn directly, with the chosen mode in local state, while the skeleton
 * and the message stand on their own.
 */
import { useId, useState } from "react";
import type { AdvanceBookingPeriod } from "ulk-domain/sales-api/contract";
import { Fieldset } from "../../forms/field/Fieldset.tsx";
import { orderBookingModePickerDefaults } from "./OrderBookingModePicker.defaults.ts";
import { OrderBookingModePickerMessage } from "./OrderBookingModePickerMessage.tsx";
import { OrderBookingModePickerOption } from "./OrderBookingModePickerOption.tsx";
import type { OfferedMode } from "./OrderBookingModePickerOption.tsx";
import { OrderBookingModePickerSkeleton } from "./OrderBookingModePickerSkeleton.tsx";

/**
 * Starts so far ahead that the example keeps showing a period still to come.
 */
const nextYear: AdvanceBookingPeriod = {
  startsAt: "2099-12-21T08:00:00Z",
  restriction: "None",
  orderBookingModes: ["Unpaid"],
};

interface Reservation {
  bookingPeriod?: AdvanceBookingPeriod;
  isClosed?: boolean;
}

const Options = (reservation: Reservation) => {
  const [chosen, setChosen] = useState<OfferedMode>("Paid");
  // The second argument falls back to an empty object, so "Paid" is drawn open and only "Unpaid"
  // takes on the reservation of the example.
  const option = (mode: OfferedMode, { bookingPeriod, isClosed }: Reservation = {}) => (
    <OrderBookingModePickerOption
      mode={mode}
      bookingPeriod={bookingPeriod}
      isClosed={isClosed}
      displayText={orderBookingModePickerDefaults.displayText}
      isSelected={mode === chosen}
      isDisabled={bookingPeriod !== undefined || isClosed === true}
      onChange={setChosen}
    />
  );
  // Each example needs a group name of its own. With a shared name the browser would treat the
  // radio buttons of all examples on the page as one group, and checking one would uncheck the
  // others.
  return (
    <Fieldset name={useId()} className="wx-order-booking-mode-picker">
      {option("Paid")}
      {option("Unpaid", reservation)}
    </Fieldset>
  );
};

export const orderBookingModePickerExamples = {
  "Buy or reserve": <Options />,
  "Reservations open later": <Options bookingPeriod={nextYear} />,
  "Without reservations": <Options isClosed />,
  "While the showtime is loading": <OrderBookingModePickerSkeleton />,
  "An order is in progress": <OrderBookingModePickerMessage {...orderBookingModePickerDefaults} />,
};
