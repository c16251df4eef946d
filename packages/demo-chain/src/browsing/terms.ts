/*
 * Holds the vocabulary of the programme: genres, age ratings and the special features of
 * showtimes, each with its texts for guests. The keys of the three tables serve as ids, and the
 * types at the end are derived from them. Film rows and the programme use these types, so a
 * misspelt or removed id there fails to compile.
 */
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { text } from "../chain/texts.ts";

/**
 * "family" is more than a label: the programme leaves such films out of showtimes that start at
 * 20:00 or later. A family film may still start at 19:55, even if it then runs past that hour.
 */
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

/**
 * The keys are digits in quotes, so a film row has to say "12" and not 12. JavaScript lists such
 * keys by rising number, whatever order they are written in, so moving a line here doesn't change
 * the order.
 */
export const ratings = {
  "0": text("For all ages", "Tous publics", "Ohne Altersbeschränkung"),
  "6": text("From 6 years", "À partir de 6 ans", "Ab 6 Jahren"),
  "12": text("From 12 years", "À partir de 12 ans", "Ab 12 Jahren"),
  "16": text("From 16 years", "À partir de 16 ans", "Ab 16 Jahren"),
  "18": text("From 18 years", "À partir de 18 ans", "Ab 18 Jahren"),
};

/**
 * The table below is checked against this shape with "satisfies" instead of being declared as a
 * record. That keeps its exact keys, from which AttributeId is made; a declared Record<string,
 * AttributeRow> would turn that type into plain string.
 */
export interface AttributeRow {
  /**
   * As brief as it can be, such as "OmU" where the name says "With subtitles".
   */
  short: TranslatableText;
  name: TranslatableText;
  /**
   * Tells guests what to expect, as running text that ends with a full stop.
   */
  about: TranslatableText;
  /** Shown in colour. */
  isPromoted?: true;
}

/** What is special about a showtime. */
export const attributes = {
  // The first one is shown large.
  premiere: {
    short: text("Premiere", "Première"),
    name: text("Premiere", "Première"),
    about: text(
      "The first evening, often with guests from the film.",
      "Le premier soir, souvent avec l’équipe du film.",
    ),
  },
  dome: {
    short: text("Dome", "Dôme"),
    name: text("Dome projection", "Projection sous dôme"),
    about: text(
      "The picture covers the whole dome above you.",
      "L’image couvre tout le dôme au-dessus de vous.",
    ),
    isPromoted: true,
  },
  live: {
    short: text("Live", "Live"),
    name: text("Live music", "Musique en direct"),
    about: text(
      "Musicians accompany the film in the auditorium.",
      "Des musiciens accompagnent le film dans la salle.",
    ),
    isPromoted: true,
  },
  ov: {
    short: text("OV", "VO"),
    name: text("Original version", "Version originale"),
    about: text(
      "In the language of the film, without subtitles.",
      "Dans la langue du film, sans sous-titres.",
    ),
  },
  omu: {
    short: text("OmU", "VOST"),
    name: text("With subtitles", "Avec sous-titres"),
    about: text(
      "In the language of the film, with subtitles.",
      "Dans la langue du film, avec sous-titres.",
    ),
  },
  df: {
    short: text("DF", "VA"),
    name: text("Dubbed in German", "Doublé en allemand"),
    about: text("All voices speak German.", "Toutes les voix parlent allemand."),
  },
  "70mm": {
    short: text("70 mm", "70 mm"),
    name: text("70 mm film", "Pellicule 70 mm"),
    about: text(
      "From reels, on the largest screen of the house.",
      "En bobines, sur le plus grand écran de la maison.",
    ),
  },
  "3d": {
    short: text("3D", "3D"),
    name: text("3D", "3D"),
    about: text("Glasses are lent at the entrance.", "Les lunettes sont prêtées à l’entrée."),
  },
  sofa: {
    short: text("Sofa", "Canapé"),
    name: text("Sofas", "Canapés"),
    about: text(
      "You sit on sofas for two to four.",
      "Vous êtes assis sur des canapés de deux à quatre places.",
    ),
  },
  ad: {
    short: text("AD", "AD"),
    name: text("Audio description", "Audio\u00ADdescription"),
    about: text(
      "A voice over headphones tells what there is to see.",
      "Au casque, une voix raconte ce qu’il y a à voir.",
    ),
  },
  loop: {
    short: text("Loop", "Boucle"),
    name: text("Hearing loop", "Boucle magnétique"),
    about: text("For hearing aids, in all rows.", "Pour appareils auditifs, à tous les rangs."),
  },
  baby: {
    short: text("Baby", "Bébé"),
    name: text("With your baby", "Avec votre bébé"),
    about: text(
      "Softer sound, some light, and a place for the pram.",
      "Un son plus doux, un peu de lumière et une place pour la poussette.",
    ),
  },
  quiet: {
    short: text("Quiet", "Calme"),
    name: text("Relaxed screening", "Séance détendue"),
    about: text(
      "No advertisements; you may talk and walk about.",
      "Sans publicité ; on peut parler et marcher.",
    ),
  },
} satisfies Record<string, AttributeRow>;

/**
 * Adding a genre to the table extends this type by itself, and film rows can use it at once.
 */
export type GenreId = keyof typeof genres;
/**
 * A film that isn't rated yet has no id of its own here; its row holds undefined instead.
 */
export type RatingId = keyof typeof ratings;
/**
 * Covers ids from several sources: versions in the film rows such as "omu", halls such as "sofa",
 * events, and "premiere", "baby" or "quiet", which the programme works out from day and time. A
 * new entry in the table therefore shows up on no showtime until one of these assigns it. The "-"
 * in film rows is not an attribute, so FilmRow adds it separately.
 */
export type AttributeId = keyof typeof attributes;
