import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { found } from "../chain/operations.ts";
import type { DocumentName } from "./documents.ts";

/** A change to a document; without a value the entry is removed. */
export interface Edit {
  document: DocumentName;
  /** The keys from the document's top to the entry, joined by dots. */
  path: string;
  value?: unknown;
}

export const editsOf = perChain((): Edit[] => []);

type Entry = Record<string, unknown>;

/** Returns a changed copy of the content. Unknown keys are refused. */
const applyEdits = (content: object, edits: Edit[]) => {
  const copy = structuredClone(content);
  for (const { path, value } of edits) {
    const keys = path.split(".");
    const last = keys.pop() ?? "";
    const at = (entry: Entry, key: string) => found(entry[key], `entry "${key}" in ${path}`);
    const parent = keys.reduce((entry, key) => at(entry, key) as Entry, copy as Entry);
    if (value === undefined) {
      at(parent, last);
      delete parent[last];
    } else parent[last] = value;
  }
  return copy;
};

/** The document with all edits, and optionally one more. */
export const asEdited = (chain: Chain, document: DocumentName, content: object, next?: Edit) =>
  applyEdits(
    content,
    [...editsOf(chain), ...(next ? [next] : [])].filter((edit) => edit.document === document),
  );
