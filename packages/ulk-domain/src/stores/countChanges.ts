import { isObservableMap, observable, observe } from "mobx";
import { LoadableEntry } from "./loadable.ts";

/**
 * Counts the changes of a state: of its fields, of the maps and of the entries in them. To read them
 * all in an observer would take far longer.
 */
export const countChanges = (state: object) => {
  const changes = observable.box(0);
  const count = () => changes.set(changes.get() + 1);

  const follow = (value: unknown) => {
    if (value instanceof LoadableEntry) value.observe(count);
    if (!isObservableMap(value)) return;
    for (const inside of value.values()) follow(inside);
    observe(value, (change) => {
      count();
      if (change.type !== "delete") follow(change.newValue);
    });
  };
  for (const value of Object.values(state)) follow(value);
  observe(state, (change) => {
    count();
    if (change.type !== "remove") follow(change.newValue);
  });
  return changes;
};
