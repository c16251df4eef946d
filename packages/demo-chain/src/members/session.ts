import { randomUUID } from "node:crypto";
import type { IncomingHttpHeaders } from "node:http";
import type { MemberAuthToken } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { Refusal } from "../chain/operations.ts";
import { createToken } from "../chain/token.ts";
import { dropExpiredUnits } from "./balance.ts";
import { membersOf } from "./members.ts";
import type { MemberEntry } from "./members.ts";

export const sessionCookie = "wexel-loyalty-member-session";

interface Session {
  memberId: string;
  /** In milliseconds. */
  expiresAt: number;
}

const sessionsOf = perChain(() => ({
  byToken: new Map<string, Session>(),
  /** Each can be used once. */
  memberByRefreshToken: new Map<string, string>(),
}));

export const tokenSettingsOf = perChain(() => ({
  /** How long a session lasts, in seconds. */
  life: 60 * 60,
  refusesRefreshes: false,
}));

export const openSession = (chain: Chain, memberId: string): MemberAuthToken => {
  const { byToken, memberByRefreshToken } = sessionsOf(chain);
  const { life } = tokenSettingsOf(chain);
  for (const [token, { expiresAt }] of byToken) if (expiresAt <= chain.now()) byToken.delete(token);
  const token = { access_token: createToken(chain, memberId, life), refresh_token: randomUUID() };
  byToken.set(token.access_token, { memberId, expiresAt: chain.now() + life * 1000 });
  memberByRefreshToken.set(token.refresh_token, memberId);
  return token;
};

/** The member of the refresh token, which can't be used again. */
export const takeRefreshToken = (chain: Chain, token: string) => {
  const { memberByRefreshToken } = sessionsOf(chain);
  const entry = membersOf(chain).get(memberByRefreshToken.get(token) ?? "");
  memberByRefreshToken.delete(token);
  if (!entry || tokenSettingsOf(chain).refusesRefreshes)
    throw new Refusal(401, { message: "This refresh token does not count." });
  return entry;
};

/** Ends all sessions of the member, or without an id of all members. */
export const endSessions = (chain: Chain, memberId?: string) => {
  const { byToken, memberByRefreshToken } = sessionsOf(chain);
  for (const [token, session] of byToken)
    if (!memberId || session.memberId === memberId) byToken.delete(token);
  for (const [token, id] of memberByRefreshToken)
    if (!memberId || id === memberId) memberByRefreshToken.delete(token);
};

/** The session token; the header takes precedence over the cookie. */
const tokenIn = ({ loyaltysessiontoken, cookie = "" }: IncomingHttpHeaders) =>
  typeof loyaltysessiontoken === "string"
    ? loyaltysessiontoken
    : (new RegExp(`(?:^|; )${sessionCookie}=([^;]*)`).exec(cookie)?.[1] ?? "");

export const closeSession = (chain: Chain, headers: IncomingHttpHeaders) =>
  void sessionsOf(chain).byToken.delete(tokenIn(headers));

/** The member who sends this request; undefined for a guest, and after the session has ended. */
export const memberOf = (chain: Chain, headers: IncomingHttpHeaders): MemberEntry | undefined => {
  const session = sessionsOf(chain).byToken.get(tokenIn(headers));
  if (!session || session.expiresAt <= chain.now()) return undefined;
  const entry = membersOf(chain).get(session.memberId);
  if (entry) dropExpiredUnits(chain, entry);
  return entry;
};

export const requireMember = (chain: Chain, headers: IncomingHttpHeaders): MemberEntry => {
  const entry = memberOf(chain, headers);
  if (!entry) throw new Refusal(401, { message: "Sign in first." });
  return entry;
};
