import { logger } from "../../logger/logger.ts";
import { getOrder } from "./currentOrder.ts";
import { isStandardOrder } from "./orderKinds.ts";

/** Never fails: the sign-in has succeeded even if the order has expired. */
export const setOrderCustomerOnSignIn = async () => {
  const order = getOrder();
  if (!isStandardOrder(order) || order.hasCustomer) return;
  try {
    // The pages of an order have this code; a start without one doesn't need it.
    const { setOrderCustomerFromMember } = await import("./orderCustomer.ts");
    await setOrderCustomerFromMember();
  } catch (error) {
    logger.error("Failed to make the member the customer of the order.", error);
  }
};
