import { stores } from "../../stores/stores.ts";

export const isMemberSignedIn = () => stores.loyaltyTemporary.data.isMemberSignedIn;

/** Whether the server has ended the last member's session, and nobody has signed in since. */
export const hasSessionEnded = () =>
  !isMemberSignedIn() && stores.loyaltyTemporary.data.hasSessionEnded;

let session = {};
let owner = {};

/** To be called whenever somebody signs in or out. With another member, all that is under way is outdated. */
export const beginSession = ({ isOtherMember = false } = {}) => {
  session = {};
  if (isOtherMember) owner = session;
};

/** Returns a function that checks whether the session still goes on: nobody has signed in or out. */
export const rememberSession = () => {
  const remembered = session;
  return () => session === remembered;
};

/** Returns a function that checks whether another tab has replaced the member by another one. */
export const rememberOwner = () => {
  const remembered = owner;
  return () => owner === remembered;
};
