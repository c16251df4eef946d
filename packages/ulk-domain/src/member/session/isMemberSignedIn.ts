import { stores } from "../../stores/stores.ts";

export const isMemberSignedIn = () => stores.loyaltyTemporary.data.isMemberSignedIn;

/** Returns a function that checks whether the current member is still signed in. */
export const rememberMember = () => {
  const entry = stores.loyaltyTemporary.data.member;
  // Signing out or in replaces this entry.
  return () => stores.loyaltyTemporary.data.member === entry;
};
