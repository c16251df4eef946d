import type { CacheDurations } from "../configuration/Configuration.ts";
import { configurationSettings } from "../configuration/configurationSettings.ts";

/** For how many minutes a kind of data counts as fresh. */
export const getCacheDuration = (key: keyof CacheDurations) => {
  const duration: number | undefined = configurationSettings.data.cache.durations[key];
  if (duration === undefined) throw new Error(`Cannot find cache duration for key: ${key}.`);
  return duration;
};
