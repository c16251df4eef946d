/** True for records created as literals or parsed, false for lists, dates, maps and instances. */
export const isPlainObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && Object.getPrototypeOf(value) === Object.prototype;

export const isNonEmptyPlainObject = (value: unknown): value is Record<string, unknown> =>
  isPlainObject(value) && Object.keys(value).length > 0;

export const isEmptyObject = (value: unknown): value is Record<string, never> =>
  isPlainObject(value) && Object.keys(value).length === 0;

/**
 * Copies lists, dates and non-empty plain records at every depth. Everything else is shared, even
 * empty records: never write into one of these.
 */
export const deepClone = <Value>(value: Value): Value => copy(value) as Value;

const copy = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(copy);
  if (value instanceof Date) return new Date(value);
  if (!isNonEmptyPlainObject(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, copy(field)]));
};

/**
 * The record with other values in the named fields: a copy only if one differs. It asks for each value by itself,
 * since collecting them first takes five times as long when an app starts.
 */
export const mapFields = (
  record: Record<string, unknown>,
  names: readonly string[],
  getValue: (name: string) => unknown,
) => {
  let changed = record;
  for (const name of names) {
    const value = getValue(name);
    if (value === record[name]) continue;
    if (changed === record) changed = { ...record };
    changed[name] = value;
  }
  return changed;
};

/** The source's values under the keys of a model; undefined for keys that the source lacks. */
export const pickKeysOf = <Source extends object, Model extends object>(
  source: Source,
  model: Model,
) =>
  Object.fromEntries(
    Object.keys(model).map((key) => [key, (source as Record<string, unknown>)[key]]),
  ) as { [Key in keyof Model]: Key extends keyof Source ? Source[Key] : undefined };

/**
 * A copy without absent and null fields at any depth, for comparisons. Lists turn into records
 * with their positions as keys, so that `isDeepEqual` sees a changed order.
 */
export const removeNullish = (record: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(record).flatMap(([key, value]: [string, unknown]) => {
      if (value === null || value === undefined) return [];
      return [[key, typeof value === "object" ? removeNullish(value) : value]];
    }),
  );
