import {
  _isComputingDerivation,
  computed,
  observable,
  onBecomeUnobserved,
  runInAction,
} from "mobx";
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
    if (!result) {
      result = computed(() => select(...values));
      results.set(key, result);
      onBecomeUnobserved(result, () => results.delete(key));
    }
    if (!_isComputingDerivation()) keep(result);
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

/** Results without an observer would be forgotten at once. Only the latest are kept: they take memory. */
const keptAtMost = 100;
const keptResults = new Map<IComputedValue<unknown>, () => void>();

const keep = (result: IComputedValue<unknown>) => {
  const release = keptResults.get(result) ?? observeIdly(result);
  keptResults.delete(result);
  keptResults.set(result, release);
  if (keptResults.size <= keptAtMost) return;
  for (const [oldest, releaseOldest] of keptResults) {
    keptResults.delete(oldest);
    releaseOldest();
    break;
  }
};

/** An observer that never has a result worked out anew: that waits until somebody asks for it. */
const observeIdly = (result: IComputedValue<unknown>) => {
  const isKept = observable.box(true);
  const observer = computed(
    () => {
      if (!isKept.get()) return;
      try {
        result.get();
      } catch {
        // Whoever asks for the result gets this error too.
      }
    },
    { keepAlive: true },
  );
  observer.get();
  return () => {
    runInAction(() => isKept.set(false));
    observer.get();
  };
};
