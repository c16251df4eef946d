import { computed, observable, onBecomeObserved, onBecomeUnobserved, runInAction } from "mobx";
import type { IComputedValue } from "mobx";

/**
 * Memoises a function that reads stores: it returns the same object for the same arguments until
 * what it read has changed. Lists are compared by their elements, records by identity. Only for
 * functions that build a list or a record, or that read what changes more often than their result.
 * Those that depend on the time ask `hasPassed`, not `now`.
 */
export const selector = <Arguments extends readonly unknown[], Result>(
  select: (...values: Arguments) => Result,
) => {
  const results = new Map<string, IComputedValue<Result>>();

  return (...values: Arguments): Result => {
    const key = createKey(values);
    let result = results.get(key);
    if (result) {
      markAsUsed(result);
    } else {
      result = createResult(
        () => select(...values),
        () => results.delete(key),
      );
      results.set(key, result);
    }
    return result.get();
  };
};

/** Returns the same list while its elements are the same, for lists that are built each time. */
export const keepList = selector(<Element>(list: readonly Element[]) => list);

const createKey = (value: unknown): string => {
  if (Array.isArray(value)) return `[${value.map(createKey).join()}]`;
  // The length shows where a text ends, whatever it contains.
  if (typeof value === "string") return `${value.length}:${value}`;
  const isReference = (typeof value === "object" && value !== null) || typeof value === "function";
  return isReference ? `#${numberOf(value)}` : String(value);
};

const numbers = new WeakMap<object, number>();
let lastNumber = 0;

const numberOf = (reference: object) => {
  const number = numbers.get(reference) ?? ++lastNumber;
  numbers.set(reference, number);
  return number;
};

/** Unobserved results, the last used one at the end, with the function that releases each. */
const idleResults = new Map<IComputedValue<unknown>, () => void>();
const maximumIdleResults = 100;

const releaseOldest = () => {
  for (const [result, release] of idleResults) {
    idleResults.delete(result);
    return release();
  }
};

const markAsUsed = (result: IComputedValue<unknown>) => {
  const release = idleResults.get(result);
  if (release && idleResults.delete(result)) idleResults.set(result, release);
};

/** A computed value that is kept while it is observed, and for a while afterwards. */
const createResult = <Result>(select: () => Result, onReleased: () => void) => {
  const isReleased = observable.box(false);
  const result = computed(() => (isReleased.get() ? undefined : select()) as Result, {
    keepAlive: true,
  });
  const release = () =>
    runInAction(() => {
      onReleased();
      isReleased.set(true);
      // Computing it once more removes the stores' references to it.
      result.get();
    });
  const keepIdle = () => {
    if (idleResults.size >= maximumIdleResults) releaseOldest();
    idleResults.set(result, release);
  };
  onBecomeObserved(result, () => idleResults.delete(result));
  onBecomeUnobserved(result, keepIdle);
  keepIdle();
  return result;
};
