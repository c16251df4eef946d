import Fuse from "fuse.js";

export interface SearchKey {
  /** Path of a text in the values, such as "address.line1". */
  name: string;
  weight: number;
}

/**
 * Makes a function that finds the values with all words of a term in their texts, whatever their case
 * and accents. Only when there are none it allows for typing errors.
 */
export const createSearch = <Value>(values: readonly Value[], keys: readonly SearchKey[]) => {
  const createIndex = (threshold: number) =>
    new Fuse(values, {
      keys: [...keys],
      threshold,
      ignoreDiacritics: true,
      ignoreLocation: true,
      useTokenSearch: true,
      tokenMatch: "all",
    });
  const exact = createIndex(0);
  let tolerant: typeof exact | undefined;

  return (term: string) => {
    const found = exact.search(term);
    if (found.length > 0) return found.map(({ item }) => item);
    tolerant ??= createIndex(0.3);
    return tolerant.search(term).map(({ item }) => item);
  };
};
