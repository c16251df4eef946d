import { MemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { isMemberSignedIn } from "../session/isMemberSignedIn.ts";
import { getMember } from "./memberDetails.ts";

export const assertMemberSignedIn = (message: string) => {
  if (!isMemberSignedIn()) throw new Error(message);
};

/**
 * Gives the member. The task says what can't be done without one, as in "Cannot update email". After
 * a wait it may be another one, who doesn't count.
 */
export const assertMemberLoaded = (task: string, isSameMember = true) => {
  const member = isSameMember ? getMember() : undefined;
  if (!member)
    throw new MemberError(MemberErrorCode.NoSignedInMember, `${task}. No member is signed in.`);
  return member;
};
