/*
 * Signs a member in, in two stages. The first opens the session on the server, clears what the
 * previous member left and takes the new session over; its errors are translated for the caller.
 * The second loads the member and then tells the listeners, and the caller waits for it only for a
 * limited time.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import { MemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { translateApiError } from "../../errors/translateApiError.ts";
import { TimeoutError, withTimeout } from "../../http/withTimeout.ts";
import { logger } from "../../logger/logger.ts";
import { SignInErrorCode } from "../../sales-api/contract/errors/members.ts";
import { GrantType } from "../../sales-api/contract/member-account.ts";
import type { SignInRequest } from "../../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { assertMemberIdentifier } from "./assertMemberIdentifier.ts";
import { clearPreviousMember } from "./clearMember.ts";
import { isMemberSignedIn } from "./isMemberSignedIn.ts";
import { loadMember } from "./loadMember.ts";
import { announceSessionEvent } from "./sessionEvents.ts";
import { verifyMemberSession } from "./verifyMemberSession.ts";

const { Cookie, Token, WorkstationCookie } = LoyaltyAuthenticationType;

const memberCodes = {
  [SignInErrorCode.InvalidCredentials]: MemberErrorCode.InvalidCredentials,
  [SignInErrorCode.MemberLocked]: MemberErrorCode.MemberLocked,
  [SignInErrorCode.DeviceLocked]: MemberErrorCode.DeviceLocked,
};

const openSession = async (request: SignInRequest, captchaResponse?: string) => {
  // Without a workstation cookie, a device token is an error, and a grant other than a password
  // returns before any request is sent.
  const { type } = configurationSettings.data.loyalty.authentication;
  if (type !== WorkstationCookie) {
    if (request.grant_type === GrantType.DeviceToken)
      throw new Error(
        "Cannot sign in member. Requires LoyaltyAuthenticationType.WorkstationCookie.",
      );
    // Renewing a token is no sign-in.
    if (request.grant_type !== GrantType.Password) return;
  }
  const { createCookie, createToken, createWorkstationCookie } =
    ulkapiClient.instance.v1.loyalty.members.authentication;
  // Only the type `Token` has a value to pass on. With either kind of cookie,
  // `verifyMemberSession` gets undefined.
  const token = type === Token ? await createToken(request, captchaResponse) : undefined;
  if (type === Cookie) await createCookie(request, captchaResponse);
  if (type === WorkstationCookie) await createWorkstationCookie(request, captchaResponse);
  // Runs only after the server has accepted the request, so that wrong credentials cost the
  // current member nothing, and before the new session is taken over.
  clearPreviousMember();
  await verifyMemberSession(true, token);
};

/** The member is signed in even if this fails: the next page loads them. */
const loadNewMember = async () => {
  try {
    await loadMember();
  } catch (error) {
    // The server has refused the new session.
    if (!isMemberSignedIn()) throw error;
    // The member still counts as signed in here, so `finishSignIn` goes on and tells the
    // listeners.
    logger.error("Failed to load the member after signing in.", error);
  }
};

const finishSignIn = async () => {
  // The listeners come second, so that they find the member in the store unless the load has
  // failed.
  await loadNewMember();
  await announceSessionEvent("signedIn");
};

/** In milliseconds. On a slow network the rest is done while the next page is open. */
const longestWait = 2000;

/** Throws a `MemberError` if the server refuses. */
export const signInMember = async (request: SignInRequest, captchaResponse?: string) => {
  // Stands outside the `try`, so that a missing identifier reaches the caller as it is, without
  // translation.
  if (request.grant_type === GrantType.Password)
    assertMemberIdentifier(request, "Cannot sign in", "signIn");
  try {
    await openSession(request, captchaResponse);
  } catch (error) {
    throw translateApiError(error, MemberError, memberCodes);
  }
  // A timeout is no failure, as the session is open by now. Other errors reach the caller, such as
  // that of a load after which nobody is signed in any more.
  await withTimeout(finishSignIn, longestWait).catch((error: unknown) => {
    if (!(error instanceof TimeoutError)) throw error;
  });
};
