/** Where the plain letters have their usual order, and no two of them count as one. */
const plainLanguages = /^(de|en|es|fr|it|nl|pl|pt|sv)\b/;

/** An end, a space, a digit or a letter without an accent: in this order, as in any language. */
const plainStart = /^($|[ \da-z](?!\p{M}))/u;

/**
 * Compares texts as a language sorts them. Most differ in a plain letter, which needs no language data: an old phone
 * takes a twentieth of the app's start to load these.
 */
export const compareTexts = (one: string, other: string, languageTag = "") => {
  const [first, second] = [one.toLowerCase(), other.toLowerCase()];
  let same = 0;
  while (same < first.length && first[same] === second[same]) same++;
  const [rest, otherRest] = [first.slice(same), second.slice(same)];
  const isPlain = [rest, otherRest].every((text) => plainStart.test(text));
  if (rest === otherRest || !isPlain || !plainLanguages.test(languageTag))
    return one.localeCompare(other, languageTag || undefined);
  return rest < otherRest ? -1 : 1;
};
