import { orderItemOperations } from "./orderItems.ts";
import { itemProfileOperations } from "./profiles.ts";

/** Everything about food, drinks and gifts. */
export const itemOperations = { ...itemProfileOperations, ...orderItemOperations };
