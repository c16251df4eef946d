export { WexelOrderTotalsComponent } from "./OrderTotals.tsx";
export { TotalsStub } from "./TotalsStub.tsx";
