export {
  getChildCompletedOrders,
  getCompletedStandardOrder,
  loadCompletedOrder,
} from "./completedOrders.ts";
export { isFilmRatingScaleQuestion } from "./isFilmRatingScaleQuestion.ts";
export { isOrderFullyRefunded } from "./isOrderFullyRefunded.ts";
export { splitLinkedOrders } from "./splitLinkedOrders.ts";
export type { CompletedOrderGroup } from "./splitLinkedOrders.ts";
