import { domainStorageKey, sessionStorageOrMemory } from "./browserStorage.ts";

const storageKey = domainStorageKey("clock-correction");

/** Phones closer to the server than this keep their own time. In milliseconds, as all here. */
const toleratedDifference = 30_000;

// Kept for the session, as an order in progress is: it must not look expired after a reload.
let correction = Number(sessionStorageOrMemory.getItem(storageKey)) || 0;

/** The present moment in milliseconds since 1970: the phone's clock, put right by the server's. */
export const now = () => Date.now() + correction;

/** Whether a moment that the server named is over. An absent one never is. */
export const hasPassed = (time: Date | string | null | undefined) =>
  new Date(time ?? NaN).getTime() <= now();

/**
 * Learns from the `Date` header of an answer; without one nothing changes. Both other times come
 * from `now()`, the second taken right before this call. Never pass an answer out of a cache: its
 * header tells when the server first gave it.
 */
export const followServerClock = (
  serverTime: string | null,
  sentAt: number,
  receivedAt: number,
) => {
  const writtenAt = Date.parse(serverTime ?? "");
  // The server wrote the whole second somewhere between question and answer.
  const leastDifference = writtenAt - receivedAt;
  const mostDifference = writtenAt + 1000 - sentAt;
  // The most is below the least when another answer has corrected the clock in between.
  const isOff = leastDifference <= mostDifference && (leastDifference > 0 || mostDifference < 0);
  if (!isOff) return;

  const difference = correction + (leastDifference + mostDifference) / 2;
  setCorrection(Math.abs(difference) > toleratedDifference ? Math.round(difference) : 0);
};

const setCorrection = (milliseconds: number) => {
  if (milliseconds === correction) return;
  correction = milliseconds;
  try {
    sessionStorageOrMemory.setItem(storageKey, String(milliseconds));
  } catch {
    // A full storage only loses the correction at the next reload.
  }
};
