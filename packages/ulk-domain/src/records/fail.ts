/** For expressions, as in `findItem(id) ?? fail("…")`. */
export const fail = (message: string): never => {
  throw new Error(message);
};

/** Anything can be thrown. Call this first in a `catch` that reads the error's message. */
export function rethrowIfNotError(caught: unknown): asserts caught is Error {
  if (!(caught instanceof Error)) throw caught;
}
