/** Of every map in which guests choose seats. */
export const seatSelectionTexts = {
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
};

/**
 * Taken from the object, so a new text is included without a change here. `Object.keys` is typed
 * as returning plain strings, and the cast restores the union of names; it holds because the
 * object is a literal with exactly these keys. The keyboard instructions, merged in elsewhere,
 * aren't among them.
 */
export const seatSelectionTextNames = Object.keys(
  seatSelectionTexts,
) as (keyof typeof seatSelectionTexts)[];
