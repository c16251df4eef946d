import { entries, isObservableMap } from "mobx";
import { getExpiry, isLoadable, LoadableEntry } from "./loadable.ts";
import type { Loadable } from "./loadable.ts";

/** The field of the state, then the keys of the maps in it. */
type Path = readonly string[];
/** The path of a value, its JSON, and a mark if null stands for undefined in it: 1, once a record. */
type Row = [path: Path, json: unknown, mark?: unknown];

/**
 * Entries are stored for a week after they have expired: without a network they are better than
 * none. Kept for ever, they would slow down each start and each change.
 */
const minutesAfterExpiry = 7 * 24 * 60;

/**
 * Writes a state with one line for each value: JSON itself never breaks a line. Entries that expire
 * before the given time are left out, and all of them for "none".
 */
export const writeText = (state: object, earliestExpiry = getExpiry(-minutesAfterExpiry)) => {
  // Joining a list of lines would take far longer.
  let text = "";
  const addLines = (stateOrMap: object, pathAbove = "") => {
    for (const [key, value] of entries(stateOrMap) as readonly [string, unknown][]) {
      const path = pathAbove + JSON.stringify(key);
      const stored = value instanceof LoadableEntry ? value.toRecord() : value;
      if (isObservableMap(stored)) addLines(stored, `${path},`);
      else if (!isLeftOut(stored, earliestExpiry))
        text += `${text && ",\n"}[[${path}],${toText(stored)}]`;
    }
  };
  addLines(state);
  return `[${text}]`;
};

/** Also true for entries that were never loaded. All times have the same format. */
const isLeftOut = (value: unknown, earliestExpiry: string) =>
  isLoadable(value) && (value.expiresAt ?? "") < earliestExpiry;

const toText = (value: unknown) =>
  isLoadable(value) ? toEntryText(value) : (toJson(value) ?? toMarkedJson(value));

const [payloadMark, expiryMark] = [',"payload":', ',"expiresAt":'];

const toEntryText = (entry: Loadable<unknown>) => {
  const { payload, expiresAt } = entry;
  // A load ends when the page closes, so its entry is stored as it was before.
  const loadingState = entry.loadingState === "Loading" ? "Success" : entry.loadingState;
  const json = toJson(payload);
  if (payload !== undefined && !json) return toMarkedJson({ loadingState, payload, expiresAt });
  return `{"loadingState":"${loadingState}"${json ? payloadMark + json : ""}${expiryMark}"${expiresAt}"}`;
};

/** JSON would leave out a field that is undefined, and merging then keep its former value. */
const toMarkedJson = (value: unknown) =>
  `${JSON.stringify(value, (_key, part: unknown) => (part === undefined ? null : part))},1`;

/** The JSON of records and lists, which stays valid because they are replaced, never changed. */
const knownJson = new WeakMap<object, string>();

/** Undefined for a value that is undefined or contains it. */
const toJson = (value: unknown) => {
  const isObject = typeof value === "object" && value !== null;
  const known = isObject && knownJson.get(value);
  if (known) return known;
  if (hasUndefined(value)) return undefined;
  const json = JSON.stringify(value);
  if (isObject) knownJson.set(value, json);
  return json;
};

const hasUndefined = (value: unknown): boolean => {
  if (typeof value !== "object" || value === null) return value === undefined;
  if (Array.isArray(value)) return value.some(hasUndefined);
  for (const key in value) if (hasUndefined((value as Record<string, unknown>)[key])) return true;
  return false;
};

const restoreUndefined = (value: unknown): unknown => {
  if (typeof value !== "object") return value;
  if (value === null) return undefined;
  if (Array.isArray(value)) return value.map(restoreUndefined);
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [key, restoreUndefined(field)]),
  );
};

/** Reads the fields of a state, with a `Map` for each map. Throws when the text is incomplete. */
export const readText = (text: string) => {
  const lines = text.slice(1, -1).split(",\n");
  const fields = new Map<string, unknown>();
  for (const [index, [path, json, mark]] of (JSON.parse(text) as Row[]).entries()) {
    if (!mark && isLoadable(json) && typeof json.payload === "object" && json.payload)
      knownJson.set(json.payload, cutOutPayload(lines[index] ?? ""));
    const value = mark ? restoreUndefined(json) : json;
    findMap(fields, path).set(path.at(-1) ?? "", value);
  }
  return fields;
};

const findMap = (fields: Map<string, unknown>, path: Path) => {
  let map = fields;
  for (const key of path.slice(0, -1)) {
    const known = map.get(key);
    const inside = known instanceof Map ? known : new Map<string, unknown>();
    map.set(key, inside);
    map = inside;
  }
  return map;
};

const cutOutPayload = (line: string) =>
  line.slice(line.indexOf(payloadMark) + payloadMark.length, line.lastIndexOf(expiryMark));
