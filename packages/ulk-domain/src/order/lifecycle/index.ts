export type { OrderEnd } from "../../stores/orderStates.ts";
export { abandonOrder, clearOrderState } from "./abandonOrder.ts";
export { cancelOrderById } from "./cancelOrderById.ts";
export { createChildOrder, createStandardOrder, createSubscriptionOrder } from "./createOrder.ts";
export {
  getOrder,
  getOrderBookingMode,
  getOrderExpiresAt,
  getOrderId,
  getOrderSelections,
  getOrderSiteId,
  getOrderSiteOrderLocationId,
  getOrderType,
  getParentOrderId,
  hasOrder,
  hasOrderCustomer,
  isOrderExpired,
  isOrdering,
} from "./currentOrder.ts";
export {
  getSaidCustomer,
  getTypedCustomerDetails,
  hasTypedCustomerDetails,
  setSaidCustomer,
  setTypedCustomerDetails,
} from "./guest.ts";
export {
  isActionRunning,
  isOrderActionInProgress,
  registerInProgressAction,
} from "./inProgressActions.ts";
export { setOrderBookingMode } from "./orderChoices.ts";
export {
  ensureOrderCustomer,
  getOrderCustomer,
  loadOrderCustomer,
  setOrderCustomer,
  toOrderCustomer,
} from "./orderCustomer.ts";
export {
  hasExpiresAtPassed,
  isCompletedStandardOrder,
  isStandardOrder,
  isStandardOrGiftShopOrder,
  isSubscriptionOrder,
} from "./orderKinds.ts";
export type { OrderPlace } from "./OrderPlace.ts";
export { loadPaidOrderCompletion } from "./paidOrderCompletion.ts";
export { isRemovablePayment } from "./paymentKinds.ts";
export { reloadOrder } from "./reloadOrder.ts";
export {
  expireOrder,
  getOrderEnd,
  reportOrderCompleted,
  settleIfNotFound,
  settleOrder,
} from "./settleOrder.ts";
export { storeOrderAnswer } from "./storeOrderAnswer.ts";
export { getWebPaymentStatuses, isPaymentUndecided, setWebPaymentStatuses } from "./webPayments.ts";
