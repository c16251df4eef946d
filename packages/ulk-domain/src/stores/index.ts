export { createLoadable, getLoadablePayload, type Loadable, LoadingState } from "./loadable.ts";
export {
  domainStorageKey,
  localStorageOrMemory,
  sessionStorageOrMemory,
} from "./browserStorage.ts";
export type { KeyValueStorage } from "./browserStorage.ts";
export { resetDomainStores } from "./stores.ts";
export { isStoringStopped, stopStoring } from "./storing.ts";
export { mergeBrowsingRelatedData } from "./relatedData.ts";
