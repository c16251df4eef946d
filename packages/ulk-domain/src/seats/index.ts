export { isActiveShowtimeStatus } from "./completedShowtimeStatus.ts";
export type { CompletedShowtimeStatus } from "./completedShowtimeStatus.ts";
export { findSeatById } from "./findSeat.ts";
export {
  getInSeatDeliveryAvailability,
  InSeatDeliveryUnavailableReason,
} from "./getInSeatDeliveryAvailability.ts";
export { getRequiredSeatCount } from "./getRequiredSeatCount.ts";
export { hasAllocatedSeating, isCustomTicketingMessageExpanded } from "./hasAllocatedSeating.ts";
export { getClosedAreaLimits, isAreaCategorySelectable } from "./isAreaCategorySelectable.ts";
export { loadSeatAvailability } from "./loadSeatAvailability.ts";
export { isSoldOutError, loadSeatLayoutForShowtime } from "./loadSeatLayout.ts";
export {
  cannotLeaveGapsBetweenSelectedSeatsRule,
  gapsRuleOptionsSchema,
} from "./rules/cannotLeaveGapsBetweenSelectedSeatsRule.ts";
export {
  isSofaSeatType,
  mustFillSofaSeatsRule,
  mustSelectAssociatedWheelchairSeatRule,
  sofaRuleOptionsSchema,
} from "./rules/groupedSeatRules.ts";
export { mustRespectSeatSelectionLimitsRule } from "./rules/mustRespectSeatSelectionLimitsRule.ts";
export { SeatSelectionRuleName } from "./rules/SeatSelectionRule.ts";
export {
  aisleGapRuleOptionsSchema,
  cannotLeaveSingleSeatGapFromAisleRule,
  cannotLeaveSingleSeatGapFromUnavailableSeatRule,
  unavailableSeatGapRuleOptionsSchema,
} from "./rules/singleSeatGapRules.ts";
export { countAvailableSeats, getSeatsById } from "./seatIndex.ts";
export {
  getSeatLayout,
  getSeatLayoutAreaCategories,
  getShowtimeSeatAvailability,
} from "./seatLayouts.ts";
export type { SeatMapData, SeatSelectionLimits } from "./SeatMapData.ts";
export { seatPickerDataSchema } from "./seatPickerDataSchema.ts";
export { isSeatSelectable, toggleSeatSelection } from "./toggleSeatSelection.ts";
export type { SeatState } from "./toggleSeatSelection.ts";
export { validateSeatSelection } from "./validateSeatSelection.ts";
