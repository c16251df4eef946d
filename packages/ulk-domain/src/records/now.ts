import { domainStorageKey, localStorageOrMemory } from "./browserStorage.ts";

const storageKey = domainStorageKey("clock-correction");

/** Phones with a smaller difference keep their own time. In milliseconds, like all times here. */
const toleratedDifference = 30_000;

/**
 * Kept for the next start: the phone will still be wrong, and may have no network. But a slow clock that has reached the
 * time of the correction has probably been set right: corrected once more, it would hide tickets as expired.
 */
const readCorrection = () => {
  const [difference = 0, correctedAt = 0] = (localStorageOrMemory.getItem(storageKey) ?? "")
    .split(" ")
    .map(Number);
  return (difference > 0 && Date.now() >= correctedAt ? 0 : difference) || 0;
};

let correction = readCorrection();

/** The current time in milliseconds since 1970: the phone's clock, corrected by the server's. */
export const now = () => Date.now() + correction;

/**
 * Corrects the clock if it is outside the range in which the server's time must be. It is set to
 * the earliest time: a slow clock does little harm, but with a fast one orders look expired.
 */
export const followServerClock = (earliest: number, latest: number) => {
  if (now() < earliest || now() > latest) setCorrection(earliest - Date.now());
};

/** Corrects the clock by a time that the server set between a request and its response. */
export const followTimeOfResponse = (writtenAt: number, sentAt: number, receivedAt: number) =>
  // Servers may leave out the milliseconds.
  followServerClock(writtenAt, writtenAt + 1000 + receivedAt - sentAt);

const setCorrection = (difference: number) => {
  const milliseconds = Math.abs(difference) > toleratedDifference ? difference : 0;
  if (milliseconds === correction) return;
  correction = milliseconds;
  try {
    localStorageOrMemory.setItem(storageKey, `${milliseconds} ${now()}`);
  } catch {
    // With a full storage, the correction is only lost at the next start.
  }
};
