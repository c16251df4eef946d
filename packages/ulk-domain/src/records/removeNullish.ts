/**
 * A copy without absent and null fields at any depth, made for comparing. Lists turn into records
 * with their positions as keys, so that `isDeepEqual` sees a changed order.
 */
export const removeNullish = (record: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(record).flatMap(([key, value]: [string, unknown]) => {
      if (value === null || value === undefined) return [];
      return [[key, typeof value === "object" ? removeNullish(value) : value]];
    }),
  );
