/**
 * The key of a query in a map of responses: the same for the same fields in any order. Undefined
 * and null fields are ignored.
 */
export const queryKey = (query: object) =>
  JSON.stringify(
    Object.entries(query)
      .filter(([, value]) => value !== undefined && value !== null)
      .toSorted(([a], [b]) => (a < b ? -1 : 1)),
  );
