import type { LoadableEntry } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";

interface MemberDataRequest<Result, Payload> {
  api: () => Promise<Result>;
  state: LoadableEntry<Payload>;
  toPayload: (result: Result) => Payload;
  /** Stores the related records of the response. */
  storeRelatedData?: (result: Result, cacheDuration: number) => void;
  reload?: boolean;
}

/** Loads data of the member. Fails if they sign out meanwhile. */
export const loadMemberData = <Result, Payload>(request: MemberDataRequest<Result, Payload>) => {
  const { api, state, toPayload, storeRelatedData, reload } = request;
  return loadWithCache({
    api,
    state,
    cacheDuration: getCacheDuration("member"),
    onSuccess: (result, cacheDuration) => {
      storeRelatedData?.(result, cacheDuration);
      return toPayload(result);
    },
    reloadCachedData: reload,
  });
};
