import { entries, isObservableMap } from "mobx";
import SuperJSON from "superjson";
import type { SuperJSONResult } from "superjson";
import { EntityMap } from "../records/EntityMap.ts";
import { isPlainObject } from "../records/objects.ts";
import { getExpiry, isLoadable, LoadableEntry, LoadingState } from "./loadable.ts";
import type { Loadable } from "./loadable.ts";

/** The field of the state, then the keys of the maps in it. */
type Path = readonly string[];
/** Where a value stands, the value, and which of it JSON cannot tell. */
type Row = [path: Path, json: SuperJSONResult["json"], meta?: SuperJSONResult["meta"]];

const serializer = new SuperJSON();
// Stores are read while the app's files are loaded, so this cannot wait until the layer starts.
// The name is written out because a production build shortens that of the class.
serializer.registerClass(EntityMap, "EntityMap");

/**
 * Entries are stored for a week after they have expired: without a network they are better than
 * none. Kept for ever, they would make each start and each change slower.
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

/** An entry that was never loaded is the same as none. All times are written the same way. */
const isLeftOut = (value: unknown, earliestExpiry: string) =>
  isLoadable(value) && (value.expiresAt ?? "") < earliestExpiry;

const toText = (value: unknown) => {
  const text = isLoadable(value) ? toEntryText(value) : toJson(value);
  if (text) return text;
  const { json, meta } = serializer.serialize(value);
  return JSON.stringify([json, meta]).slice(1, -1);
};

const [payloadMark, expiryMark] = [',"payload":', ',"expiresAt":'];

const toEntryText = ({ loadingState, payload, expiresAt }: Loadable<unknown>) => {
  const json = toJson(payload);
  if (payload !== undefined && !json) return undefined;
  // A load ends with its page, so what is being loaded is stored as it was before.
  const state = loadingState === LoadingState.Loading ? LoadingState.Success : loadingState;
  return `{"loadingState":"${state}"${json ? payloadMark + json : ""}${expiryMark}"${expiresAt}"}`;
};

/** Of records and lists, which are never changed. */
const knownJson = new WeakMap<object, string>();

/** Nothing for what JSON cannot tell. The serializer would take far longer to find that out. */
const toJson = (value: unknown) => {
  const isObject = typeof value === "object" && value !== null;
  const known = isObject && knownJson.get(value);
  if (known) return known;
  if (!isJson(value)) return undefined;
  const json = JSON.stringify(value);
  if (isObject) knownJson.set(value, json);
  return json;
};

const isJson = (value: unknown): boolean => {
  if (typeof value === "number") return Number.isFinite(value) && !Object.is(value, -0);
  if (typeof value !== "object") return typeof value === "string" || typeof value === "boolean";
  if (Array.isArray(value)) return value.every(isJson);
  if (!isPlainObject(value)) return value === null;
  for (const key in value) if (!isJson(value[key])) return false;
  return true;
};

/** Gives the fields that a text tells, with a `Map` for each map. Fails when the text is not whole. */
export const readText = (text: string) => {
  const lines = text.slice(1, -1).split(",\n");
  const fields = new Map<string, unknown>();
  for (const [index, [path, json, meta]] of (JSON.parse(text) as Row[]).entries()) {
    if (!meta && isLoadable(json) && typeof json.payload === "object" && json.payload)
      knownJson.set(json.payload, cutOutPayload(lines[index] ?? ""));
    const value = meta ? serializer.deserialize({ json, meta }, { inPlace: true }) : json;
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
