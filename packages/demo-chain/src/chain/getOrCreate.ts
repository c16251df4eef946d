/** The value under the key, created when it is first needed. */
export const getOrCreate = <K, V>(values: Map<K, V>, key: K, create: () => V): V => {
  let value = values.get(key);
  if (value === undefined) values.set(key, (value = create()));
  return value;
};
