export { WexelEventContextComponent } from "./context/EventContext.tsx";
export { useEventContext } from "./context/EventContextValue.ts";
