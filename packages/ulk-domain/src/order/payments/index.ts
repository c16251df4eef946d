export { addGiftCardPayment } from "./addGiftCardPayment.ts";
export { createEmbeddedPayment, fetchCurrentEmbeddedPayment } from "./embeddedPaymentRequests.ts";
export { isOrderNotReadyError } from "./assertOrderReady.ts";
export {
  getMaximumMemberBalancePayment,
  getUsableMemberBalance,
  loadMaximumMemberBalancePayment,
} from "./memberBalancePayment.ts";
export { payWithMemberBalance } from "./payWithMemberBalance.ts";
export { prepareOrderPayment } from "./prepareOrderPayment.ts";
export {
  clearCurrentRedirectPayment,
  createRedirectPayment,
  getCurrentRedirectPayment,
  loadCurrentRedirectPayment,
  updateOrderExpiryFromPayment,
} from "./redirectPayment.ts";
export { removeOrderPayment } from "./removeOrderPayment.ts";
export { getWebPaymentMethods, loadWebPaymentMethods } from "./webPaymentMethods.ts";
