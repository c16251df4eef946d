export { createLoadable, getLoadablePayload, type Loadable, LoadingState } from "./loadable.ts";
