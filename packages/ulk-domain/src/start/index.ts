export { exposeDebugHandle } from "./exposeDebugHandle.ts";
export { initialise } from "./initialise.ts";
