import { domainStorageKey, localStorageOrMemory } from "./browserStorage.ts";

const storageKey = domainStorageKey("clock-correction");

/** Phones closer to the server than this keep their own time. In milliseconds, as all here. */
const toleratedDifference = 30_000;

// Kept for the next start: the phone will still be wrong, and may have no network.
let correction = Number(localStorageOrMemory.getItem(storageKey)) || 0;

/** The present moment in milliseconds since 1970: the phone's clock, put right by the server's. */
export const now = () => Date.now() + correction;

/** Whether a moment that the server named is over. An absent one never is. */
export const hasPassed = (time: Date | string | null | undefined) =>
  new Date(time ?? NaN).getTime() <= now();

/**
 * Corrects the clock if it isn't between two times that the server's clock is between now. It is set to
 * the earlier one: a slow clock does little harm, but with a fast one orders look expired.
 */
export const followServerClock = (earliest: number, latest: number) => {
  if (now() < earliest || now() > latest) setCorrection(earliest - Date.now());
};

/** Does so by a time that the server wrote between a request and its response. */
export const followTimeOfResponse = (writtenAt: number, sentAt: number, receivedAt: number) =>
  // Servers may leave out the milliseconds.
  followServerClock(writtenAt, writtenAt + 1000 + receivedAt - sentAt);

const setCorrection = (difference: number) => {
  const milliseconds = Math.abs(difference) > toleratedDifference ? difference : 0;
  if (milliseconds === correction) return;
  correction = milliseconds;
  try {
    localStorageOrMemory.setItem(storageKey, String(milliseconds));
  } catch {
    // A full storage only loses the correction at the next start.
  }
};
