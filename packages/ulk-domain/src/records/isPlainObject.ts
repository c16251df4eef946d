/** True for records written as literals or parsed, false for lists, dates, maps and instances. */
export const isPlainObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && Object.getPrototypeOf(value) === Object.prototype;

export const isNonEmptyPlainObject = (value: unknown): value is Record<string, unknown> =>
  isPlainObject(value) && Object.keys(value).length > 0;

export const isEmptyObject = (value: unknown): value is Record<string, never> =>
  isPlainObject(value) && Object.keys(value).length === 0;
