import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import { MemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { translateApiError } from "../../errors/translateApiError.ts";
import { CreateMemberErrorCode } from "../../sales-api/contract/errors/members.ts";
import { MemberAuthenticationType } from "../../sales-api/contract/member-account.ts";
import type { CreateMemberRequest } from "../../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { clearPreviousMember } from "./clearMember.ts";
import { loadMemberWith } from "./loadMember.ts";
import { verifyMemberSession } from "./verifyMemberSession.ts";

/** Our codes have the same names as the server's. Errors that the forms prevent have none here. */
const codeOfName: Partial<Record<string, MemberErrorCode>> = MemberErrorCode;
const memberCodes = Object.fromEntries(
  Object.entries(CreateMemberErrorCode).map(([name, code]) => [code, codeOfName[name]]),
);

const createMember = async (
  request: Omit<CreateMemberRequest, "authenticationType">,
  captchaResponse?: string,
) => {
  const { type } = configurationSettings.data.loyalty.authentication;
  const { Token, Cookie } = MemberAuthenticationType;
  const authenticationType = type === LoyaltyAuthenticationType.Token ? Token : Cookie;
  try {
    return await ulkapiClient.instance.v1.loyalty.members.create(
      { ...request, authenticationType },
      captchaResponse,
    );
  } catch (error) {
    throw translateApiError(error, MemberError, memberCodes);
  }
};

/** Creates a member and signs them in. Throws a `MemberError` if the server refuses. */
export const signUpMember = async (...request: Parameters<typeof createMember>) => {
  const { memberDetails, authenticationToken } = await createMember(...request);
  clearPreviousMember();
  // Verified within the load, so that pages that need the member meanwhile wait for this load.
  return loadMemberWith(async () => {
    await verifyMemberSession(true, authenticationToken);
    return memberDetails;
  }, true);
};
