import type { LoadableEntry } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { rememberMember } from "../session/isMemberSignedIn.ts";

interface MemberDataRequest<Result, Payload> {
  api: () => Promise<Result>;
  state: LoadableEntry<Payload>;
  toPayload: (result: Result) => Payload;
  /** Stores the related records of the response. */
  storeRelatedData?: (result: Result, cacheDuration: number) => void;
  reload?: boolean;
}

/**
 * Loads data of the member. If they sign out meanwhile, only the caller gets it: the store no
 * longer uses the entry.
 */
export const loadMemberData = <Result, Payload>(request: MemberDataRequest<Result, Payload>) => {
  const { api, state, toPayload, storeRelatedData, reload } = request;
  const isStillSignedIn = rememberMember();
  return loadWithCache({
    api,
    state,
    cacheDuration: getCacheDuration("member"),
    onSuccess: (result, cacheDuration) => {
      if (isStillSignedIn()) storeRelatedData?.(result, cacheDuration);
      return toPayload(result);
    },
    reloadCachedData: reload,
  });
};
