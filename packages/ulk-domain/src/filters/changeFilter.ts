/*
 * Changes the choices in stored filters. A change looks up the filter, copies the sections it
 * concerns with new selections, and hands a new filter object to saveFilter, so that a filter read
 * earlier keeps its old choices.
 */
import { runInAction } from "mobx";
import type {
  Filter,
  FilterKey,
  FilterOption,
  FilterReference,
  FilterSection,
  FilterValue,
  FilterValues,
} from "../stores/Filter.ts";
import { getFilterSection, requireFilterSections } from "./filterSections.ts";
import { getFilter } from "./getFilter.ts";
import { saveFilter } from "./saveFilter.ts";

const requireFilter = ({ id, type }: FilterReference): Filter => {
  const filter = getFilter(id, type);
  if (!filter) throw new Error(`No ${type} filter found with the given id: ${id}.`);
  return filter;
};

const requireSection = (filter: Filter, key: string) => {
  const section = getFilterSection(filter, key);
  if (!section) throw new Error(`Invalid filter key '${key}' for ${filter.type} filter.`);
  return section;
};

/**
 * The predicate sees each option as it was before the change. A value that isn't among the options
 * is not added, so selecting it has no effect of its own.
 */
const selectOptions = (
  section: FilterSection,
  isSelected: (option: FilterOption) => boolean,
): FilterSection => ({
  ...section,
  options: section.options.map((option) => ({ ...option, selected: isSelected(option) })),
});

/**
 * Sections that aren't named are carried over as they are.
 */
const saveSections = (filter: Filter, sections: Record<string, FilterSection>) =>
  saveFilter({ ...filter, sections: { ...filter.sections, ...sections } } as Filter);

interface FilterValueChange extends FilterReference {
  key: FilterKey;
  value: FilterValue;
  selected: boolean;
  /** Without it no other value of the section stays selected. */
  multiselect?: boolean;
}

export const setFilterValue = (change: FilterValueChange) => {
  const { key, value, selected, multiselect = false } = change;
  const filter = requireFilter(change);
  // With A selected, selecting B leaves only B, or A and B with multiselect. Deselecting B without
  // multiselect also deselects A.
  const section = selectOptions(requireSection(filter, key), (option) =>
    option.value === value ? selected : multiselect && option.selected,
  );
  saveSections(filter, { [key]: section });
};

/** Keeps what is selected already. */
export const selectFilterValues = (
  change: FilterReference & { values: FilterValues<FilterKey> },
) => {
  const filter = requireFilter(change);
  // Every section is looked up before anything is saved, so one unknown key leaves the filter as
  // it was.
  const sections = Object.entries(change.values).map(([key, values]) => [
    key,
    selectOptions(
      requireSection(filter, key),
      ({ selected, value }) => selected || values.includes(value),
    ),
  ]);
  saveSections(filter, Object.fromEntries(sections));
};

export const clearFilterSections = (change: FilterReference & { keys: readonly FilterKey[] }) => {
  const filter = requireFilter(change);
  const sections = requireFilterSections(filter, change.keys).map(({ key, section }) => [
    key,
    selectOptions(section, () => false),
  ]);
  saveSections(filter, Object.fromEntries(sections));
};

/** Replaces the choices in these sections. Those in other sections stay. */
export const replaceFilterValues = (
  change: FilterReference & { keys: readonly FilterKey[]; values: FilterValues<FilterKey> },
) =>
  runInAction(() => {
    // Clearing must come first, because selecting only adds to what is there. The second call
    // reads the filter again and builds on the cleared one. Both run in one action, so that
    // observers don't react to the state in between.
    clearFilterSections(change);
    selectFilterValues(change);
  });

/** A copy of the filter with other choices, which isn't stored. */
export const withSelectedValues = <Changed extends Filter>(
  filter: Changed,
  values: FilterValues<FilterKey>,
) => {
  // Unlike in selectFilterValues, a section that isn't named in the values ends up with nothing
  // selected.
  const sections = Object.entries<FilterSection>(filter.sections).map(([key, section]) => [
    key,
    selectOptions(section, ({ value }) => values[key as FilterKey]?.includes(value) ?? false),
  ]);
  return { ...filter, sections: Object.fromEntries(sections) } as Changed;
};

/** Sets whether a guest may clear a section, or always has something selected in it. */
export const setFilterSectionClearable = (filter: Filter, key: FilterKey, clearable: boolean) => {
  if (!getFilterSection(filter, key))
    throw new Error(`Filter section ${key} is invalid for filter of type ${filter.type}.`);
  // The caller's filter may be older than the stored one, whose choices must stay.
  const stored = getFilter(filter.id, filter.type);
  // A filter that isn't stored any more is not an error here: nothing is saved then.
  const section = stored && getFilterSection(stored, key);
  if (section) saveSections(stored, { [key]: { ...section, clearable } });
};
