import { createUuid, sessionStorageOrMemory } from "ulk-domain/records";
import { SessionStorageKeys } from "../storageKeys.ts";
import type { MobileLogEntry } from "./MobileLogEntry.ts";

const capacity = 200;
/** Cut back only now and then. */
const mostEntries = capacity * 1.1;
const key = SessionStorageKeys.mobileLogs;

/** The text of each entry, as a log of 200 is written anew with every line. */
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

/** With the latest lines, which wait to be written together. */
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
    // A full storage loses lines of the log, and stops nobody.
  }
};

const writeLatestLines = () => {
  const entries = unwritten;
  unwritten = undefined;
  if (entries) writeLogBuffer(entries);
};

/** Those that are still to be written go too. */
export const clearLogBuffer = () => {
  unwritten = undefined;
  sessionStorageOrMemory.removeItem(key);
};

/** In milliseconds. A start writes a dozen lines, and each would cost a phone the whole log anew. */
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

/** Counts an entry that comes again right away. */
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
