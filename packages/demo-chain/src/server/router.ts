/*
 * Builds a tree from a table of operations, by method and then by part of the path, and walks it
 * for each request. Values for parts in braces are gathered on the walk and paired with their
 * names, by position, at its end.
 */
import type { Handler } from "../chain/operations.ts";

export interface Route {
  operation: string;
  handler: Handler<string>;
  path: Record<string, string>;
}

interface Branch {
  fixed: Map<string, Branch>;
  /** For parts in braces, which match anything. */
  open?: Branch;
  /**
   * The names are kept here and not on the branch, since operations can share an open branch under
   * different names.
   */
  end?: { operation: string; handler: Handler<string>; names: string[] };
}

/** Finds the operation for a method and path. A fixed part wins over one in braces. */
export const createRouter = (table: Record<string, Handler<never>>) => {
  const root: Branch = { fixed: new Map() };
  for (const [operation, handler] of Object.entries(table)) {
    const [method = "", path = ""] = operation.split(" ");
    const full = path.startsWith("/") ? path : `/ulkapi/v1/${path}`;
    const names: string[] = [];
    let branch = root;
    for (const part of [method, ...full.split("/").slice(1)]) {
      const name = /^\{(.*)\}$/.exec(part)?.[1];
      let next = name ? branch.open : branch.fixed.get(part);
      if (!next) {
        next = { fixed: new Map() };
        if (name) branch.open = next;
        else branch.fixed.set(part, next);
      }
      if (name) names.push(name);
      branch = next;
    }
    branch.end = { operation, handler: handler as Handler<string>, names };
  }

  const walk = (branch: Branch, parts: string[], open: string[] = []): Route | undefined => {
    const [part, ...rest] = parts;
    if (part === undefined) {
      if (!branch.end) return undefined;
      const { operation, handler, names } = branch.end;
      return {
        operation,
        handler,
        path: Object.fromEntries(names.map((name, index) => [name, open[index] ?? ""])),
      };
    }
    const fixed = branch.fixed.get(part);
    // A fixed part that leads nowhere is not final: the walk comes back and tries the open branch.
    // With `films/availability` and `films/{filmId}/availability`, the path
    // `films/availability/availability` ends at the second. An empty part never matches braces.
    return (
      (fixed && walk(fixed, rest, open)) ??
      (branch.open && part ? walk(branch.open, rest, [...open, part]) : undefined)
    );
  };
  /** Takes the parts of the path decoded. */
  return (method: string, ...path: string[]) => walk(root, [method, ...path]);
};
