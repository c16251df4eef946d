import { use } from "react";
import type { DisplayTextLabel, InternalAction } from "ulk-domain/notifications";
import type { Showtime, TranslatableText } from "ulk-domain/sales-api/contract";
import { createComponentContext } from "../../../frame/createComponentContext.ts";
import type { ShowtimePickerSettings } from "./showtimePickerSchema.ts";

/** Why there is a message instead of showtimes. */
export const ShowtimePickerMessageType = {
  NoCinemasSelected: "NoCinemasSelected",
  NoShowtimesForFilter: "NoShowtimesForFilter",
  NoShowtimesAllDates: "NoShowtimesAllDates",
  NoShowtimesForFilmOnDate: "NoShowtimesForFilmOnDate",
  NoShowtimesForSitesOnDate: "NoShowtimesForSitesOnDate",
} as const;
export type ShowtimePickerMessageType = keyof typeof ShowtimePickerMessageType;

export interface ShowtimePickerProps extends ShowtimePickerSettings {
  /** Of all films and cinemas. */
  showtimes: readonly Showtime[];
  filmIds: readonly string[];
  /** Each film names all these cinemas, in this order. */
  siteIds: readonly string[];
  /** The picker around it says what has failed. */
  filmsLoadingState: "Loading" | "Success";
  /** What is said where a cinema doesn't show a film; by default that there are no showtimes. */
  getNoShowtimesForSiteDisplayTextProps?: (
    siteId: string,
    filmId: string,
  ) => { label: DisplayTextLabel; internalActions?: readonly InternalAction[] } | undefined;
  groupShowtimesByDate?: boolean;
  /** Replaces the films. */
  invalidStateMessage?: {
    messageType: ShowtimePickerMessageType;
    messageFilmTitle?: TranslatableText;
  };
}

export const ShowtimePickerContext = createComponentContext<ShowtimePickerProps>();

export const useShowtimePicker = () => use(ShowtimePickerContext);
