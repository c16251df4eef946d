/*
 * Supplies the English wording for choosing seats, covering the wheelchair prompt, the legend and
 * the failures of saving or loading. Seat descriptions and selection texts from `ulk-ui` form the
 * base of the shared `context`, with the entries here on top.
 */
import { seatDescriptionTexts, seatSelectionTexts } from "ulk-ui/default-texts";

/**
 * Spreading copies only the top level, so `legend` replaces a whole object of that name from the
 * spreads instead of merging with it. A new legend label therefore has to be added beside the five
 * here.
 */
export const seatMapTexts = {
  seatMap: {
    components: {
      seatPicker: {
        wheelchairSeatPromptMessage:
          "This is a wheelchair space. It is not a seat. By accepting, you are confirming that you understand this.",
      },
    },
    omnichannel: {
      context: {
        ...seatDescriptionTexts,
        ...seatSelectionTexts,
        errorNotAllSeatsSelectedMessage: "You haven't selected all your seats",
        legend: {
          companionLabel: "Companion",
          normalAvailableLabel: "Normal Seat",
          normalSelectedLabel: "Selected",
          normalUnavailableLabel: "Unavailable",
          wheelchairLabel: "Wheelchair Space",
        },
      },
      orderSeatPicker: {
        errorFailedToReserveSelectedSeatsTitle: "Failed to reserve selected seats",
        errorFailedToReserveSelectedSeatsMessage:
          "Sorry, the seats you selected are no longer available. Please try again.",
        errorFailedToSaveTitle: "Failed to save seat selection!",
        errorFailedToSaveMessage: "Refresh your app to try saving again.",
        failedToLoadDataTitle: "Sorry, something went wrong.",
        failedToLoadDataMessage: "Refresh your app to try loading seat options again.",
        messageActionButtonLabel: "View showtimes",
        soldOutTitle: "Sorry, this showtime has sold out.",
        soldOutMessage: "Please select a different showtime.",
      },
    },
  },
};
