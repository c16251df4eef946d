/** For expressions, as in `findItem(id) ?? fail("…")`. */
export const fail = (message: string): never => {
  throw new Error(message);
};
