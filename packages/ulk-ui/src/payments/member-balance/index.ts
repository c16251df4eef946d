export { WexelMemberBalancePaymentFormComponent } from "./MemberBalancePaymentForm.tsx";
