/** Sets a field that an id from outside names. Assigning to "__proto__" would lose the value. */
export const setOwn = <Value>(record: Record<string, Value>, key: string, value: Value) => {
  if (key === "__proto__")
    Object.defineProperty(record, key, {
      value,
      configurable: true,
      enumerable: true,
      writable: true,
    });
  else record[key] = value;
};
