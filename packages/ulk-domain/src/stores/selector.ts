import { computed, observable, onBecomeObserved, onBecomeUnobserved, runInAction } from "mobx";
import type { IComputedValue } from "mobx";

/**
 * Makes a function that reads stores give the same object for the same arguments until what it read
 * has changed. Lists are compared by their elements, records by identity. For functions that build a
 * list or a record; one that only picks a value needs no memory. Not for what depends on the time.
 */
export const selector = <Arguments extends readonly unknown[], Result>(
  select: (...values: Arguments) => Result,
) => {
  const results = new Map<string, IComputedValue<Result>>();

  return (...values: Arguments): Result => {
    const key = keyOf(values);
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

/** Gives the same list while its elements are the same, for one that has to be made each time. */
export const keepList = selector(<Element>(list: readonly Element[]) => list);

const keyOf = (value: unknown): string => {
  if (Array.isArray(value)) return `[${value.map(keyOf).join()}]`;
  // The length tells where a text ends, whatever is in it.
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

/** Results that nobody observes, the one used last at the end, and how to release each. */
const idleResults = new Map<IComputedValue<unknown>, () => void>();
/** Results take memory. */
const idleAtMost = 100;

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

/** A value that is kept while somebody observes it, and for a while when nobody does. */
const createResult = <Result>(select: () => Result, onReleased: () => void) => {
  const isReleased = observable.box(false);
  const result = computed(() => (isReleased.get() ? undefined : select()) as Result, {
    keepAlive: true,
  });
  const release = () =>
    runInAction(() => {
      onReleased();
      isReleased.set(true);
      // This computes it once more, and then no store refers to it any longer.
      result.get();
    });
  const keepIdle = () => {
    if (idleResults.size >= idleAtMost) releaseOldest();
    idleResults.set(result, release);
  };
  onBecomeObserved(result, () => idleResults.delete(result));
  onBecomeUnobserved(result, keepIdle);
  keepIdle();
  return result;
};
