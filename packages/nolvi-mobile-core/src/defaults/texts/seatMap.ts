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
        companionSeatAriaLabelFormat: "Companion seat ${formattedSeatLabel}",
        normalSeatAriaLabelFormat: "Normal seat ${formattedSeatLabel}",
        sofaLeftSeatAriaLabelFormat: "Left sofa ${formattedSeatLabel}",
        sofaMiddleSeatAriaLabelFormat: "Middle sofa ${formattedSeatLabel}",
        sofaRightSeatAriaLabelFormat: "Right sofa ${formattedSeatLabel}",
        unavailableSeatAriaLabelFormat: "Unavailable seat ${formattedSeatLabel}",
        wheelchairSeatAriaLabelFormat: "Wheelchair space ${formattedSeatLabel}",
        counterLabel: "Number of seats selected:",
        errorCompanionSeatNotSelectedMessage:
          "You must select the associated wheelchair seat for all companion seats",
        errorEntireSofaNotSelectedMessage: "You must select the entire sofa",
        errorGapBetweenSelectedSeatsMessage:
          "You cannot leave a gap between seats you have selected",
        errorNoSeatsSelectedMessage: "You must select at least one seat",
        errorNotAllSeatsSelectedMessage: "You haven't selected all your seats",
        errorSelectedUnavailableSeatMessage:
          "One or more seats you have chosen are no longer available",
        errorSingleSeatGapFromAisleMessage: "You cannot leave a single seat gap from an aisle",
        errorSingleSeatGapFromUnavailableSeatMessage:
          "You cannot leave a single seat gap from an unavailable seat",
        legend: {
          companionLabel: "Companion",
          normalAvailableLabel: "Normal Seat",
          normalSelectedLabel: "Selected",
          normalUnavailableLabel: "Unavailable",
          wheelchairLabel: "Wheelchair Space",
        },
        screenNameFormat: "${screenName}",
        seatAreaDescription:
          "The ${areaName} area has ${totalSeatCount} seats across ${rowCount} rows. ${availableSeatCount} seats are currently available, including ${availableWheelchairSeatCount} wheelchair spaces and ${availableCompanionSeatCount} companion seats. Row ${closestRowLabel} is closest to the screen, and row ${furthestRowLabel} is furthest away. Seat ${leftmostSeatLabel} is the leftmost seat, and seat ${rightmostSeatLabel} is the rightmost seat.",
        seatLayoutDescription:
          "${screenName} has ${totalSeatCount} seats across ${areaCount} seating areas. ${availableSeatCount} seats are currently available, including ${availableWheelchairSeatCount} wheelchair spaces and ${availableCompanionSeatCount} companion seats. The ${closestAreaName} area is closest to the screen, and the ${furthestAreaName} area is furthest away.",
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
