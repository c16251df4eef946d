import { now } from "../records/now.ts";
import { decodeToken } from "../sales-api/decodeToken.ts";

/** When a token was issued and when it expires, in seconds since 1970. */
interface TokenTimes {
  iat: number;
  exp: number;
}

/** Whether this part of the token's lifetime has passed. Throws if the text is no token. */
const isPartOver = (token: string, part: number) => {
  const { iat = NaN, exp = NaN } = decodeToken<TokenTimes>(
    token,
    "Failed to decode and parse JWT token.",
  );
  const [issuedAt, expiresAt] = [iat * 1000, exp * 1000];
  return issuedAt + Math.floor((expiresAt - issuedAt) * part) < now();
};

/** Whether a token must be renewed, so that it can't expire on its way to the server. */
export const isTokenStale = (token: string) => isPartOver(token, 0.9);

export const isTokenExpired = (token: string) => isPartOver(token, 1);
