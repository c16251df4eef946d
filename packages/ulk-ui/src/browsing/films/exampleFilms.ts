import type { CensorRating, Film } from "ulk-domain/sales-api/contract";

const text = (words: string) => ({ text: words, translations: [] });

const rating = (id: string): CensorRating => ({
  id,
  classification: text(id),
  classificationDescription: text(`From ${id} years`),
});

const film = (id: string, title: string, runtimeInMinutes: number): Film => ({
  id,
  title: text(title),
  synopsis: text(""),
  shortSynopsis: text(""),
  releaseDate: "2026-12-17",
  runtimeInMinutes,
  genreIds: [],
  actors: [],
  directors: [],
  trailers: [],
  displayPriority: 1,
});

/** For the component page. The demo chain has pictures for these ids. */
export const exampleFilms = {
  ferry: film("ferry", "Last Ferry to Sandholm", 112),
  steamer: film(
    "tower",
    "Die außergewöhnliche Donau\u00ADdampfschifffahrts\u00ADgesellschaft",
    131,
  ),
  signal: film("signal", "Deep Signal", 98),
};

export const exampleRatings = { from12: rating("12"), from16: rating("16"), from18: rating("18") };
