/*
 * Builds attributes that cover all three kinds: one hero, one promoted and two standard ones.
 */
import type { ShowtimeAttribute } from "ulk-domain/sales-api/contract";

const text = (words: string) => ({ text: words, translations: [] });

/**
 * The id is also the short name, by which attributes of the same kind and priority are sorted.
 */
const attribute = (id: string, name: string, displayPriority: number, isPromoted = false) =>
  ({
    id,
    name: text(name),
    shortName: text(id),
    description: text("The box office tells you more."),
    displayPriority,
    isPromoted,
  }) satisfies ShowtimeAttribute;

/** For the component page. The demo chain has icons for these ids. */
export const exampleAttributes = [
  attribute("ov", "Original version", 2),
  attribute("ad", "Audio description", 3),
  attribute("premiere", "Premiere", 1),
  attribute("dome", "Dome projection", 4, true),
];
