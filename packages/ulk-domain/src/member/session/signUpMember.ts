import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType, MemberIdentifier } from "../../configuration/vocabulary.ts";
import { failAsMemberError, MemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { confirmChange } from "../../sales-api/confirmChange.ts";
import { CreateMemberErrorCode } from "../../sales-api/contract/errors/members.ts";
import { GrantType, MemberAuthenticationType } from "../../sales-api/contract/member-account.ts";
import type { CreateMemberRequest } from "../../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { clearPreviousMember } from "./clearMember.ts";
import { loadMember, loadMemberWith } from "./loadMember.ts";
import { signInMember } from "./signInMember.ts";
import { verifyMemberSession } from "./verifyMemberSession.ts";

/** Our codes have the same names as the server's. Errors that the forms prevent have none here. */
const codeOfName: Partial<Record<string, MemberErrorCode>> = MemberErrorCode;
const memberCodes = Object.fromEntries(
  Object.entries(CreateMemberErrorCode).map(([name, code]) => [code, codeOfName[name]]),
);

type SignUpRequest = Omit<CreateMemberRequest, "authenticationType">;

const createMember = async (request: SignUpRequest, captchaResponse?: string) => {
  const { type } = configurationSettings.data.loyalty.authentication;
  const { Token, Cookie } = MemberAuthenticationType;
  const authenticationType = type === LoyaltyAuthenticationType.Token ? Token : Cookie;
  const { memberDetails, authenticationToken } =
    await ulkapiClient.instance.v1.loyalty.members.create(
      { ...request, authenticationType },
      captchaResponse,
    );
  clearPreviousMember();
  // Verified within the load, so that pages that need the member meanwhile wait for this load.
  return loadMemberWith(async () => {
    await verifyMemberSession(true, authenticationToken);
    return memberDetails;
  }, true);
};

/** Undefined if there is no such member. */
const signIn = async ({ credentials, clubMembership }: SignUpRequest) => {
  const { memberIdentifier } = configurationSettings.data.loyalty.authentication;
  const { email, username, password } = credentials;
  try {
    await signInMember({
      grant_type: GrantType.Password,
      ...(memberIdentifier === MemberIdentifier.Email ? { email } : { username }),
      password,
      club_id: clubMembership.clubId,
    });
  } catch (error) {
    if (error instanceof MemberError) return undefined;
    throw error;
  }
  return loadMember();
};

/** Creates a member and signs them in. Throws a `MemberError` if the server refuses. */
export const signUpMember = (request: SignUpRequest, captchaResponse?: string) =>
  confirmChange({
    send: (captcha) => createMember(request, captcha),
    captchaResponse,
    // Signing in needs a captcha, too.
    findProof: captchaResponse ? undefined : () => signIn(request),
  }).catch(failAsMemberError(memberCodes));
