/*
 * Merges small overrides into one shared base and checks both the result and that the base stays
 * as it was. Two more cases cover a field named "__proto__" and which values deepClone copies or
 * shares.
 */
import { expect, it } from "vitest";
import { deepMerge } from "./deepMerge.ts";
import { deepClone } from "./objects.ts";

interface Settings {
  colours?: Record<string, number>;
  languages: string[];
  open: () => void;
}
const open = () => {};
const base: Settings = { colours: { red: 1, blue: 2 }, languages: ["en", "de"], open };

it.each([
  {
    rule: "merges records field by field",
    override: { colours: { blue: 3 } },
    merged: { ...base, colours: { red: 1, blue: 3 } },
  },
  {
    rule: "replaces lists",
    override: { languages: ["fr"] },
    merged: { ...base, languages: ["fr"] },
  },
  {
    rule: "replaces by an empty record",
    override: { colours: {} },
    merged: { ...base, colours: {} },
  },
  {
    rule: "clears a field set to undefined",
    override: { colours: undefined },
    merged: { ...base, colours: undefined },
  },
])("$rule", ({ override, merged }) => {
  // Taken before the merge, as a write into the nested colours would otherwise change both sides
  // of the last comparison.
  const before = deepClone(base);
  // The strict comparison tells a field set to undefined from an absent one, which the last row
  // depends on.
  expect(deepMerge(base, override)).toStrictEqual(merged);
  expect(base).toStrictEqual(before);
});

it("treats a field named like the prototype as any other", () => {
  // JSON.parse creates an own field of this name, whereas a literal would set the prototype.
  const parsed = JSON.parse('{ "__proto__": { "isOpen": true } }') as object;
  expect(deepMerge(parsed, {})).not.toHaveProperty("isOpen");
  expect(deepMerge({}, parsed)).not.toHaveProperty("isOpen");
});

it("copies dates, lists and records, and shares the rest", () => {
  const empty = {};
  const original = { at: new Date(5), list: [{ id: 1 }], empty, open };
  const copy = deepClone(original);
  expect(copy).toStrictEqual(original);
  expect(copy.at).not.toBe(original.at);
  expect(copy.list[0]).not.toBe(original.list[0]);
  expect(copy.empty).toBe(empty);
});
