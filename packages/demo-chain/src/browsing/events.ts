/*
 * Lists the special events of the programme, each with its texts, its span of days and the films
 * it shows. Days are numbers relative to the opening of the chain, so the table holds no calendar
 * dates and stays the same whenever the demo starts. Films are named by FilmId, which lets the
 * compiler reject an unknown film.
 */
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { text } from "../chain/texts.ts";
import type { FilmId } from "./films.ts";
import type { AttributeId } from "./terms.ts";

/** Days are counted from the day the chain opened; some events have no films yet. */
export interface EventRow {
  name: TranslatableText;
  description?: TranslatableText;
  /**
   * Day 0 is the opening day and negative days lie before it: Northern Lights, from -4, was
   * already running for four days when the chain opened. Without a value the event has no stated
   * start, as with the opera.
   */
  from?: number;
  /**
   * The last day, itself included: from 4 to 4 is the single evening of the silent film, and from
   * 10 to 11 the two days of the marathon. Short Shorts leaves it out and so has no stated end.
   */
  to?: number;
  /**
   * Left out while no films are fixed, so readers have to handle undefined as well as a list.
   */
  films?: FilmId[];
  /** What is special about its showtimes. */
  attribute?: AttributeId;
}

/**
 * The keys are the event ids. As the type is a Record over string, the compiler accepts any key in
 * a lookup, so an id that comes from outside needs a check of its own.
 */
export const events: Record<string, EventRow> = {
  "northern-lights": {
    name: text(
      "Northern Lights: ten films from the far north",
      "Aurores : dix films du Grand Nord",
      "Nordlichter: zehn Filme aus dem hohen Norden",
    ),
    description: text(
      "Snow, salt and long silences: for two weeks we show films from places where the sun takes the winter off.",
      "De la neige, du sel et de longs silences : deux semaines de films venus de là où le soleil prend congé l’hiver.",
    ),
    from: -4,
    to: 12,
    films: ["salt", "signal", "summit", "whale"],
  },
  silent: {
    name: text("Stummfilm mit Klavier", "Ciné-concert au piano"),
    description: text(
      "One evening, one pianist, and a film that never needed words.",
      "Un soir, un pianiste et un film qui n’a jamais eu besoin de mots.",
    ),
    from: 4,
    to: 4,
    films: ["clock"],
    attribute: "live",
  },
  marathon: {
    name: text("To the Moon and Back", "Aller-retour pour la Lune", "Zum Mond und zurück"),
    description: text(
      "Two days among the stars, for everyone who has to be in bed by ten.",
      "Deux jours parmi les étoiles, pour tous ceux qui se couchent avant dix heures.",
    ),
    from: 10,
    to: 11,
    films: ["moon"],
  },
  shorts: { name: text("Short Shorts", "Courts très courts"), from: 30 },
  opera: { name: text("Opera on the big screen", "L’opéra sur grand écran"), to: 75 },
};
