export { isMemberBalancePayment, isRemovablePayment } from "./paymentKinds.ts";
