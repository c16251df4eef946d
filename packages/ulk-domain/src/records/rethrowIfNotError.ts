/** Anything can be thrown. Call this first in a `catch` that reads the error's message. */
export function rethrowIfNotError(caught: unknown): asserts caught is Error {
  if (!(caught instanceof Error)) throw caught;
}
