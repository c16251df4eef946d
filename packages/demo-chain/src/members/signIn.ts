/*
 * Signs members in and out. Each sign-in operation names the grants it accepts, and signIn checks
 * the form against them, spends the captcha, finds the member through the table of grants and
 * opens a session. The operations differ in whether they return the token itself or put it into
 * cookies. The workstation operation also remembers its member per chain, which is what a later
 * device token grant relies on.
 */
import type { GrantType, SignInRequest } from "ulk-domain/sales-api/contract";
import { spendCaptcha } from "../captcha/responses.ts";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { operations, refuse, Refusal } from "../chain/operations.ts";
import type { Call } from "../chain/operations.ts";
import { check, numberText, oneOf, optional, record, text } from "../chain/shapes.ts";
import { withoutSessionCookies, withSessionCookies } from "./cookies.ts";
import { findMember, membersOf } from "./members.ts";
import type { MemberEntry } from "./members.ts";
import { closeSession, openSession, takeRefreshToken } from "./session.ts";

const invalidCredentials = 100;
const memberLocked = 32000;
const deviceLocked = 32001;

const formWith = (...grants: GrantType[]) =>
  record<SignInRequest>({
    grant_type: oneOf(...grants),
    email: optional(text),
    username: optional(text),
    password: optional(text),
    club_id: optional(numberText),
    // Turns the form's text "true" into the boolean; a missing field stays undefined.
    remember: (value, field) => optional(oneOf("true"))(value, field) && true,
    refresh_token: optional(text),
  });

/** The member who last signed in at a workstation. */
const workstationOf = perChain((): { memberId?: string } => ({}));

const findBy: Record<GrantType, (chain: Chain, request: SignInRequest) => MemberEntry> = {
  password: (chain, { email, username, password, club_id: clubId }) => {
    const entry = findMember(chain, email ? { email } : { username });
    // A wrong club gets the same refusal as an unknown member or a wrong password, so the answer
    // doesn't tell them apart.
    if (!entry || (clubId && clubId !== entry.member.clubMembership.clubId))
      throw refuse(invalidCredentials);
    // Comes before the password check, so a locked member is told about the lock even when the
    // password is wrong.
    if (entry.isLocked) throw refuse(memberLocked);
    if (entry.password !== password) throw refuse(invalidCredentials);
    return entry;
  },
  refresh_token: (chain, request) => takeRefreshToken(chain, request.refresh_token ?? ""),
  device_token: (chain) => {
    const entry = membersOf(chain).get(workstationOf(chain).memberId ?? "");
    if (!entry) throw refuse(deviceLocked);
    return entry;
  },
};

const signIn = ({ chain, headers, body }: Call, ...grants: GrantType[]) => {
  if (!headers["content-type"]?.includes("x-www-form-urlencoded"))
    throw new Refusal(415, { message: "Credentials are sent as a form." });
  const request = check(body, formWith(...grants));
  spendCaptcha(chain, headers);
  const { id } = findBy[request.grant_type](chain, request);
  return { id, token: openSession(chain, id) };
};

export const signInOperations = operations({
  "POST members/authentication-token": (call) => signIn(call, "password", "refresh_token").token,

  "POST members/authentication-cookie": (call) =>
    withSessionCookies(call.chain, signIn(call, "password", "refresh_token").token),

  "POST members/workstation-authentication-cookie": (call) => {
    const { id, token } = signIn(call, "password", "refresh_token", "device_token");
    // Reached only when signIn hasn't thrown, so a failed attempt leaves the previous member in
    // place.
    workstationOf(call.chain).memberId = id;
    return withSessionCookies(call.chain, token);
  },

  "DELETE members/authentication-cookie": ({ chain, headers }) => {
    closeSession(chain, headers);
    return withoutSessionCookies();
  },
});
