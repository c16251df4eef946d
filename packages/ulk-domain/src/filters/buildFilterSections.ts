import type { FilterSection, FilterValue, FilterValues } from "../stores/Filter.ts";

interface SectionSources<Key extends string> {
  /** The current sections, if there are any. */
  former: Record<Key, FilterSection> | undefined;
  /** Values that always apply. Existing sections keep theirs. */
  fixedValues: FilterValues<Key>;
  /** What each record can be filtered by, in the order in which it is offered. */
  values: readonly FilterValues<Key>[];
}

export const buildFilterSections = <Key extends string>(
  keys: readonly Key[],
  { former, fixedValues, values }: SectionSources<Key>,
) => {
  const build = (key: Key) =>
    offerValues(
      former?.[key] ?? { options: [], fixed: [...(fixedValues[key] ?? [])], clearable: true },
      values.flatMap((record) => record[key] ?? []),
    );
  return Object.fromEntries(keys.map((key) => [key, build(key)])) as Record<Key, FilterSection>;
};

/** Offers each value once. What the guest has selected stays, even if no record has it any more. */
const offerValues = (section: FilterSection, values: readonly FilterValue[]): FilterSection => {
  const offered = new Set(values);
  const known = new Set([...section.fixed, ...section.options.map(({ value }) => value)]);
  const kept = section.options.filter(({ value, selected }) => selected || offered.has(value));
  const added = [...offered].filter((value) => !known.has(value));
  return {
    ...section,
    options: [...kept, ...added.map((value) => ({ value, selected: false }))],
  };
};
