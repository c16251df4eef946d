export { checkBuildCommit } from "./checkBuildCommit.ts";
export { exposeDebugHandle } from "./exposeDebugHandle.ts";
export { initialise } from "./initialise.ts";
export { resetDomainData } from "./resetDomainData.ts";
export type { ResetData } from "./resetDomainData.ts";
