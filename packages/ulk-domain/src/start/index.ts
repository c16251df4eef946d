export { checkBuildCommit } from "./checkBuildCommit.ts";
export { exposeDebugHandle } from "./exposeDebugHandle.ts";
export { initialise } from "./initialise.ts";
export {
  endRefresh,
  isRefreshAwaited,
  refreshDomainData,
  takeRefreshFailure,
} from "./refreshDomainData.ts";
export type { RefreshedData } from "./refreshDomainData.ts";
