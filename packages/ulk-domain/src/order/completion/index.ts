export { isFilmRatingScaleQuestion } from "./isFilmRatingScaleQuestion.ts";
export { isOrderFullyRefunded } from "./isOrderFullyRefunded.ts";
export { type CompletedOrderGroup, splitLinkedOrders } from "./splitLinkedOrders.ts";
