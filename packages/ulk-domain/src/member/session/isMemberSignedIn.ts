import { stores } from "../../stores/stores.ts";

export const isMemberSignedIn = () => stores.loyaltyTemporary.data.isMemberSignedIn;

/** Gives a function that tells whether the member of now is still the one who is signed in. */
export const rememberMember = () => {
  const entry = stores.loyaltyTemporary.data.member;
  // Signing out and in puts a new entry in the place of this one.
  return () => stores.loyaltyTemporary.data.member === entry;
};
