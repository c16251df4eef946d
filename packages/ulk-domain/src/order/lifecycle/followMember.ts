import { logger } from "../../logger/logger.ts";
import type { Member } from "../../sales-api/contract/members.ts";
import { getOrder, hasOrderCustomer } from "./currentOrder.ts";
import { getSaidCustomer } from "./guest.ts";
import { isStandardOrder } from "./orderKinds.ts";

// The pages of an order have this code; a start without one doesn't need it.
const importOrderCustomer = async () => import("./orderCustomer.ts");

/** Never fails: the sign-in has succeeded even if the order has expired. */
export const setOrderCustomerOnSignIn = async () => {
  const order = getOrder();
  if (!isStandardOrder(order) || order.hasCustomer) return;
  try {
    await (await importOrderCustomer()).setOrderCustomerFromMember();
  } catch (error) {
    logger.error("Failed to make the member the customer of the order.", error);
  }
};

/** Never fails: the member's own record has been changed. */
export const updateOrderCustomerOnChange = async (former: Member, member: Member) => {
  if (!hasOrderCustomer() && !getSaidCustomer()) return;
  try {
    await (await importOrderCustomer()).updateOrderCustomerFromMember(former, member);
  } catch (error) {
    logger.error("The order keeps the member's former details.", error);
  }
};
