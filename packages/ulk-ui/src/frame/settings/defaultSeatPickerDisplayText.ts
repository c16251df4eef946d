export const defaultSeatPickerDisplayText = {
  counterLabel: "Number of seats selected:",
  screenNameFormat: "${screenName}",
  errorGapBetweenSelectedSeatsMessage: "You cannot leave a gap between seats you have selected",
  errorSingleSeatGapFromAisleMessage: "You cannot leave a single seat gap from an aisle",
  errorSingleSeatGapFromUnavailableSeatMessage:
    "You cannot leave a single seat gap from an unavailable seat",
  errorSelectedUnavailableSeatMessage: "One or more seats you have chosen are no longer available",
  errorEntireSofaNotSelectedMessage: "You must select the entire sofa",
  errorNotAllSeatsSelectedMessage: "You haven’t selected all your seats",
  errorCompanionSeatNotSelectedMessage:
    "You must select the associated wheelchair seat for all companion seats",
  errorNoSeatsSelectedMessage: "You must select at least one seat",
  keyboardInstructionsHeading: "Keyboard instructions",
  keyboardInstructions: [
    "Use the TAB key to move into the seating chart.",
    "Use the directional ARROW keys to move between seats in the chart.",
    "Press the SPACE key to select or deselect the current seat.",
  ].join("\n\n"),
};
export type SeatPickerDisplayText = typeof defaultSeatPickerDisplayText;
