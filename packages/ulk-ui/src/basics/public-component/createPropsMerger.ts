import { deepMerge, isPlainObject } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";

/** A default record, or the choice of one by the given props. */
export type DefaultProps<Defaults> = Defaults | ((given: object) => Defaults);

/** What has defaults may be left out, at any depth. Props that come in several shapes keep them. */
export type GivenProps<Props, Defaults> = Props extends unknown
  ? Omit<Props, keyof Defaults> & {
      [Key in keyof Props as Key extends keyof Defaults ? Key : never]?: DeepPartial<Props[Key]>;
    }
  : never;

/**
 * Makes a function that lays given props over their defaults, for one component on the page. A prop
 * that is left out takes its default, one that is given as undefined stays so. The record that was
 * given before gives the same merged one again, so that nothing that depends on it is worked out
 * anew. Each prop keeps its own: one record may be given as two of them.
 */
export const createPropsMerger = () => {
  let kept: ReadonlyMap<string, { given: unknown; merged: unknown }> = new Map();

  return (given: object, defaults: DefaultProps<object>) => {
    const props: Record<string, unknown> = { ...given };
    const records = new Map<string, { given: unknown; merged: unknown }>();
    const defaultProps = typeof defaults === "function" ? defaults(given) : defaults;
    for (const [key, standard] of Object.entries(defaultProps)) {
      const value = props[key];
      const known = kept.get(key);
      if (!Object.hasOwn(given, key)) props[key] = standard;
      else if (known && known.given === value) records.set(key, known);
      else if (isPlainObject(value) && isPlainObject(standard))
        records.set(key, { given: value, merged: deepMerge(standard, value) });
    }
    for (const [key, { merged }] of records) props[key] = merged;
    kept = records;
    return props;
  };
};
