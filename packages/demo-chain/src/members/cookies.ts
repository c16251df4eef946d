import type { MemberAuthToken } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { HttpResponse } from "../chain/operations.ts";
import { sessionCookie, tokenSettingsOf } from "./session.ts";

/** Tells scripts whether a member is signed in, as they can't read the session's cookie. */
const markerCookie = "wexel-loyalty-member-is-authenticated";

const answerWith = (session: string, marker: string, life: number, data?: object) => {
  const rest = `Path=/; SameSite=Lax; Max-Age=${life}`;
  const cookies = {
    "Set-Cookie": [
      `${sessionCookie}=${session}; HttpOnly; ${rest}`,
      `${markerCookie}=${marker}; ${rest}`,
    ],
  };
  return data
    ? new HttpResponse(JSON.stringify(data), { "Content-Type": "application/json", ...cookies })
    : new HttpResponse("", cookies, 204);
};

/** A response that signs the member in to the browser. */
export const withSessionCookies = (chain: Chain, token: MemberAuthToken, data?: object) =>
  answerWith(token.access_token, "true", tokenSettingsOf(chain).life, data);

export const withoutSessionCookies = (data?: object) => answerWith("", "", 0, data);
