import { get, isObservableMap, set } from "mobx";
import { deepMerge } from "../records/deepMerge.ts";
import { isNonEmptyPlainObject } from "../records/objects.ts";
import { createMap, isLoadable, LoadableEntry, mergeLoadable } from "./loadable.ts";
import type { Loadable } from "./loadable.ts";

export type MergeEntry = (entry: LoadableEntry<unknown>, source: Loadable<unknown>) => void;

const toEntry = (value: Loadable<unknown>) =>
  value instanceof LoadableEntry ? value : new LoadableEntry(value);

/**
 * Merges a value into a field of a state, or under a key of one of its maps. Maps and entries stay
 * the same objects, because running loads write to them.
 */
export const mergeValue = (
  stateOrMap: object,
  key: string,
  value: unknown,
  mergeEntry: MergeEntry = mergeLoadable,
) => {
  const former: unknown = get(stateOrMap, key);
  if (former instanceof LoadableEntry && isLoadable(value)) mergeEntry(former, value);
  else if (value instanceof Map || isObservableMap(former)) {
    const map = isObservableMap(former) ? former : createMap();
    const inside = value instanceof Map ? value : Object.entries(value ?? {});
    for (const [id, entry] of inside)
      // Most entries of a start are new. This is the short way for thousands of them.
      if (isLoadable(entry) && !map.has(id)) map.set(id, toEntry(entry));
      else mergeValue(map, id, entry, mergeEntry);
    set(stateOrMap, key, map);
  } else if (isLoadable(value)) set(stateOrMap, key, toEntry(value));
  else {
    const areRecords = isNonEmptyPlainObject(former) && isNonEmptyPlainObject(value);
    set(stateOrMap, key, areRecords ? deepMerge(former, value) : value);
  }
};
