export { getOrderItemLines } from "./orderItemLines.ts";
