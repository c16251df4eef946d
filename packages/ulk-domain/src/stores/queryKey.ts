/**
 * The key of a query in a map of answers: the same for the same fields in any order. What has no
 * value doesn't count, nor does the `null` that the server writes for it.
 */
export const queryKey = (query: object) =>
  JSON.stringify(
    Object.entries(query)
      .filter(([, value]) => value !== undefined && value !== null)
      .toSorted(([a], [b]) => (a < b ? -1 : 1)),
  );
