import { isPlainObject } from "./objects.ts";

/** Compares plain records field by field, lists whatever their order, anything else by identity. */
export const isDeepEqual = (a: unknown, b: unknown): boolean => {
  if (a === b) return true;
  if (Array.isArray(a) && Array.isArray(b)) return haveSameElements(a, b);
  if (!isPlainObject(a) || !isPlainObject(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => Object.hasOwn(b, key) && isDeepEqual(a[key], b[key]))
  );
};

/** Whether two lists have equal elements in the same order. */
export const areListsEqual = (a: readonly unknown[], b: readonly unknown[]): boolean =>
  a.length === b.length && a.every((element, index) => isSameElement(element, b[index]));

/** Whether two lists have equal elements in any order, each as often. */
export const haveSameElements = (a: readonly unknown[], b: readonly unknown[]): boolean => {
  const unmatched = [...b];
  return (
    a.length === b.length &&
    a.every((element) => {
      const index = unmatched.findIndex((other) => isSameElement(element, other));
      if (index >= 0) unmatched.splice(index, 1);
      return index >= 0;
    })
  );
};

const isSameElement = (a: unknown, b: unknown) =>
  Array.isArray(a) && Array.isArray(b) ? areListsEqual(a, b) : isDeepEqual(a, b);

/** Whether all defined values are the same. */
export const areDefinedValuesEqual = (...values: unknown[]) => {
  const [first, ...others] = values.filter((value) => value !== undefined);
  return others.every((value) => value === first);
};
