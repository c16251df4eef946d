/** What screen readers say about a hall and its seats. */
export const seatDescriptionTexts = {
  normalSeatAriaLabelFormat: "Normal seat ${formattedSeatLabel}",
  wheelchairSeatAriaLabelFormat: "Wheelchair space ${formattedSeatLabel}",
  companionSeatAriaLabelFormat: "Companion seat ${formattedSeatLabel}",
  sofaLeftSeatAriaLabelFormat: "Left sofa ${formattedSeatLabel}",
  sofaMiddleSeatAriaLabelFormat: "Middle sofa ${formattedSeatLabel}",
  sofaRightSeatAriaLabelFormat: "Right sofa ${formattedSeatLabel}",
  unavailableSeatAriaLabelFormat: "Unavailable seat ${formattedSeatLabel}",
  seatLayoutDescription:
    "${screenName} has ${totalSeatCount} seats across ${areaCount} seating areas. ${availableSeatCount} seats are currently available, including ${availableWheelchairSeatCount} wheelchair spaces and ${availableCompanionSeatCount} companion seats. The ${closestAreaName} area is closest to the screen, and the ${furthestAreaName} area is furthest away.",
  seatAreaDescription:
    "The ${areaName} area has ${totalSeatCount} seats across ${rowCount} rows. ${availableSeatCount} seats are currently available, including ${availableWheelchairSeatCount} wheelchair spaces and ${availableCompanionSeatCount} companion seats. Row ${closestRowLabel} is closest to the screen, and row ${furthestRowLabel} is furthest away. Seat ${leftmostSeatLabel} is the leftmost seat, and seat ${rightmostSeatLabel} is the rightmost seat.",
};
