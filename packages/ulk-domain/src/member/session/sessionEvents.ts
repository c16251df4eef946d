/** "refused": the server accepts the session no longer. */
export type SessionEvent = "signedIn" | "signedOut" | "refused";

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
