export { TermsAndConditionsState } from "../../stores/OrderSelections.ts";
export {
  fetchCompletedOrder,
  getChildCompletedOrders,
  getCompletedStandardOrder,
  isOrderFullyRefunded,
  loadCompletedOrder,
} from "./completedOrders.ts";
export { completeOrder, handleOrderCompletion } from "./completeOrder.ts";
export { isFilmRatingScaleQuestion } from "./isFilmRatingScaleQuestion.ts";
export { loadOrderCompletion } from "./loadOrderCompletion.ts";
export { resetOrderExpiry } from "./resetOrderExpiry.ts";
export { splitLinkedOrders } from "./splitLinkedOrders.ts";
export type { CompletedOrderGroup } from "./splitLinkedOrders.ts";
export {
  checkTermsAndConditionsAccepted,
  getTermsAndConditionsState,
  setTermsAndConditionsAccepted,
} from "./termsAndConditions.ts";
