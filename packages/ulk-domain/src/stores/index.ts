export { getExpiry, type Loadable, LoadingState } from "./loadable.ts";
export {
  mergeBrowsingRelatedData,
  mergeMenuRelatedData,
  mergeTicketRelatedData,
} from "./relatedData.ts";
export { keepList } from "./selector.ts";
export { resetDomainStores } from "./stores.ts";
export { isStoringStopped, stopStoring } from "./storing.ts";
