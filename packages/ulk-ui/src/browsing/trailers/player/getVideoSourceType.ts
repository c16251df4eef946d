/*
 * Sorts video addresses by their host, without any request. YouTube is checked before the
 * configured host, and what can't be parsed counts as `Other`.
 */
import { configurationSettings } from "ulk-domain/configuration";

export const VideoSourceType = { Quorvex: "Quorvex", YouTube: "YouTube", Other: "Other" } as const;
export type VideoSourceType = keyof typeof VideoSourceType;

const youTubeHosts = ["youtube.com", "www.youtube.com", "youtu.be", "www.youtu.be"];

const getHost = (address: string | undefined) => {
  try {
    return new URL(address ?? "").hostname;
  } catch {
    return undefined;
  }
};

/** Who serves a video, by the exact host of its address. */
export const getVideoSourceType = (address: string): VideoSourceType => {
  const host = getHost(address);
  const releaseHost = getHost(configurationSettings.data.cdn.quorvex?.url);
  if (!host) return VideoSourceType.Other;
  if (youTubeHosts.includes(host)) return VideoSourceType.YouTube;
  // The dot keeps lookalikes out: for the host `media.test`, `eu.media.test` belongs to it but
  // `xmedia.test` doesn't.
  const isOfRelease = releaseHost && (host === releaseHost || host.endsWith(`.${releaseHost}`));
  return isOfRelease ? VideoSourceType.Quorvex : VideoSourceType.Other;
};
