import { MemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { isMemberSignedIn } from "../session/isMemberSignedIn.ts";
import { getMember } from "./memberDetails.ts";

export const assertMemberSignedIn = (message: string) => {
  if (!isMemberSignedIn()) throw new Error(message);
};

/** Gives the member. The task says what can't be done without one, as in "Cannot update email". */
export const assertMemberLoaded = (task: string) => {
  const member = getMember();
  if (!member)
    throw new MemberError(MemberErrorCode.NoSignedInMember, `${task}. No member is signed in.`);
  return member;
};
