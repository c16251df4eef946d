import { createUuid, sessionStorageOrMemory } from "ulk-domain/records";
import { SessionStorageKeys } from "../storageKeys.ts";
import type { MobileLogEntry } from "./MobileLogEntry.ts";

const capacity = 200;
/** Trimmed only now and then. */
const mostEntries = capacity * 1.1;
const key = SessionStorageKeys.mobileLogs;

type Entries = readonly MobileLogEntry[];

/**
 * The entries since the log was read or written, the newest first. To write 200 holds up an old phone, and the
 * session's storage ends with the app: it is enough to do so when the page is left.
 */
let latest: Entries = [];

const readStoredEntries = (): Entries => {
  try {
    const entries: unknown = JSON.parse(sessionStorageOrMemory.getItem(key) ?? "[]");
    return Array.isArray(entries) ? entries : [];
  } catch {
    return [];
  }
};

const trim = (entries: Entries) =>
  entries.length > mostEntries ? entries.slice(0, capacity) : entries;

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
const add = (entry: MobileLogEntry, entries: Entries): Entries => {
  const [newest, ...older] = entries;
  if (!newest || !hasSameContent(newest, entry)) return [entry, ...entries];
  return [{ ...newest, date: entry.date, count: newest.count + entry.count }, ...older];
};

/** Writes the latest entries, and returns the session's log, the newest entry first. */
export const readLogBuffer = (): Entries => {
  const stored = readStoredEntries();
  const oldest = latest.at(-1);
  if (!oldest) return stored;
  const entries = trim([...latest.slice(0, -1), ...add(oldest, stored)]);
  latest = [];
  try {
    sessionStorageOrMemory.setItem(key, JSON.stringify(entries));
    return entries;
  } catch {
    // If the storage is full, log lines are lost, but nothing fails.
    return stored;
  }
};
globalThis.window?.addEventListener("pagehide", readLogBuffer);

export const clearLogBuffer = () => {
  latest = [];
  sessionStorageOrMemory.removeItem(key);
};

export const addToLogBuffer = (content: Content) => {
  const entry = { id: createUuid(), date: new Date().toISOString(), count: 1, ...content };
  latest = trim(add(entry, latest));
};
