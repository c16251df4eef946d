import type { FilmPromotedTagType, FilmStatusType } from "ulk-domain/browsing";

/** The names of the texts for a film's status and its promoted tag. */
export const filmStatusLabels = {
  NowShowing: "nowShowingLabel",
  PreBookNow: "preBookNowLabel",
  AdvanceBooking: "advanceBookingLabel",
  ComingSoon: "comingSoonLabel",
  Sponsored: "sponsoredLabel",
} as const satisfies Record<FilmStatusType | FilmPromotedTagType, string>;
