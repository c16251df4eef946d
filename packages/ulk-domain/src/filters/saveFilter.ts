import { runInAction } from "mobx";
import { isDeepEqual } from "../records/isDeepEqual.ts";
import type { Filter } from "../stores/Filter.ts";
import { getFiltersOfType } from "./getFilter.ts";

/**
 * Stores a filter only if it has changed: a component that saves its filter after each render would
 * render forever.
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
