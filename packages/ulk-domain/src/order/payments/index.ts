export { addGiftCardPayment } from "./addGiftCardPayment.ts";
export { loadCurrentEmbeddedPayment } from "./loadCurrentEmbeddedPayment.ts";
export {
  getMaximumMemberBalancePayment,
  getUsableMemberBalance,
  loadMaximumMemberBalancePayment,
  setMemberBalancePayment,
} from "./memberBalancePayment.ts";
export {
  clearCurrentRedirectPayment,
  createRedirectPayment,
  getCurrentRedirectPayment,
  loadCurrentRedirectPayment,
  updateOrderExpiryFromPayment,
} from "./redirectPayment.ts";
export { removeOrderPayment } from "./removeOrderPayment.ts";
export { getWebPaymentMethods, loadWebPaymentMethods } from "./webPaymentMethods.ts";
