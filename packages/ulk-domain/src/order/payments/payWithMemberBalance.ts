import { getMemberBalancePayment } from "../contents/orderPayments.ts";
import { getUsableMemberBalance, setMemberBalancePayment } from "./memberBalancePayment.ts";
import { removeOrderPayment } from "./removeOrderPayment.ts";

/** Pays this much from the member's balance, or as much as possible. 0 removes the payment. */
export const payWithMemberBalance = async (value = getUsableMemberBalance()) => {
  const payment = getMemberBalancePayment();
  if (value > 0) await setMemberBalancePayment({ value });
  else if (payment) await removeOrderPayment(payment.id);
};
