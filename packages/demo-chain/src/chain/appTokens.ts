import type { IncomingHttpHeaders } from "node:http";
import { perChain } from "./chain.ts";
import type { Chain } from "./chain.ts";
import { createToken } from "./token.ts";

/** In seconds. */
const life = 60 * 60;

const tokensOf = perChain(() => ({ issued: new Set<string>(), refused: new Set<string>() }));

/** The token with which the app itself may use the sales server, with or without a member. */
export const issueAppToken = (chain: Chain, channel: string) => {
  const token = createToken(chain, channel, life);
  tokensOf(chain).issued.add(token);
  return token;
};

/** Returns how many no longer count. */
export const refuseAppTokens = (chain: Chain) => {
  const { issued, refused } = tokensOf(chain);
  for (const token of issued) refused.add(token);
  return refused.size;
};

export const isAppTokenRefused = (chain: Chain, { authorization = "" }: IncomingHttpHeaders) =>
  tokensOf(chain).refused.has(authorization.replace("Bearer ", ""));
