import {
  createAtom,
  entries,
  isObservable,
  isObservableObject,
  observe,
  toJS,
  untracked,
} from "mobx";
import { hasPassed } from "../records/now.ts";
import { isLoadable, LoadingState } from "./loadable.ts";
import type { Loadable } from "./loadable.ts";
import { toLine } from "./storedText.ts";
import type { StoredLine } from "./storedText.ts";

/** A value of the state, or a map with the parts below it. */
interface Part {
  path: readonly string[];
  value: unknown;
  below?: Map<string, Part>;
  /** Made when it is asked for, and again when the value has changed. */
  line?: string;
}

/** The text of a store's state in lines. What has not changed keeps its line. */
export class KeptLines {
  private readonly changes = createAtom("KeptLines");
  private readonly root: Part;

  /** Takes over the lines from which the state was read. */
  constructor(state: object, storedLines: readonly StoredLine[]) {
    this.root = this.followMap([], state);
    for (const { path, line } of storedLines) {
      const part = path.reduce<Part | undefined>((above, key) => above?.below?.get(key), this.root);
      if (part) part.line = line;
    }
  }

  /** An observer that asks for them runs again after each action that has changed anything. */
  get({ withExpired = true } = {}): string[] {
    this.changes.reportObserved();
    const lines: string[] = [];
    const collect = (parts: Iterable<Part>) => {
      for (const part of parts) {
        if (isWritten(part, withExpired)) lines.push((part.line ??= createLine(part)));
        if (part.below) collect(part.below.values());
      }
    };
    untracked(() => collect(this.root.below?.values() ?? []));
    return lines;
  }

  private follow(path: readonly string[], value: unknown): Part {
    if (isObservableObject(value) && !isLoadable(value)) return this.followMap(path, value as object);
    const part: Part = { path, value };
    if (isObservable(value))
      observe(value as object, () => {
        part.line = undefined;
        this.changes.reportChanged();
      });
    return part;
  }

  private followMap(path: readonly string[], value: object): Part {
    const followBelow = (key: string, child: unknown) => this.follow([...path, key], child);
    const below = new Map(
      entries(value).map(([key, child]: [string, unknown]) => [key, followBelow(key, child)]),
    );
    observe(value, (change) => {
      const key = String(change.name);
      if (change.type === "remove") below.delete(key);
      else below.set(key, followBelow(key, change.newValue));
      this.changes.reportChanged();
    });
    return { path, value, below };
  }
}

const isEntry = (value: unknown): value is Loadable<unknown> =>
  isObservableObject(value) && isLoadable(value);

const isWritten = ({ path, value }: Part, withExpired: boolean) => {
  if (!isEntry(value)) return true;
  // In a map an entry that was never loaded is the same as none.
  if (!value.expiresAt) return path.length === 1;
  return withExpired || !hasPassed(value.expiresAt);
};

const createLine = ({ path, value, below }: Part) => {
  if (below) return toLine(path, {});
  return toLine(path, isEntry(value) ? toStoredEntry(value) : toJS(value));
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
