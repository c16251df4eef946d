/**
 * Makes a function that works its result out once for each record, and forgets it with the record.
 * Only for records that are never changed inside.
 */
export const onceFor = <Source extends object, Result extends object>(
  create: (source: Source) => Result,
) => {
  const results = new WeakMap<Source, Result>();
  return (source: Source) => {
    const result = results.get(source) ?? create(source);
    results.set(source, result);
    return result;
  };
};
