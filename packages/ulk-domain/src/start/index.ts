export { checkBuildCommit } from "./checkBuildCommit.ts";
export { exposeDebugHandle } from "./exposeDebugHandle.ts";
export { initialise } from "./initialise.ts";
export { getRefreshCount, refreshDomainData, takeRefreshFailure } from "./refreshDomainData.ts";
export type { RefreshedData } from "./refreshDomainData.ts";
