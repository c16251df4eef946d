import { intercept, isObservable, isObservableObject, observable } from "mobx";
import { deepMerge } from "../records/deepMerge.ts";
import { isNonEmptyPlainObject, isPlainObject } from "../records/isPlainObject.ts";
import { isLoadable, observeLoadable } from "./loadable.ts";

/**
 * Makes a store's fields observable, its maps of entries and the state of each entry. Whatever else
 * is put in, now or later, stays as it is: records and lists are replaced whole.
 */
export const observeState = <State extends object>(state: State): State => {
  const values = Object.entries(state).map(([key, value]) => [key, observeValue(value)]);
  const observed = observable.object(Object.fromEntries(values) as State, {}, { deep: false });
  intercept(observed, (change) => {
    if (change.type === "add") change.newValue = observeValue(change.newValue);
    if (change.type === "update")
      change.newValue = observeValue(change.newValue, observed[change.name as keyof State]);
    return change;
  });
  return observed;
};

const observeValue = (value: unknown, former?: unknown): unknown => {
  if (value instanceof Map) return observable.map(value, { deep: false });
  if (!isPlainObject(value) || isObservable(value)) return value;
  if (isLoadable(value)) return observeLoadable(value);
  // A map of plain records looks like a record, but its field has been a map from the start.
  return isObservableObject(former) || isMapOfEntries(value) ? observeState(value) : value;
};

const isMapOfEntries = (record: Record<string, unknown>) => {
  const values = Object.values(record);
  return values.length === 0 || values.some(isLoadable);
};

/** Gives the values of `deepMerge`, but entries and maps stay the same objects: loads run in them. */
export const mergeState = (state: object, changes: object) => {
  const target = state as Record<string, unknown>;
  for (const [key, value] of Object.entries(changes) as [string, unknown][]) {
    const former = Object.hasOwn(target, key) ? target[key] : undefined;
    if (!isNonEmptyPlainObject(value) || !isNonEmptyPlainObject(former)) target[key] = value;
    else if (isObservableObject(former)) mergeState(former, value);
    else target[key] = deepMerge(former, value);
  }
};
