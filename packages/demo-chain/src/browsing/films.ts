import type { filmTexts } from "./filmTexts.ts";
import type { AttributeId, GenreId, RatingId } from "./terms.ts";

export type FilmId = keyof typeof filmTexts;

export type FilmRow = [
  id: FilmId,
  /** The release date, in days after the chain opened. */
  release: number,
  minutes: number,
  /** Undefined if it isn't rated yet. */
  rating: RatingId | undefined,
  genres: GenreId[],
  /** Shown in turn; "-" is a showtime without a special version. */
  versions: (AttributeId | "-")[],
  /** As a file, as a stream, or at an address that is outdated. */
  trailers: "both" | "stream" | "file" | "moved" | "none",
];

/** In display order. */
export const films: FilmRow[] = [
  ["ferry", -5, 112, "12", ["drama", "mystery", "seafaring"], ["df", "omu", "ov"], "both"],
  ["tower", -19, 98, "6", ["comedy", "family"], ["-", "ad"], "file"],
  ["piano", -40, 104, "0", ["drama", "music"], ["omu", "df"], "stream"],
  ["tiger", -54, 107, "16", ["thriller", "horror"], ["df", "ov"], "both"],
  ["moon", -12, 91, "0", ["family", "animation"], ["-", "3d"], "file"],
  ["signal", 5, 131, "12", ["science-fiction", "thriller"], ["df", "ov"], "both"],
  ["salt", -33, 119, "6", ["drama", "adventure"], ["omu", "70mm"], "stream"],
  ["curtain", -26, 118, "12", ["comedy", "mystery"], ["df", "ov", "omu"], "file"],
  ["octopus", -9, 102, "6", ["comedy", "mystery"], ["df", "ov"], "both"],
  ["goose", -8, 84, "0", ["family", "animation"], ["-"], "file"],
  ["matches", -16, 96, "12", ["drama", "romance"], ["-", "omu"], "stream"],
  ["fridge", -23, 94, "12", ["comedy", "horror"], ["df", "ov"], "file"],
  ["clock", -61, 100, "6", ["romance", "drama"], ["-"], "moved"],
  ["summit", -47, 113, "12", ["adventure", "comedy"], ["df", "omu"], "both"],
  ["whale", -75, 78, "0", ["documentary", "seafaring"], ["omu"], "none"],
  ["umbrella", 9, 109, undefined, ["comedy", "drama"], ["-"], "file"],
  ["chess", 16, 126, "12", ["thriller", "drama"], ["df", "ov"], "both"],
  ["forest", 23, 89, "6", ["family", "mystery"], ["-"], "stream"],
];
