export { WexelCompletedOrderContextComponent } from "./context/CompletedOrderContext.tsx";
export { showStoredCompletedOrder } from "./query/showStoredCompletedOrder.ts";
export { watchLoadedCompletedOrders } from "./query/watchLoadedCompletedOrders.ts";
export { WexelCompletedOrderComponent } from "./root/CompletedOrder.tsx";
