import { deepMerge, isPlainObject } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";

/** The defaults, or a function that selects them by the given props. */
export type DefaultProps<Defaults> = Defaults | ((given: object) => Defaults);

/** Props with defaults are optional, at any depth. A union of props stays a union. */
export type GivenProps<Props, Defaults> = Props extends unknown
  ? Omit<Props, keyof Defaults> & {
      [Key in keyof Props as Key extends keyof Defaults ? Key : never]?: DeepPartial<Props[Key]>;
    }
  : never;

/**
 * Returns a function that merges props into their defaults, for one mounted component. A missing prop
 * gets its default, an explicit undefined only in place of a record. For the same object it returns the
 * same merged one, so that nothing that depends on it is recalculated. The cache is per prop, as one
 * object may be given for two of them.
 */
export const createPropsMerger = () => {
  let cache: ReadonlyMap<string, { given: unknown; merged: unknown }> = new Map();

  return (given: object, defaults: DefaultProps<object>) => {
    const props: Record<string, unknown> = { ...given };
    const records = new Map<string, { given: unknown; merged: unknown }>();
    const defaultProps = typeof defaults === "function" ? defaults(given) : defaults;
    for (const [key, defaultValue] of Object.entries(defaultProps)) {
      const value = props[key];
      const cached = cache.get(key);
      // A component can't do without a whole record, such as its texts.
      const isMissing = value === undefined && isPlainObject(defaultValue);
      if (isMissing || !Object.hasOwn(given, key)) props[key] = defaultValue;
      else if (cached && cached.given === value) records.set(key, cached);
      else if (isPlainObject(value) && isPlainObject(defaultValue))
        records.set(key, { given: value, merged: deepMerge(defaultValue, value) });
    }
    for (const [key, { merged }] of records) props[key] = merged;
    cache = records;
    return props;
  };
};
