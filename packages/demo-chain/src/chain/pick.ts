/** The records of the given ids, each once; unknown and absent ids are left out. */
export const pick = <K, T>(records: Map<K, T>, ids: Iterable<K | undefined>): T[] =>
  [...new Set(ids)].flatMap((id) => (id !== undefined && records.get(id)) || []);
