export { createLoadable, getLoadablePayload, type Loadable, LoadingState } from "./loadable.ts";
export { localStorageOrMemory, sessionStorageOrMemory } from "./browserStorage.ts";
export type { KeyValueStorage } from "./browserStorage.ts";
export { domainStorageKey } from "./persistedStorageCache.ts";
