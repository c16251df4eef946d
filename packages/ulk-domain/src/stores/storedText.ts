import SuperJSON, { type SuperJSONResult } from "superjson";
import { EntityMap } from "../records/EntityMap.ts";
import { isPlainObject } from "../records/isPlainObject.ts";

type Path = readonly string[];
/** Where a value stands in the state, the value, and which of it JSON cannot tell. */
type Row = [path: Path, json: SuperJSONResult["json"], meta?: SuperJSONResult["meta"]];

const serializer = new SuperJSON();
// Stores are read while the app's files are loaded, so this cannot wait until the layer starts.
// The name is written out because a production build shortens that of the class.
serializer.registerClass(EntityMap, "EntityMap");

/** A value of a state in one line: JSON itself never breaks a line. */
export const toLine = (path: Path, value: unknown) => {
  // Nearly everything came from the server as JSON, which takes a tenth of the time.
  if (isJson(value)) return JSON.stringify([path, value]);
  const { json, meta } = serializer.serialize(value);
  return JSON.stringify([path, json, meta] satisfies Row);
};

const isJson = (value: unknown): boolean => {
  if (Array.isArray(value)) return value.every(isJson);
  if (typeof value === "number") return Number.isFinite(value) && !Object.is(value, -0);
  if (isPlainObject(value)) return Object.values(value).every(isJson);
  return value === null || typeof value === "string" || typeof value === "boolean";
};

export const joinLines = (lines: readonly string[]) => `[${lines.join(",\n")}]`;

/** The line from which a value was read. */
export interface StoredLine {
  path: Path;
  line: string;
}

/** The state that a text tells, and its lines. Fails when the text is not whole. */
export const readText = (text: string) => {
  const texts = text.slice(1, -1).split(",\n");
  const state: Record<string, unknown> = {};
  const lines = (JSON.parse(text) as Row[]).map(([path, json, meta], index): StoredLine => {
    const value = meta ? serializer.deserialize({ json, meta }, { inPlace: true }) : json;
    const above = path.slice(0, -1).reduce((record, key) => record[key] as typeof state, state);
    // Assigning to a field named "__proto__" would change the record's prototype.
    Object.defineProperty(above, path.at(-1) ?? "", { value, ...ownField });
    return { path, line: texts[index] ?? "" };
  });
  return { state, lines };
};

const ownField = { configurable: true, enumerable: true, writable: true };
