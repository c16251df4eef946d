/** The records by their own ids, in the same order. */
export const byId = <T extends { id: unknown }>(records: Iterable<T>): Map<T["id"], T> =>
  new Map(Array.from(records, (record) => [record.id, record]));
