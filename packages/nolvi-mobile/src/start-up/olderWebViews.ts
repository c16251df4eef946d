// What the oldest web views that the app runs in lack. To be imported before anything else.

// The compiler knows what those web views have (tsconfig.phones.json), and learns here what is added.
declare global {
  interface ReadonlyArray<T> {
    at(index: number): T | undefined;
    toReversed(): T[];
    toSorted(compare?: (one: T, other: T) => number): T[];
  }
  interface Array<T> {
    at(index: number): T | undefined;
    toReversed(): T[];
    toSorted(compare?: (one: T, other: T) => number): T[];
  }
  interface String {
    at(index: number): string | undefined;
    replaceAll(
      search: string | RegExp,
      replacement: string | ((found: string, ...groups: string[]) => string),
    ): string;
  }
  interface ObjectConstructor {
    hasOwn(record: object, key: PropertyKey): boolean;
  }
}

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

function toReversed(this: unknown[]) {
  return Array.from(this).reverse();
}

function replaceChildren(this: Element, ...children: (Node | string)[]) {
  this.textContent = "";
  this.append(...children);
}

const timeout = (milliseconds: number) => {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), milliseconds);
  return controller.signal;
};

add(Array.prototype, "at", at);
add(String.prototype, "at", at);
add(String.prototype, "replaceAll", replaceAll);
add(Array.prototype, "toSorted", toSorted);
add(Array.prototype, "toReversed", toReversed);
add(Element.prototype, "replaceChildren", replaceChildren);
// Forms in a modal need it when the keyboard opens.
add(AbortSignal, "timeout", timeout);
add(Object, "hasOwn", (record: object, key: PropertyKey) =>
  Object.prototype.hasOwnProperty.call(record, key),
);

// For screen readers. What `inert` covers can't be tapped anyway.
if (!("inert" in HTMLElement.prototype))
  new MutationObserver((changes) => {
    for (const { target } of changes as Iterable<{ target: Element }>)
      target.setAttribute("aria-hidden", String(target.hasAttribute("inert")));
  }).observe(document, { subtree: true, attributeFilter: ["inert"] });

export {};
