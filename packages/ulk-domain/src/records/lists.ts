type Falsy = false | 0 | "" | null | undefined;

/** For `filter`, which then removes empty values from the type too. */
export const isTruthy = <Value>(value: Value | Falsy): value is Value => Boolean(value);

/** Maps a list and leaves out null and undefined results. */
export const mapDefined = <Element, Result>(
  list: readonly Element[],
  map: (element: Element) => Result | null | undefined,
): Result[] =>
  list.map((element) => map(element)).filter((result) => result !== null && result !== undefined);

/** Puts the separator between every two elements. */
export const intersperse = <Element, Separator>(
  list: readonly Element[],
  separator: Separator,
): (Element | Separator)[] =>
  list.flatMap((element, index) => (index === 0 ? [element] : [separator, element]));

/** The records of some ids in one list, without unknown ones. An id may have several records. */
export const mapIdsToRecords = <Id, Entity>(
  ids: readonly Id[],
  getRecord: (id: Id) => Entity | readonly Entity[] | null | undefined,
): Entity[] => ids.flatMap((id) => getRecord(id) ?? []);

/** Makes a list of a single record, for functions that take lists. */
export const toList = <Value>(value: Value | null | undefined): Value[] =>
  value === null || value === undefined ? [] : [value];

/** The elements by a key, both in the order of the list. */
export const groupBy = <Element>(
  list: readonly Element[],
  getKey: (element: Element) => string,
) => {
  const groups = new Map<string, [Element, ...Element[]]>();
  for (const element of list) {
    const group = groups.get(getKey(element));
    if (group) group.push(element);
    else groups.set(getKey(element), [element]);
  }
  return groups;
};
