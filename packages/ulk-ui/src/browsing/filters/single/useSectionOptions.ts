/*
 * Computes the options of a section during render and afterwards, in an effect, brings the filter
 * in line with them.
 */
import { useEffect, useMemo } from "react";
import { getFilterSection, setFilterSectionClearable, setFilterValue } from "ulk-domain/filters";
import type { Filter, FilterKey, FilterOption } from "ulk-domain/filters";
import { useConfig } from "../../../frame/useUlkContext.ts";
import { getFilterSectionOptions } from "../filterOptions.ts";

/**
 * One shared array, so that being without a section doesn't give the effect new options.
 */
const noOptions: FilterOption[] = [];

/** The options of a section, one of which is always selected unless there is an option for all. */
export const useSectionOptions = (
  filter: Filter | undefined,
  key: FilterKey,
  showAllOption: boolean,
) => {
  const settings = useConfig().filter;
  const section = filter && getFilterSection(filter, key);
  const options = useMemo(
    () => (section ? getFilterSectionOptions(section, key, settings, showAllOption) : noOptions),
    [section, key, settings, showAllOption],
  );

  useEffect(() => {
    if (!filter) return;
    const [first] = options;
    // With an option for all, 3 options make the section clearable and 2 don't. An empty section
    // counts as clearable, which also means that `first` exists further down.
    const isClearable = !first || (showAllOption && options.length > 2);
    setFilterSectionClearable(filter, key, isClearable);
    // Ends the effect once something is selected, so the write below doesn't repeat itself or
    // replace a choice.
    if (isClearable || options.some(({ selected }) => selected)) return;
    setFilterValue({ id: filter.id, type: filter.type, key, value: first.value, selected: true });
  }, [filter, key, options, showAllOption]);

  return options;
};
