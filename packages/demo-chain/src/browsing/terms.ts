import { text } from "../chain/texts.ts";

export const genres = {
  adventure: text("Adventure", "Aventure", "Abenteuer"),
  animation: text("Animation", "Animation", "Animation"),
  comedy: text("Comedy", "Comédie", "Komödie"),
  documentary: text("Documentary", "Documentaire", "Dokumentarfilm"),
  drama: text("Drama", "Drame", "Drama"),
  family: text("Kinder- und Familienfilm", "Jeune public"),
  horror: text("Horror", "Horreur", "Horror"),
  music: text("Music", "Musique", "Musik"),
  mystery: text("Mystery", "Mystère", "Krimi"),
  romance: text("Romance", "Romance", "Liebesfilm"),
  "science-fiction": text("Science fiction", "Science-fiction", "Science-Fiction"),
  seafaring: text("Seafaring", "Histoires de mer", "Seefahrt"),
  thriller: text("Thriller", "Thriller", "Thriller"),
};

export const ratings = {
  "0": text("For all ages", "Tous publics", "Ohne Altersbeschränkung"),
  "6": text("From 6 years", "À partir de 6 ans", "Ab 6 Jahren"),
  "12": text("From 12 years", "À partir de 12 ans", "Ab 12 Jahren"),
  "16": text("From 16 years", "À partir de 16 ans", "Ab 16 Jahren"),
  "18": text("From 18 years", "À partir de 18 ans", "Ab 18 Jahren"),
};

/** What is special about a showtime: short name, name, explanation; promoted ones are shown in colour. */
export const attributes = {
  // The first one is shown large.
  premiere: ["Premiere", "Premiere", "The first evening, often with guests from the film."],
  dome: ["Dome", "Dome projection", "The picture covers the whole dome above you.", "promoted"],
  live: ["Live", "Live music", "Musicians accompany the film in the auditorium.", "promoted"],
  ov: ["OV", "Original version", "In the language of the film, without subtitles."],
  omu: ["OmU", "With subtitles", "In the language of the film, with subtitles."],
  df: ["DF", "Dubbed in German", "All voices speak German."],
  "70mm": ["70 mm", "70 mm film", "From reels, on the largest screen of the house."],
  "3d": ["3D", "3D", "Glasses are lent at the entrance."],
  sofa: ["Sofa", "Sofas", "You sit on sofas for two to four."],
  ad: ["AD", "Audio description", "A voice over headphones tells what there is to see."],
  loop: ["Loop", "Hearing loop", "For hearing aids, in all rows."],
  baby: ["Baby", "With your baby", "Softer sound, some light, and a place for the pram."],
  quiet: ["Quiet", "Relaxed screening", "No advertisements; you may talk and walk about."],
} satisfies Record<string, [string, string, string, "promoted"?]>;

export type GenreId = keyof typeof genres;
export type RatingId = keyof typeof ratings;
export type AttributeId = keyof typeof attributes;
