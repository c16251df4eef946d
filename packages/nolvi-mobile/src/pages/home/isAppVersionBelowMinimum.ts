/*
 * Compares two three-part versions as numbers, from the first part to the last.
 */
import { mobileCoreLogger } from "nolvi-mobile-core/logs";

const parseVersion = (version: string) =>
  /^\d+\.\d+\.\d+$/.test(version) ? version.split(".").map(Number) : undefined;

/** An invalid version counts as too old. */
export const isAppVersionBelowMinimum = (current: string, minimum: string) => {
  const [own, needed] = [parseVersion(current), parseVersion(minimum)];
  if (!own) mobileCoreLogger.error(`Current app version '${current} is in the wrong format.`);
  else if (!needed)
    mobileCoreLogger.error(`Minimum app version '${minimum} is in the wrong format.`);
  if (!own || !needed) return true;
  // The first difference decides: 2.10.0 against 2.9.5 gives 0, 1, -5, so 1 is found and the
  // version isn't below. Equal versions find undefined.
  const difference = own
    .map((part, index) => part - (needed[index] ?? 0))
    .find((part) => part !== 0);
  return difference !== undefined && difference < 0;
};
