export { WexelStandardOrderContextComponent } from "./StandardOrderContext.tsx";
export { StandardOrderContextType, useStandardOrderContext } from "./StandardOrderContextValue.ts";
