/*
 * Merges the texts of seat selection with keyboard instructions, whose three sentences become one
 * string with a blank line between each two.
 */
import { seatSelectionTexts } from "./seatSelectionTexts.ts";

export const defaultSeatPickerDisplayText = {
  ...seatSelectionTexts,
  keyboardInstructionsHeading: "Keyboard instructions",
  keyboardInstructions: [
    "Use the TAB key to move into the seating chart.",
    "Use the directional ARROW keys to move between seats in the chart.",
    "Press the SPACE key to select or deselect the current seat.",
  ].join("\n\n"),
};
export type SeatPickerDisplayText = typeof defaultSeatPickerDisplayText;
