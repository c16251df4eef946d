import { mobileCoreLogger } from "nolvi-mobile-core/logs";

const parseVersion = (version: string) =>
  /^\d+(\.\d+){0,2}$/.test(version.trim()) ? version.split(".").map(Number) : undefined;

/** An invalid version of the app counts as too old. An invalid minimum holds nobody up: no update would mend it. */
export const isAppVersionBelowMinimum = (current: string, minimum: string) => {
  const [own, needed] = [parseVersion(current), parseVersion(minimum)];
  if (!own) mobileCoreLogger.error(`Current app version '${current} is in the wrong format.`);
  else if (!needed)
    mobileCoreLogger.error(`Minimum app version '${minimum} is in the wrong format.`);
  if (!own || !needed) return !own;
  const difference = own
    .map((part, index) => part - (needed[index] ?? 0))
    .find((part) => part !== 0);
  return difference !== undefined && difference < 0;
};
