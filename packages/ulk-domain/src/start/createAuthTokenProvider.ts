import type { AuthTokenProvider } from "../configuration/Configuration.ts";
import { isTokenStale } from "./isTokenStale.ts";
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
    isTokenStale(token);
    cachedToken = token;
    return token;
  });
};
