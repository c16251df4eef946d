import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { OrderCartProps } from "./OrderCart.defaults.ts";

/** The props of the cart, for its sections. */
export const OrderCartContext = createComponentContext<OrderCartProps>();
