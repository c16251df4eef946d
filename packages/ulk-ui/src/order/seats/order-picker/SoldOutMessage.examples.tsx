/*
 * Shows the sold-out message with the default props and its action button switched on.
 */
import { orderSeatPickerDefaults } from "./OrderSeatPicker.defaults.ts";
import { SoldOutMessage } from "./SoldOutMessage.tsx";

export const soldOutMessageExamples = {
  "With a way on": (
    <SoldOutMessage {...orderSeatPickerDefaults} config={{ messageActionButton: { show: true } }} />
  ),
};
