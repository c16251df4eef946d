import type { AuthTokenProvider } from "../configuration/Configuration.ts";
import { followServerClock } from "../records/now.ts";
import { isTokenStale, readTokenTimes } from "./isTokenStale.ts";
import { shareFetch } from "./shareFetch.ts";

/** Caches the app's bearer token, and requests a new one from the host app when it gets old. */
export const createAuthTokenProvider = (requestToken: AuthTokenProvider) => {
  let cachedToken: string | undefined;
  return shareFetch(async () => {
    const isLastTokenStale = cachedToken !== undefined && isTokenStale(cachedToken);
    if (cachedToken !== undefined && !isLastTokenStale) return cachedToken;
    cachedToken = undefined;
    const token = await requestToken(isLastTokenStale);
    // Throws if it is no token, such as the sign-in page of a hotel's network: never cache that.
    const { issuedAt, expiresAt } = readTokenTimes(token);
    // Servers may hide the date of their responses from the app.
    followServerClock(issuedAt, expiresAt);
    cachedToken = token;
    return token;
  });
};
