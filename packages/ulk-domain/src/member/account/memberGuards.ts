import { MemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { isMemberSignedIn } from "../session/isMemberSignedIn.ts";
import { getMember } from "./memberDetails.ts";

export const assertMemberSignedIn = (message: string) => {
  if (!isMemberSignedIn()) throw new Error(message);
};

/**
 * Returns the member or throws. The task begins the message, as in "Cannot update email". After a
 * wait, another member may have signed in.
 */
export const assertMemberLoaded = (task: string, isSameMember = true) => {
  const member = isSameMember ? getMember() : undefined;
  if (!member)
    throw new MemberError(MemberErrorCode.NoSignedInMember, `${task}. No member is signed in.`);
  return member;
};
