import type { AuthTokenProvider } from "../configuration/Configuration.ts";
import { isTokenStale } from "./isTokenStale.ts";
import { shareFetch } from "./shareFetch.ts";

/** Gives the app's bearer token, and asks the host for one only when there is none or it is old. */
export const createAuthTokenProvider = (askHost: AuthTokenProvider) => {
  let kept: string | undefined;
  return shareFetch(async () => {
    const isLastTokenStale = kept !== undefined && isTokenStale(kept);
    if (kept !== undefined && !isLastTokenStale) return kept;
    kept = undefined;
    const token = await askHost(isLastTokenStale);
    // Fails for what is no token, as the sign-in page of a hotel's network. That is never kept.
    isTokenStale(token);
    kept = token;
    return token;
  });
};
