import { _isComputingDerivation, createAtom, isObservable, observable, observe } from "mobx";
import type { IAtom } from "mobx";
import { deepMerge } from "../records/deepMerge.ts";
import { isNonEmptyPlainObject, isPlainObject } from "../records/isPlainObject.ts";
import { isLoadable, observeLoadable } from "./loadable.ts";
import type { Loadable } from "./loadable.ts";

type Fields = Record<string, unknown>;

type MergeEntry = (entry: Loadable<unknown>, changes: Partial<Loadable<unknown>>) => void;

const mergeFields: MergeEntry = (entry, changes) => Object.assign(entry, deepMerge(entry, changes));

/**
 * The fields of a store, or one of the maps in it. Observable are the fields, the maps and the state
 * of each entry; whatever else is put in stays plain. A big answer brings thousands of entries of
 * which few are ever looked at, so an entry becomes observable only when it is first read.
 */
export class StateRecord {
  /** What everybody reads and writes. */
  readonly proxy: Fields;
  /** What was put in, without a prototype because keys are ids from outside. */
  readonly values: Fields = Object.create(null) as Fields;
  readonly maps = new Map<string, StateRecord>();
  /** The text of each value, while it stays the same. */
  readonly lines = new Map<string, string | undefined>();
  private readonly unreadEntries = new Set<string>();
  private readonly atoms = new Map<PropertyKey, IAtom>();
  /** Counts the changes of the whole store. Strict mode finds those outside an action by it. */
  readonly changes;

  constructor(fields: object, changes = observable.box(0)) {
    this.changes = changes;
    for (const [key, value] of Object.entries(fields)) this.take(key, value);
    this.proxy = new Proxy(this.values, {
      get: (_, key) => this.read(key as string),
      set: (_, key, value) => this.write(key as string, value),
      deleteProperty: (_, key) => this.remove(key as string),
      has: (values, key) => {
        this.reportRead(key);
        return key in values;
      },
      ownKeys: (values) => {
        this.reportRead(allKeys);
        return Reflect.ownKeys(values);
      },
      getPrototypeOf: () => Object.prototype,
    });
  }

  /** Gives the values of `deepMerge`, but maps and entries stay the same objects: loads run in them. */
  merge(changes: object, mergeEntry: MergeEntry = mergeFields) {
    for (const [key, value] of Object.entries(changes)) {
      const former = this.read(key);
      const map = this.maps.get(key);
      if (!isNonEmptyPlainObject(value) || !isNonEmptyPlainObject(former)) this.write(key, value);
      else if (map) map.merge(value, mergeEntry);
      else if (isLoadable(former)) mergeEntry(former, value);
      else this.write(key, deepMerge(former, value));
    }
  }

  private read(key: string) {
    this.reportRead(key);
    if (this.unreadEntries.delete(key)) {
      const entry = observeLoadable(this.values[key] as never);
      this.values[key] = entry;
      this.followInside(key, entry);
    }
    return this.values[key];
  }

  private write(key: string, value: unknown) {
    const isNew = !(key in this.values);
    if (isNew || !Object.is(value, this.values[key])) {
      this.take(key, value);
      this.reportChange(key, isNew);
    }
    return true;
  }

  private remove(key: string) {
    if (key in this.values) {
      this.maps.delete(key);
      this.unreadEntries.delete(key);
      this.lines.delete(key);
      delete this.values[key];
      this.reportChange(key, true);
    }
    return true;
  }

  private take(key: string, value: unknown) {
    // A map of plain records looks like a record, but its field has been a map from the start.
    const wasMap = this.maps.delete(key);
    this.unreadEntries.delete(key);
    this.lines.set(key, undefined);
    this.values[key] = value;
    if (value instanceof Map) this.values[key] = observable.map(value, { deep: false });
    if (isObservable(this.values[key])) this.followInside(key, this.values[key] as object);
    else if (isLoadable(value)) this.unreadEntries.add(key);
    else if (isPlainObject(value) && (wasMap || isMapOfEntries(value))) {
      const map = new StateRecord(value, this.changes);
      this.maps.set(key, map);
      this.values[key] = map.proxy;
    }
  }

  private followInside(key: string, value: object) {
    observe(value, () => {
      if (this.lines.has(key)) this.lines.set(key, undefined);
      this.changes.set(this.changes.get() + 1);
    });
  }

  private reportRead(key: PropertyKey) {
    if (!_isComputingDerivation()) return;
    const atom =
      this.atoms.get(key) ?? createAtom("StateRecord", undefined, () => this.atoms.delete(key));
    this.atoms.set(key, atom);
    atom.reportObserved();
  }

  private reportChange(key: string, areKeysChanged: boolean) {
    this.atoms.get(key)?.reportChanged();
    if (areKeysChanged) this.atoms.get(allKeys)?.reportChanged();
    this.changes.set(this.changes.get() + 1);
  }
}

const allKeys = Symbol("all keys");

const isMapOfEntries = (record: Fields) => {
  const values = Object.values(record);
  return values.length === 0 || values.some(isLoadable);
};
