export { WexelStandardOrderContextComponent } from "./StandardOrderContext.tsx";
export { StandardOrderContextType } from "./StandardOrderContextValue.ts";
export { useOrderContextShowtimeId } from "./useOrderContextShowtimeId.ts";
