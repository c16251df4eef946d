import { configurationSettings } from "../../configuration/configurationSettings.ts";
import type { MemberSession } from "../../sales-api/createTransport.ts";
import { endRefusedSession } from "./endRefusedSession.ts";
import { isMemberSignedIn, rememberSession } from "./isMemberSignedIn.ts";
import { refreshMemberToken } from "./refreshMemberToken.ts";

/** For the client of the sales API, which notices first that the server has ended the session. */
export const memberSession: MemberSession = {
  remember: rememberSession,
  renew: async (refusedToken) => {
    const stored = await configurationSettings.data.loyalty.authentication.getToken?.();
    const isRefused = stored?.access_token === refusedToken;
    const renewed = isRefused ? await refreshMemberToken(stored) : stored;
    return renewed?.access_token !== refusedToken;
  },
  end: async (refusal, refusedToken) => {
    const stored = await configurationSettings.data.loyalty.authentication.getToken?.();
    // An expired token isn't sent. The next request tries again to renew it.
    const isUnsent = stored && !refusedToken;
    if (isMemberSignedIn() && !isUnsent) await endRefusedSession(refusal);
  },
};
