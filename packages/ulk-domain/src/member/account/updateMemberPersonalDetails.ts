import { deepMerge } from "../../records/deepMerge.ts";
import type { DeepPartial } from "../../records/deepMerge.ts";
import type { MemberPersonalDetails } from "../../sales-api/contract/members.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { rememberSession } from "../session/isMemberSignedIn.ts";
import { changeMember } from "./changeMember.ts";
import { assertMemberLoaded } from "./memberGuards.ts";

const task = "Cannot update member personal details";

let lastUpdate: Promise<unknown> = Promise.resolve();

/** Merges the changes into the member's details, and returns the result. */
export const updateMemberPersonalDetails = async (
  changes: DeepPartial<MemberPersonalDetails>,
  captchaResponse?: string,
) => {
  assertMemberLoaded(task);
  const isStillSignedIn = rememberSession();

  const update = async () => {
    const member = assertMemberLoaded(task, isStillSignedIn());
    const personalDetails = deepMerge<MemberPersonalDetails>(member.personalDetails, changes);
    await changeMember(
      (captcha) =>
        ulkapiClient.instance.v1.loyalty.members.update.setPersonalDetails(
          personalDetails,
          captcha,
        ),
      () => ({ personalDetails }),
      captchaResponse,
    );
    return personalDetails;
  };
  // One after the other: each sends all details, and would undo a change made at the same time.
  const running = lastUpdate.then(update);
  lastUpdate = running.catch(() => undefined);
  return running;
};
