// Texts of the components that apps take over into their own. The files hold nothing else, as an app needs its texts
// before it draws.
export { completedOrderContextTexts } from "../completed-orders/context/completedOrderContextTexts.ts";
export { itemDeliveryTexts } from "../completed-orders/settings/itemDeliveryTexts.ts";
export { orderActionTexts } from "../completed-orders/settings/orderActionTexts.ts";
export { refundTexts } from "../completed-orders/settings/refundTexts.ts";
export { ticketTexts } from "../completed-orders/settings/ticketTexts.ts";
export { seatDescriptionTexts } from "../frame/settings/seatDescriptionTexts.ts";
export {
  seatSelectionTextNames,
  seatSelectionTexts,
} from "../frame/settings/seatSelectionTexts.ts";
export { bookingModeTexts } from "../order/booking-mode/bookingModeTexts.ts";
export { orderContextTexts } from "../order/context/orderContextTexts.ts";
export { deliveryModeTexts } from "../order/deliveries/deliveryModeTexts.ts";
export { itemPickerTexts } from "../order/items/settings/itemPickerTexts.ts";
export { redemptionCardPickerTexts } from "../order/redemption-codes/redemptionCardPickerTexts.ts";
export { redemptionCodeFormTexts } from "../order/redemption-codes/redemptionCodeFormTexts.ts";
export { showtimeSummaryTexts } from "../order/showtime-summary/showtimeSummaryTexts.ts";
export { ticketPickerTexts } from "../order/tickets/ticketPickerTexts.ts";
export { dealVoucherTexts } from "../payments/deal-voucher/dealVoucherTexts.ts";
export { orderPaymentTexts } from "../payments/form/orderPaymentTexts.ts";
export { memberBalanceTexts } from "../payments/member-balance/memberBalanceTexts.ts";
