import { runInAction } from "mobx";
import { isDeepEqual } from "../records/isDeepEqual.ts";
import type { Filter } from "../stores/Filter.ts";
import { getFiltersOfType } from "./getFilter.ts";

/**
 * Puts a filter into the store, unless it is there already: a component that changes its filter
 * whenever that was drawn would never come to rest.
 */
export const saveFilter = (filter: Filter) => {
  const filters = getFiltersOfType(filter.type);
  if (!isDeepEqual(filters.get(filter.id), filter))
    runInAction(() => filters.set(filter.id, filter));
};

/** Whether a filter was built from these records, and maybe others. */
export const isBuiltFrom = (filter: Filter, ids: readonly string[]) => {
  const known = new Set(filter.baseData);
  return ids.every((id) => known.has(id));
};
