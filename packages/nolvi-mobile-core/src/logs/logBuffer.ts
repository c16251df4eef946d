import { createUuid, sessionStorageOrMemory } from "ulk-domain/records";
import { SessionStorageKeys } from "../storageKeys.ts";
import type { MobileLogEntry } from "./MobileLogEntry.ts";

const capacity = 200;
/** Trimmed only now and then. */
const mostEntries = capacity * 1.1;
const key = SessionStorageKeys.mobileLogs;

/** The JSON of each entry: otherwise every new line would serialise all 200 again. */
const texts = new WeakMap<MobileLogEntry, string>();
let known: { text: string | null; entries: readonly MobileLogEntry[] } = {
  text: null,
  entries: [],
};

const parse = (text: string | null): readonly MobileLogEntry[] => {
  try {
    const entries: unknown = JSON.parse(text ?? "[]");
    return Array.isArray(entries) ? entries : [];
  } catch {
    return [];
  }
};

/** Includes the latest entries, which are still waiting to be written together. */
let unwritten: readonly MobileLogEntry[] | undefined;

/** The session's log, the newest entry first. */
export const readLogBuffer = () => {
  writeLatestLines();
  const text = sessionStorageOrMemory.getItem(key);
  if (text !== known.text) known = { text, entries: parse(text) };
  return known.entries;
};

const write = (entry: MobileLogEntry) => {
  const text = texts.get(entry) ?? JSON.stringify(entry);
  texts.set(entry, text);
  return text;
};

const writeLogBuffer = (entries: readonly MobileLogEntry[]) => {
  const text = `[${entries.map(write).join(",")}]`;
  try {
    sessionStorageOrMemory.setItem(key, text);
    known = { text, entries };
  } catch {
    // If the storage is full, log lines are lost, but nothing fails.
  }
};

const writeLatestLines = () => {
  const entries = unwritten;
  unwritten = undefined;
  if (entries) writeLogBuffer(entries);
};

/** Also drops the entries still to be written. */
export const clearLogBuffer = () => {
  unwritten = undefined;
  sessionStorageOrMemory.removeItem(key);
};

/** In milliseconds. A start logs a dozen lines, which are written together. */
const longestDelay = 1000;
globalThis.window?.addEventListener("pagehide", writeLatestLines);

const keep = (entries: readonly MobileLogEntry[]) => {
  if (!unwritten) setTimeout(writeLatestLines, longestDelay);
  unwritten = entries;
};

type Content = Pick<
  MobileLogEntry,
  "providerName" | "severity" | "message" | "errorMessage" | "errorStack"
>;

const hasSameContent = (one: Content, other: Content) =>
  one.message === other.message &&
  one.severity === other.severity &&
  one.errorMessage === other.errorMessage &&
  one.errorStack === other.errorStack;

/** Repeated entries are only counted. */
export const addToLogBuffer = (content: Content) => {
  const date = new Date().toISOString();
  const [newest, ...older] = unwritten ?? readLogBuffer();
  if (newest && hasSameContent(newest, content)) {
    keep([{ ...newest, date, count: newest.count + 1 }, ...older]);
    return;
  }
  const entry = { id: createUuid(), date, count: 1, ...content };
  const entries = newest ? [entry, newest, ...older] : [entry];
  keep(entries.length > mostEntries ? entries.slice(0, capacity) : entries);
};
