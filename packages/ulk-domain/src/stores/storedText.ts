import { toJS, untracked } from "mobx";
import SuperJSON from "superjson";
import type { SuperJSONResult } from "superjson";
import { EntityMap } from "../records/EntityMap.ts";
import { isPlainObject } from "../records/isPlainObject.ts";
import { setOwn } from "../records/setOwn.ts";
import { getExpiry, isLoadable, LoadingState } from "./loadable.ts";
import type { Loadable } from "./loadable.ts";
import type { StateRecord } from "./StateRecord.ts";

type Fields = Record<string, unknown>;
type Path = readonly string[];
/** Where a value stands in the state, the value, and which of it JSON cannot tell. */
type Row = [path: Path, json: SuperJSONResult["json"], meta?: SuperJSONResult["meta"]];

const serializer = new SuperJSON();
// Stores are read while the app's files are loaded, so this cannot wait until the layer starts.
// The name is written out because a production build shortens that of the class.
serializer.registerClass(EntityMap, "EntityMap");

/**
 * Entries are stored for a week after they have expired: without a network they are better than
 * nothing. Kept for ever, they would make each start and each change slower.
 */
const minutesAfterExpiry = 7 * 24 * 60;

/**
 * Writes a state with one line for each value: JSON itself never breaks a line. The line of a value
 * that has not changed is kept, so a change costs little more than its own line. Entries that expire
 * before the given time are left out, and all of them for "none".
 */
export const writeText = (state: StateRecord, earliestExpiry = getExpiry(-minutesAfterExpiry)) => {
  let text = "";
  const addLines = (record: StateRecord, path: Path) => {
    for (const [key, keptLine] of record.lines) {
      const map = record.maps.get(key);
      const line = keptLine ?? createLine([...path, key], map ? {} : record.values[key]);
      if (keptLine === undefined) record.lines.set(key, line);
      if (line && !isLeftOut(record.values[key], earliestExpiry)) text += `${text && ",\n"}${line}`;
      if (map) addLines(map, [...path, key]);
    }
  };
  untracked(() => addLines(state, []));
  return `[${text}]`;
};

/** Compares texts, as there are thousands of entries. All times are written the same way. */
const isLeftOut = (value: unknown, earliestExpiry: string) =>
  isLoadable(value) && value.expiresAt !== undefined && value.expiresAt < earliestExpiry;

const createLine = (path: Path, value: unknown) => {
  if (!isLoadable(value)) return toLine(path, toJS(value));
  // In a map an entry that was never loaded is the same as none.
  return path.length > 1 && !value.expiresAt ? "" : toLine(path, toStoredEntry(value));
};

/** A load ends with its page, so what is being loaded is stored as it was before. */
const toStoredEntry = ({ loadingState, payload, expiresAt }: Loadable<unknown>) => {
  const lastState = expiresAt ? LoadingState.Success : LoadingState.NotLoaded;
  const entry: Loadable<unknown> = {
    loadingState: loadingState === LoadingState.Loading ? lastState : loadingState,
  };
  // A field without a value would wipe a loaded one when the text is merged into a store.
  if (payload !== undefined) entry.payload = payload;
  if (expiresAt !== undefined) entry.expiresAt = expiresAt;
  return entry;
};

const toLine = (path: Path, value: unknown) => {
  // Nearly everything came from the server as JSON, which the serializer would take far longer to find out.
  if (isJson(value)) return JSON.stringify([path, value]);
  const { json, meta } = serializer.serialize(value);
  return JSON.stringify([path, json, meta] satisfies Row);
};

const isJson = (value: unknown): boolean => {
  if (typeof value === "number") return Number.isFinite(value) && !Object.is(value, -0);
  if (typeof value !== "object") return typeof value === "string" || typeof value === "boolean";
  if (Array.isArray(value)) return value.every(isJson);
  if (!isPlainObject(value)) return value === null;
  for (const key in value) if (!isJson(value[key])) return false;
  return true;
};

/** Gives the state that a text tells, and the path of each line. Fails when it is not whole. */
export const readText = (text: string) => {
  const fields: Fields = {};
  const rows = JSON.parse(text) as Row[];
  for (const [path, json, meta] of rows) {
    const value = meta ? serializer.deserialize({ json, meta }, { inPlace: true }) : json;
    const above = path.slice(0, -1).reduce((record, key) => record[key] as Fields, fields);
    setOwn(above, path.at(-1) ?? "", value);
  }
  return { fields, paths: rows.map(([path]) => path) };
};

/** Keeps the lines of the text that a state was just made from. */
export const keepLines = (state: StateRecord, text: string, paths: readonly Path[]) => {
  const lines = text.slice(1, -1).split(",\n");
  for (const [index, path] of paths.entries()) {
    const key = path.at(-1) ?? "";
    const above = path
      .slice(0, -1)
      .reduce<StateRecord | undefined>((record, name) => record?.maps.get(name), state);
    // A record that was filled bit by bit has lines for its fields, but is read as one value.
    const hasLinesBelow = (paths[index + 1]?.length ?? 0) > path.length;
    if (!hasLinesBelow || above?.maps.has(key)) above?.lines.set(key, lines[index]);
  }
};
