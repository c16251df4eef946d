import { now } from "../records/now.ts";
import { decodeToken } from "./decodeToken.ts";

/** When a token was issued and when it expires, in seconds since 1970. */
interface TokenTimes {
  iat: number;
  exp: number;
}

/** In milliseconds since 1970. Throws if the text is no token. */
export const readTokenTimes = (token: string) => {
  const { iat = NaN, exp = NaN } = decodeToken<TokenTimes>(
    token,
    "Failed to decode and parse JWT token.",
  );
  return { issuedAt: iat * 1000, expiresAt: exp * 1000 };
};

/** Whether this part of the token's lifetime has passed. */
const hasPartPassed = (token: string, part: number) => {
  const { issuedAt, expiresAt } = readTokenTimes(token);
  return issuedAt + Math.floor((expiresAt - issuedAt) * part) < now();
};

/** Whether a token must be renewed, so that it can't expire on its way to the server. */
export const isTokenStale = (token: string) => hasPartPassed(token, 0.9);

export const isTokenExpired = (token: string) => hasPartPassed(token, 1);
