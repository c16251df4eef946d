export { WexelStandardOrderContextComponent } from "./StandardOrderContext.tsx";
export { StandardOrderContextType, useStandardOrderContext } from "./StandardOrderContextValue.ts";
export { useOrderContextShowtimeId } from "./useOrderContextShowtimeId.ts";
