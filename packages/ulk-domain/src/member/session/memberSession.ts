import type { MemberSession } from "../../sales-api/createTransport.ts";
import { endRefusedSession } from "./endRefusedSession.ts";
import { isMemberSignedIn, rememberOwner, rememberSession } from "./isMemberSignedIn.ts";
import { refreshMemberToken } from "./refreshMemberToken.ts";
import { readToken } from "./storedToken.ts";

/** For the client of the sales API, which notices first that the server has ended the session. */
export const memberSession: MemberSession = {
  remember: rememberSession,
  rememberOwner,
  renew: async (refusedToken) => {
    const stored = await readToken();
    const isRefused = stored?.access_token === refusedToken;
    const renewed = isRefused ? await refreshMemberToken(stored, isRefused) : stored;
    return renewed?.access_token !== refusedToken;
  },
  end: async (refusal, refusedToken) => {
    const stored = await readToken();
    // Only the newest token says whether the session has ended. Cookies have none.
    const isNewest = (stored?.access_token ?? null) === refusedToken;
    if (isMemberSignedIn() && isNewest) await endRefusedSession(refusal);
  },
};
