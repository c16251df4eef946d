/** The records of the given ids, each once; unknown and absent ids are left out. */
export const pick = <T>(records: Map<string, T>, ids: Iterable<string | undefined>): T[] =>
  [...new Set(ids)].flatMap((id) => (id !== undefined && records.get(id)) || []);
