import { randomUUID } from "node:crypto";
import type { IncomingHttpHeaders } from "node:http";
import type { MemberAuthToken } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { Refusal } from "../chain/operations.ts";
import { createToken } from "../chain/token.ts";
import { membersOf } from "./members.ts";
import type { MemberEntry } from "./members.ts";

export const sessionCookie = "wexel-loyalty-member-session";

interface Session {
  memberId: string;
  /** In milliseconds. */
  expiresAt: number;
}

export const sessionsOf = perChain(() => ({
  /** How long a token counts, in seconds. */
  life: 60 * 60,
  refusesRefreshes: false,
  byToken: new Map<string, Session>(),
  /** Each renews a session once. */
  memberByRefreshToken: new Map<string, string>(),
}));

export const openSession = (chain: Chain, memberId: string): MemberAuthToken => {
  const { life, byToken, memberByRefreshToken } = sessionsOf(chain);
  for (const [token, { expiresAt }] of byToken) if (expiresAt <= chain.now()) byToken.delete(token);
  const token = { access_token: createToken(chain, memberId, life), refresh_token: randomUUID() };
  byToken.set(token.access_token, { memberId, expiresAt: chain.now() + life * 1000 });
  memberByRefreshToken.set(token.refresh_token, memberId);
  return token;
};

/** What the member's app or browser shows: the header counts before the cookie. */
export const tokenIn = ({ loyaltysessiontoken, cookie = "" }: IncomingHttpHeaders) =>
  typeof loyaltysessiontoken === "string"
    ? loyaltysessiontoken
    : new RegExp(`(?:^|; )${sessionCookie}=([^;]*)`).exec(cookie)?.[1];

/** Who sends this request; undefined for a guest, and for a member whose session has ended. */
export const memberOf = (chain: Chain, headers: IncomingHttpHeaders): MemberEntry | undefined => {
  const session = sessionsOf(chain).byToken.get(tokenIn(headers) ?? "");
  if (!session || session.expiresAt <= chain.now()) return undefined;
  return membersOf(chain).get(session.memberId);
};

export const requireMember = (chain: Chain, headers: IncomingHttpHeaders): MemberEntry => {
  const entry = memberOf(chain, headers);
  if (!entry) throw new Refusal(401, { message: "Sign in first." });
  return entry;
};
