export {
  CreateFullRefundError,
  CreateFullRefundErrorCode,
  SetItemDeliveriesAsRequestedError,
  SetItemDeliveriesAsRequestedErrorCode,
  SwapSeatsError,
  SwapSeatsErrorCode,
} from "../../sales-api/contract/errors/completedOrders.ts";
export {
  SetSurveyResponsesError,
  SetSurveyResponsesErrorCode,
} from "../../sales-api/contract/errors/surveys.ts";
export { TermsAndConditionsState } from "../../stores/OrderSelections.ts";
export {
  getAddedFoodSchedules,
  getAddFoodOptions,
  getItemDeliveryModeForMethod,
} from "./addedFoodOptions.ts";
export type { AddFoodOption } from "./addedFoodOptions.ts";
export {
  getCompletedOrderItemDeliveries,
  getItemPreparationPrompt,
  requestItemPreparation,
} from "./completedItemDeliveries.ts";
export type {
  CompletedOrderItemDeliveryDetails,
  ItemPreparationPrompt,
} from "./completedItemDeliveries.ts";
export { selectCompletedOrderData } from "./completedOrderData.ts";
export type { CompletedOrderData } from "./completedOrderData.ts";
export {
  computeCompletedOrderState,
  getOrderShowtimeStatus,
  isActiveOrUnpaidOrderStatus,
} from "./completedOrderState.ts";
export type { CompletedOrderShowtime, CompletedOrderState } from "./completedOrderState.ts";
export { completeStoredOrder } from "./completeStoredOrder.ts";
export {
  completeOrder,
  handleOrderCompletion,
  refreshMemberAfterPurchase,
} from "./completeOrder.ts";
export { fetchMemberOrders } from "./fetchMemberOrders.ts";
export { CompletedOrderListType, groupCompletedOrders } from "./groupCompletedOrders.ts";
export type { CompletedOrderListGroup } from "./groupCompletedOrders.ts";
export { isFilmRatingScaleQuestion } from "./isFilmRatingScaleQuestion.ts";
export { isUpcomingCompletedOrder } from "./isUpcomingCompletedOrder.ts";
export { joinStoredOrders } from "./joinStoredOrders.ts";
export { loadOrderCompletion } from "./loadOrderCompletion.ts";
export { loadPaymentOutcome } from "./loadPaymentOutcome.ts";
export { readCalendarFile } from "./readCalendarFile.ts";
export {
  getOrderToRefundFirst,
  getRefundUnavailableReason,
  isFullRefundAvailable,
  isRefundExpected,
  refundOrder,
} from "./refunds.ts";
export type { FullRefundUnavailableReason } from "./refunds.ts";
export { resetOrderExpiry } from "./resetOrderExpiry.ts";
export { selectOrderList } from "./selectOrderList.ts";
export { separateOrders } from "./separateOrders.ts";
export { fetchSurvey, isSurveyOpen, saveSurveyResponses } from "./surveys.ts";
export {
  dropTakenSeats,
  fetchSwapSeatsHall,
  getSwapSeatsMapData,
  getSwapSeatsUnavailableReason,
  swapSeats,
  SwapSeatsUnavailableReason,
} from "./swapSeats.ts";
export type { SwapSeatsHall } from "./swapSeats.ts";
export {
  checkTermsAndConditionsAccepted,
  getTermsAndConditionsState,
  setTermsAndConditionsAccepted,
} from "./termsAndConditions.ts";
export {
  findTicketToOpen,
  getReminderTime,
  getUpcomingVisit,
  isInAutoOpenWindow,
} from "./upcomingVisits.ts";
export { fetchAppleWalletPass, fetchCalendarFile, fetchGoogleWalletPass } from "./orderAssets.ts";
