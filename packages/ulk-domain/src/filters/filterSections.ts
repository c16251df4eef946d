import type {
  Filter,
  FilterKey,
  FilterReference,
  FilterSection,
  FilterValue,
} from "../stores/Filter.ts";
import { selector } from "../stores/selector.ts";
import { getFilter } from "./getFilter.ts";

/** For callers that don't know the filter's type, and so not its sections. */
export const getFilterSection = (filter: Filter, key: string) =>
  (filter.sections as Partial<Record<string, FilterSection>>)[key];

/** Fails when the filter lacks one of them. */
export const requireFilterSections = (filter: Filter, keys: readonly FilterKey[]) =>
  keys.map((key) => {
    const section = getFilterSection(filter, key);
    if (!section) throw new Error(`Invalid filter keys for ${filter.type} filter.`);
    return { key, section };
  });

const getSelectedValues = ({ options }: FilterSection) =>
  options.filter(({ selected }) => selected).map(({ value }) => value);

/** The selected values of each section. */
export const getSelectedFilterValues = selector(
  <Selected extends Filter>({ sections }: Selected) =>
    Object.fromEntries(
      Object.entries(sections).map(([key, section]: [string, FilterSection]) => [
        key,
        getSelectedValues(section),
      ]),
    ) as Record<keyof Selected["sections"], FilterValue[]>,
);

interface CountedSections extends FilterReference {
  keys: readonly FilterKey[];
  /** Leaves out sections in which something must always be selected. */
  onlyCountClearableFilters?: boolean;
}

export const countSelectedFilterOptions = ({
  id,
  type,
  keys,
  onlyCountClearableFilters = false,
}: CountedSections) => {
  const filter = getFilter(id, type);
  if (!filter) return 0;
  return requireFilterSections(filter, keys)
    .filter(({ section }) => section.clearable || !onlyCountClearableFilters)
    .flatMap(({ section }) => getSelectedValues(section)).length;
};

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
