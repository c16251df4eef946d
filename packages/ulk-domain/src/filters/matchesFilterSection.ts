import type { FilterSection, FilterValue } from "../stores/Filter.ts";
import { getSelectedValues } from "./filterSections.ts";

/**
 * Whether a record with these values passes: one must be among the fixed values and one among the
 * selected, where there are such.
 */
export const matchesFilterSection = (section: FilterSection, values: readonly FilterValue[]) =>
  [section.fixed, getSelectedValues(section)].every(
    (wanted) => wanted.length === 0 || wanted.some((value) => values.includes(value)),
  );

/** Whether a record passes all sections of a filter. */
export const matchesFilterSections = <Key extends string>(
  sections: Record<Key, FilterSection>,
  values: Record<Key, readonly FilterValue[]>,
) =>
  (Object.keys(values) as Key[]).every((key) => matchesFilterSection(sections[key], values[key]));
