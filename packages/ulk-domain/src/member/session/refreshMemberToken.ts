import { MemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { translateApiError } from "../../errors/translateApiError.ts";
import { withTimeout } from "../../http/withTimeout.ts";
import { logger } from "../../logger/logger.ts";
import { runInTurn } from "../../records/tabLocks.ts";
import { SignInErrorCode } from "../../sales-api/contract/errors/members.ts";
import { GrantType } from "../../sales-api/contract/member-account.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { isTokenExpired } from "../../sales-api/tokenTimes.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { endRefusedSession } from "./endRefusedSession.ts";
import { isStored, readToken } from "./storedToken.ts";
import { updateMemberSignedInFromToken } from "./verifyMemberSession.ts";

const memberCodes = {
  [SignInErrorCode.MemberLocked]: MemberErrorCode.MemberLocked,
  [SignInErrorCode.RefreshTokenExpired]: MemberErrorCode.RefreshTokenExpired,
};

/** Throws a `MemberError` only if the server refuses. */
const requestMemberTokenRefresh = ({ refresh_token }: MemberAuthToken) =>
  ulkapiClient.instance.v1.loyalty.members.authentication
    .createToken({ grant_type: GrantType.RefreshToken, refresh_token })
    .catch((error: unknown) => {
      throw translateApiError(error, MemberError, memberCodes);
    });

/** Returns the server's refusal, if the refused token is still the one that is stored. */
const renew = async (token: MemberAuthToken) => {
  // Meanwhile the member may sign out, another may sign in, or another tab may have renewed the token.
  if (!(await isStored(token))) return undefined;
  try {
    const renewed = await requestMemberTokenRefresh(token);
    if (await isStored(token)) await updateMemberSignedInFromToken(renewed);
  } catch (error) {
    if (error instanceof MemberError && (await isStored(token))) return error;
    logger.warn("Failed to refresh authentication token, the next call tries again.", error);
  }
  return undefined;
};

const running = new Map<string, ReturnType<typeof renew>>();

/** A refresh token counts once: one request uses it, in all tabs. */
const renewOnce = (token: MemberAuthToken) => {
  const key = token.refresh_token;
  const renewal =
    running.get(key) ??
    runInTurn("member token", () => renew(token)).finally(() => void running.delete(key));
  running.set(key, renewal);
  return renewal;
};

/**
 * Renews the stored token and returns the one to use: the old one if the server can't be reached. The session ends,
 * and there is none, only if the server accepts neither part of it: the old access token counts until it expires,
 * unless `isRefused` says that the server has refused it.
 */
export const refreshMemberToken = async (token: MemberAuthToken, isRefused = false) => {
  const refusal = await renewOnce(token);
  const hasEnded = refusal && (isRefused || isTokenExpired(token.access_token));
  if (hasEnded && (await isStored(token))) return endRefusedSession(refusal);
  return readToken();
};

/** In milliseconds: a request for a renewal takes no longer. */
const longestRenewal = 30_000;

/**
 * To be awaited before the page reloads: the response to a running renewal would be lost, and with it the session.
 * Never fails.
 */
export const whenTokenIsRenewed = () =>
  withTimeout(() => Promise.all(running.values()), longestRenewal).then(
    () => {},
    () => {},
  );
