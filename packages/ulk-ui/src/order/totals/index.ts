export { WexelOrderTotalsComponent } from "./OrderTotals.tsx";
