import type { AuthTokenProvider } from "../configuration/Configuration.ts";
import { followServerClock, now } from "../records/now.ts";
import { isTokenExpired, isTokenStale, readTokenTimes } from "../sales-api/tokenTimes.ts";
import { shareFetch } from "./shareFetch.ts";

/** In milliseconds: how long the last token is used without another attempt to renew it. */
const pauseAfterFailure = 30_000;

/**
 * Caches the app's bearer token, and requests a new one from the host app when it gets old. If that
 * fails, the last one serves until it expires: the guest may be in the middle of a booking. A token that the server
 * has refused is replaced at once; then a failure is the caller's.
 */
export const createAuthTokenProvider = (requestToken: AuthTokenProvider) => {
  let token: string | undefined;
  let nextRenewal = 0;
  const getLast = () => (token !== undefined && !isTokenExpired(token) ? token : undefined);

  const renew = shareFetch(async () => {
    const newToken = await requestToken(getLast() !== undefined);
    // Throws if it is no token, such as the sign-in page of a hotel's network: never cache that.
    const { issuedAt, expiresAt } = readTokenTimes(newToken);
    // Servers may hide the date of their responses from the app.
    followServerClock(issuedAt, expiresAt);
    token = newToken;
    return newToken;
  });

  return async (refusedToken?: string) => {
    const last = getLast();
    if (last !== undefined && last === refusedToken) return renew();
    if (last !== undefined && (!isTokenStale(last) || now() < nextRenewal)) return last;
    try {
      return await renew();
    } catch (error) {
      if (last === undefined || isTokenExpired(last)) throw error;
      nextRenewal = now() + pauseAfterFailure;
      return last;
    }
  };
};
