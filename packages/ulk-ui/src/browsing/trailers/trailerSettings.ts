import type { MouseEventHandler, ReactEventHandler } from "react";
import type { Film } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";

const { boolean, fn, nonEmptyString, optional } = validators;

const trailerDefaults = {
  config: { showControls: true, autoPlay: true, muted: false, loop: false },
  displayText: {
    failedToLoadTrailerTitle: "Sorry, something went wrong.",
    failedToLoadTrailerRetryButtonLabel: "Retry",
  },
  assets: { failedToLoadTrailerIconName: "generic-error-message" },
};

/** Also of the components that show a trailer button: they spread these into their own. */
export const trailerButtonDefaults = {
  config: { ...trailerDefaults.config, showLabel: true },
  displayText: { playTrailerButtonLabel: "Play trailer", ...trailerDefaults.displayText },
  assets: { playTrailerButtonIconName: "play-circle", ...trailerDefaults.assets },
};

/** The checks of each field of these settings. */
export const trailerChecks = {
  config: { showControls: boolean(), autoPlay: boolean(), muted: boolean(), loop: boolean() },
  displayText: {
    failedToLoadTrailerTitle: nonEmptyString,
    failedToLoadTrailerRetryButtonLabel: nonEmptyString,
  },
  assets: { failedToLoadTrailerIconName: nonEmptyString },
  events: {
    onTrailerLoaded: optional(fn<() => void>()),
    onTrailerFailedToLoad: optional(fn<() => void>()),
    /** Called with the video element's error, if it has one. */
    onTrailerError: optional(fn<(error?: MediaError) => void>()),
    onTrailerClick: optional(fn<MouseEventHandler<HTMLVideoElement>>()),
    onTrailerPlay: optional(fn<ReactEventHandler<HTMLVideoElement>>()),
    onTrailerPause: optional(fn<ReactEventHandler<HTMLVideoElement>>()),
    onTrailerEnded: optional(fn<ReactEventHandler<HTMLVideoElement>>()),
  },
};

export const trailerButtonChecks = {
  config: {
    ...trailerChecks.config,
    /** Otherwise only the icon is shown. */
    showLabel: boolean(),
  },
  displayText: { playTrailerButtonLabel: optional(nonEmptyString), ...trailerChecks.displayText },
  assets: { playTrailerButtonIconName: optional(nonEmptyString), ...trailerChecks.assets },
  events: {
    ...trailerChecks.events,
    /** The trailer isn't opened if it returns false. */
    onPlayTrailerButtonClicked: optional(fn<(film: Film) => unknown>()),
  },
};
