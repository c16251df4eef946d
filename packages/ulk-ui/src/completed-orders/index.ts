export { WexelCompletedOrderContextComponent } from "./context/CompletedOrderContext.tsx";
export { showStoredCompletedOrder } from "./query/showStoredCompletedOrder.ts";
export { WexelCompletedOrderComponent } from "./root/CompletedOrder.tsx";
