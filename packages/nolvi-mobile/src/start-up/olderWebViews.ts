// What the oldest web views that the app runs in lack. To be imported before anything else.

const add = (target: object, name: string, value: unknown) => {
  if (!(name in target))
    Object.defineProperty(target, name, { value, writable: true, configurable: true });
};

function at(this: ArrayLike<unknown>, index: number) {
  return this[index < 0 ? this.length + index : index];
}

function replaceAll(this: string, search: string | RegExp, replacement: string) {
  return typeof search === "string"
    ? this.replace(new RegExp(search.replace(/[\\^$.*+?()[\]{}|]/g, "\\$&"), "g"), replacement)
    : this.replace(search, replacement);
}

function toSorted(this: unknown[], compare?: (one: unknown, other: unknown) => number) {
  return Array.from(this).sort(compare);
}

add(Array.prototype, "at", at);
add(String.prototype, "at", at);
add(String.prototype, "replaceAll", replaceAll);
add(Array.prototype, "toSorted", toSorted);
add(Object, "hasOwn", (record: object, key: PropertyKey) =>
  Object.prototype.hasOwnProperty.call(record, key),
);

export {};
