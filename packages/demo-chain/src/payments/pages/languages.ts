import { found } from "../../chain/operations.ts";
import { orla } from "../../content/orla.ts";

/** The language of a page: it stands in the path unless it is the chain's own. */
export const languageIn = (tag?: string) =>
  found(
    orla.languages.find((language) => !tag || language.tag === tag),
    `language ${tag}`,
  ).tag;
