/*
 * Shows the member balance form as a guest sees it, while an amount is chosen, and while it loads.
 * The example order is stored first, because the payment form draws nothing without a suitable
 * order.
 */
import { storeExampleOrder } from "../../order/exampleOrder.ts";
import { MemberBalanceAmountForm } from "./MemberBalanceAmountForm.tsx";
import { WexelMemberBalancePaymentFormComponent } from "./MemberBalancePaymentForm.tsx";
import { MemberBalancePaymentFormSkeleton } from "./MemberBalancePaymentFormSkeleton.tsx";

storeExampleOrder();

/**
 * The amount form is drawn directly, with fixed limits and handlers that do nothing, so it needs
 * no signed-in member.
 */
export const memberBalancePaymentFormExamples = {
  "A guest": <WexelMemberBalancePaymentFormComponent />,
  "Choosing an amount": (
    <MemberBalanceAmountForm
      className="wx-member-balance-payment-form-body__form"
      label="Select amount"
      loadingIconName="spinner"
      initialAmount={5}
      maximum={12.5}
      onError={() => {}}
      onClose={() => {}}
    />
  ),
  Loading: <MemberBalancePaymentFormSkeleton />,
};
