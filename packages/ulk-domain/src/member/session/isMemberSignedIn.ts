import { stores } from "../../stores/stores.ts";

export const isMemberSignedIn = () => stores.loyaltyTemporary.data.isMemberSignedIn;

/** Whether the server has ended the last member's session, and nobody has signed in since. */
export const hasSessionEnded = () =>
  !isMemberSignedIn() && stores.loyaltyTemporary.data.hasSessionEnded;

let session = {};

/** To be called whenever somebody signs in or out. */
export const beginSession = () => {
  session = {};
};

/** Returns a function that checks whether the session still goes on: nobody has signed in or out. */
export const rememberSession = () => {
  const remembered = session;
  return () => session === remembered;
};
