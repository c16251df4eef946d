import { useState } from "react";
import { getMember } from "ulk-domain/member/account";
import { hasSessionEnded } from "ulk-domain/member/session";

/** The member who uses the page, also after their session has ended. The key changes with the member. */
const useOwner = () => {
  const member = getMember();
  const [owner, setOwner] = useState({ member, key: 0 });
  if (member && member !== owner.member) {
    const isOther = owner.member && owner.member.hash !== member.hash;
    setOwner({ member, key: owner.key + (isOther ? 1 : 0) });
  }
  return owner;
};

/** Whether the session has ended, and until the member has signed in again and is loaded. */
const useIsSessionInterrupted = () => {
  const [isInterrupted, setIsInterrupted] = useState(false);
  const isNow = hasSessionEnded() || (isInterrupted && !getMember());
  if (isNow !== isInterrupted) setIsInterrupted(isNow);
  return isNow;
};

/** For pages whose member signs in again over them when the server has ended the session. Use it in an observer. */
export const useInterruptedSession = () => ({
  owner: useOwner(),
  isInterrupted: useIsSessionInterrupted(),
});
