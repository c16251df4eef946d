export { WexelCompletedOrderContextComponent } from "./context/CompletedOrderContext.tsx";
export { CompletedOrderListMode } from "./list/CompletedOrderList.defaults.ts";
export { WexelCompletedOrderListComponent } from "./list/CompletedOrderList.tsx";
export { CompletedOrderListSkeleton } from "./list/CompletedOrderListSkeleton.tsx";
export { watchLoadedCompletedOrders } from "./query/completedOrderQuery.ts";
export {
  isCompletedOrderKnown,
  showStoredCompletedOrder,
} from "./query/showStoredCompletedOrder.ts";
export { useCompletedOrderQueryContext } from "./query/CompletedOrderQueryContext.ts";
export { WexelCompletedOrderComponent } from "./root/CompletedOrder.tsx";
