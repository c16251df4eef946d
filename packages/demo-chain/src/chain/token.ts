import { randomUUID } from "node:crypto";
import type { Chain } from "./chain.ts";

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString("base64url");

/**
 * A JSON web token that is valid for the given seconds of the chain's clock. It is not signed, as apps
 * only read its claims. Each token is unique, so that a server can keep a list of them.
 */
export const createToken = (chain: Chain, subject: string, lifeInSeconds: number) => {
  const issuedAt = Math.floor(chain.now() / 1000);
  const claims = { sub: subject, iat: issuedAt, exp: issuedAt + lifeInSeconds, jti: randomUUID() };
  return `${encode({ alg: "none", typ: "JWT" })}.${encode(claims)}.`;
};
