export { startErrorTracking } from "./startErrorTracking.ts";
