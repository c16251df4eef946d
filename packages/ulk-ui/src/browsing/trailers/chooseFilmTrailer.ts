import { TrailerProvider } from "ulk-domain/sales-api/contract";
import type { Film } from "ulk-domain/sales-api/contract";

/** The first trailer of the preferred provider; without one, the first of any. */
export const chooseFilmTrailer = (
  { trailers }: Pick<Film, "trailers">,
  preferredProvider: TrailerProvider = TrailerProvider.Quorvex,
) => trailers.find(({ provider }) => provider === preferredProvider) ?? trailers[0];
