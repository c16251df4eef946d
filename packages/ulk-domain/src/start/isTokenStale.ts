import { now } from "../records/now.ts";
import { decodeToken } from "../sales-api/decodeToken.ts";

/** When a token was issued and when it expires, in seconds since 1970. */
interface TokenTimes {
  iat: number;
  exp: number;
}

/** The part of its life after which a token is renewed, so that none expires on its way. */
const usedPart = 0.9;

/** Fails for a text that is no token. */
export const isTokenStale = (token: string) => {
  const { iat = NaN, exp = NaN } = decodeToken<TokenTimes>(
    token,
    "Failed to decode and parse JWT token.",
  );
  const [issuedAt, expiresAt] = [iat * 1000, exp * 1000];
  return issuedAt + Math.floor((expiresAt - issuedAt) * usedPart) < now();
};
