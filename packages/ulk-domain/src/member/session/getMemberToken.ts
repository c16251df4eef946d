import { withTimeout } from "../../http/withTimeout.ts";
import { now } from "../../records/now.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { isTokenExpired, isTokenStale } from "../../sales-api/tokenTimes.ts";
import { endRefusedSession } from "./endRefusedSession.ts";
import { refreshMemberToken } from "./refreshMemberToken.ts";
import { readToken } from "./storedToken.ts";

// In milliseconds: how long the member waits for a renewal, with an expired token and with one that still counts.
const longestWait = 30_000;
const shortWait = 5000;

/** In milliseconds: how long the old token serves without another attempt to renew it. */
const pauseAfterAttempt = 30_000;

let lastAttempt: { token: string; at: number } | undefined;

const renewMeanwhile = (token: MemberAuthToken) => {
  const isPausing =
    lastAttempt?.token === token.refresh_token && now() < lastAttempt.at + pauseAfterAttempt;
  if (isPausing) return;
  lastAttempt = { token: token.refresh_token, at: now() };
  void refreshMemberToken(token).catch(() => {});
};

/** Returns the old token if that takes too long, and undefined instead of an expired one. */
const renewInTime = async (token: MemberAuthToken, wait: number) => {
  const renewed = await withTimeout(() => refreshMemberToken(token), wait).catch(() => token);
  return renewed && !isTokenExpired(renewed.access_token) ? renewed : undefined;
};

/**
 * The signed-in member's token for a request. An old one is renewed, and serves meanwhile. Only if it has expired, a
 * request that needs the member waits; others are sent without it, as the server refuses it even where guests need none.
 */
export const getMemberToken = async (isMemberNeeded: boolean) => {
  const token = await readToken();
  if (!token) return undefined;
  try {
    if (!isTokenStale(token.access_token)) return token;
  } catch (error) {
    // An invalid token would make every request fail, even those that guests can make.
    return endRefusedSession(error);
  }
  if (!isTokenExpired(token.access_token)) {
    if (isMemberNeeded) renewMeanwhile(token);
    return token;
  }
  return isMemberNeeded ? renewInTime(token, longestWait) : undefined;
};

/** For a page of the chain that keeps the token while the member uses it: it mustn't be about to expire. */
export const getLastingMemberToken = async () => {
  const token = await getMemberToken(true);
  return token && isTokenStale(token.access_token) ? renewInTime(token, shortWait) : token;
};
