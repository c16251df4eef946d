import { deepMerge } from "../../records/deepMerge.ts";
import type { DeepPartial } from "../../records/deepMerge.ts";
import type { MemberPersonalDetails } from "../../sales-api/contract/members.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { changeMember } from "./changeMember.ts";
import { assertMemberLoaded } from "./memberGuards.ts";

/** Lays the changes over the member's details, and gives the result. */
export const updateMemberPersonalDetails = async (
  changes: DeepPartial<MemberPersonalDetails>,
  captchaResponse?: string,
) => {
  const member = assertMemberLoaded("Cannot update member personal details");
  const personalDetails = deepMerge<MemberPersonalDetails>(member.personalDetails, changes);
  await changeMember(
    () =>
      ulkapiClient.instance.v1.loyalty.members.update.setPersonalDetails(
        personalDetails,
        captchaResponse,
      ),
    () => ({ personalDetails }),
  );
  return personalDetails;
};
