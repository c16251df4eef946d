import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { logger } from "../../logger/logger.ts";
import type { Member } from "../../sales-api/contract/members.ts";

/** "refused": the server no longer accepts the session. */
type SessionEvent = "signedIn" | "signedOut" | "refused";

interface SessionListener extends Record<SessionEvent, () => void | Promise<void>> {
  /** The member has changed their own record. */
  changed?: (former: Member, member: Member) => Promise<void>;
}

const listeners = new Set<SessionListener>();

/** Lets orders and films react without importing them here. Returns how to unsubscribe. */
export const onSessionEvent = (listener: SessionListener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Resolves once all listeners have. */
export const announceSessionEvent = async (event: SessionEvent) => {
  await Promise.all([...listeners].map(async (listener) => listener[event]()));
};

export const announceMemberChange = async (former: Member, member: Member) => {
  await Promise.all([...listeners].map(async ({ changed }) => changed?.(former, member)));
};

/** Lets the host app clean up. Never fails: the member is signed out already. */
export const reportSignedOut = async (hasSessionEnded: boolean) => {
  try {
    await configurationSettings.data.loyalty.onSignedOut?.(hasSessionEnded);
  } catch (error) {
    logger.error("The app failed to clean up after the member has signed out.", error);
  }
};
