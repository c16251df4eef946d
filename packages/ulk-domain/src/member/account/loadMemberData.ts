import type { LoadableEntry } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { rememberMember } from "../session/isMemberSignedIn.ts";

interface MemberDataRequest<Answer, Payload> {
  api: () => Promise<Answer>;
  state: LoadableEntry<Payload>;
  toPayload: (answer: Answer) => Payload;
  /** Stores the related records of the response. */
  storeRelatedData?: (answer: Answer, cacheDuration: number) => void;
  reload?: boolean;
}

/**
 * Loads data of the member. If they sign out meanwhile, only the caller gets it: the store no
 * longer uses the entry.
 */
export const loadMemberData = <Answer, Payload>(request: MemberDataRequest<Answer, Payload>) => {
  const { api, state, toPayload, storeRelatedData, reload } = request;
  const isStillSignedIn = rememberMember();
  return loadWithCache({
    api,
    state,
    cacheDuration: getCacheDuration("member"),
    onSuccess: (answer, cacheDuration) => {
      if (isStillSignedIn()) storeRelatedData?.(answer, cacheDuration);
      return toPayload(answer);
    },
    reloadCachedData: reload,
  });
};
