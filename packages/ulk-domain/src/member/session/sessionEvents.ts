import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { logger } from "../../logger/logger.ts";

/** "refused": the server accepts the session no longer. */
type SessionEvent = "signedIn" | "signedOut" | "refused";

type Reactions = Record<SessionEvent, () => void | Promise<void>>;

const listeners = new Set<Reactions>();

/** For what depends on the member: members know neither orders nor films. Returns how to stop. */
export const onSessionEvent = (reactions: Reactions) => {
  listeners.add(reactions);
  return () => void listeners.delete(reactions);
};

/** Resolves once everybody has reacted. */
export const announceSessionEvent = async (event: SessionEvent) => {
  await Promise.all([...listeners].map(async (reactions) => reactions[event]()));
};

/** Has the app tidy up. Never fails: the member is signed out already. */
export const reportSignedOut = async (hasSessionEnded: boolean) => {
  try {
    await configurationSettings.data.loyalty.onSignedOut?.(hasSessionEnded);
  } catch (error) {
    logger.error("The app failed to tidy up after the member has signed out.", error);
  }
};
