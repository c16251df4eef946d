/*
 * Derives from a marker cookie whether a member is signed in, writes that to the store, and looks
 * again twice a second while it lasts. A call with `startPolling` begins this, and the timer calls
 * with false. So a missing cookie means a guest at first, but an ended session later.
 */
import { runInAction } from "mobx";
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import { stores } from "../../stores/stores.ts";
import { beginSession } from "./isMemberSignedIn.ts";
import { reportSignedOut } from "./sessionEvents.ts";

/** Set and removed together with the session cookie, which scripts can't read. */
const markerCookie = "wexel-loyalty-member-is-authenticated";

const millisecondsBetweenChecks = 500;

let timer: ReturnType<typeof setInterval> | undefined;

export const stopCookieChecks = () => clearInterval(timer);

/** Updates whether a member is signed in, if the chain uses cookies for that. */
export const checkCookieSignIn = (startPolling: boolean) => {
  const { type } = configurationSettings.data.loyalty.authentication;
  if (type === LoyaltyAuthenticationType.Token) return;

  const isSignedIn = typeof document !== "undefined" && document.cookie.includes(markerCookie);
  // The timer is stopped here, so the end of a session isn't reported again by the next check.
  if (!isSignedIn && !startPolling) {
    beginSession();
    void reportSignedOut(true);
    stopCookieChecks();
  }
  runInAction(() => {
    stores.loyaltyTemporary.data.isMemberSignedIn = isSignedIn;
    stores.loyaltyTemporary.data.hasSessionEnded = !isSignedIn && !startPolling;
  });
  if (isSignedIn && startPolling) {
    // Ends an earlier timer first, or a second start would leave two running.
    stopCookieChecks();
    timer = setInterval(() => checkCookieSignIn(false), millisecondsBetweenChecks);
  }
};
