import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import { MemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { translateApiError } from "../../errors/translateApiError.ts";
import { CreateMemberErrorCode } from "../../sales-api/contract/errors/members.ts";
import { MemberAuthenticationType } from "../../sales-api/contract/member-account.ts";
import type { CreateMemberRequest } from "../../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { forgetEarlierMember } from "./forgetMember.ts";
import { loadMemberWith } from "./loadMember.ts";
import { verifyMemberSession } from "./verifyMemberSession.ts";

/** Both sides call a refusal by the same name. Those that no form lets happen have none here. */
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

/** Makes a guest a member and signs them in. Fails with a `MemberError` when the server refuses. */
export const signUpMember = async (...request: Parameters<typeof createMember>) => {
  const { memberDetails, authenticationToken } = await createMember(...request);
  forgetEarlierMember();
  // Opened inside, so that pages which now ask for the member wait for this one.
  return loadMemberWith(async () => {
    await verifyMemberSession(true, authenticationToken);
    return memberDetails;
  }, true);
};
