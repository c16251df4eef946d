import { cdnClient } from "ulk-domain/media";
import type { ShowtimeAttribute } from "ulk-domain/sales-api/contract";

/** Attributes for the component page, where each picture is a drawing of a plate. */
export const drawPlates = () => {
  const plate = `<svg xmlns="http://www.w3.org/2000/svg" width="40" height="18"><rect width="39" height="17" x=".5" y=".5" rx="3" fill="#fff" stroke="#222"/><path d="M8 9h24" stroke="#222" stroke-width="3"/></svg>`;
  // Whatever an address adds to it begins with a hash, and changes nothing.
  cdnClient.update({ wexel: { url: `data:image/svg+xml,${encodeURIComponent(plate)}#` } });
};

const text = (words: string) => ({ text: words, translations: [] });

const attribute = (id: string, name: string, displayPriority: number, isPromoted = false) =>
  ({
    id,
    name: text(name),
    shortName: text(id),
    description: text("The box office tells you more."),
    displayPriority,
    isPromoted,
  }) satisfies ShowtimeAttribute;

export const exampleAttributes = [
  attribute("OV", "Original version", 2),
  attribute("AD", "Audio description", 3),
  attribute("DOME", "The big curved screen", 1),
  attribute("EARLY", "Early bird", 4, true),
];
