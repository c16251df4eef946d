export { checkBuildCommit } from "./checkBuildCommit.ts";
export { exposeDebugHandle } from "./exposeDebugHandle.ts";
export { initialise } from "./initialise.ts";
export {
  endRefresh,
  isRefreshAwaited,
  refreshDomainData,
  returnRefreshFailure,
  takeRefreshFailure,
} from "./refreshDomainData.ts";
export type { RefreshedData } from "./refreshDomainData.ts";
