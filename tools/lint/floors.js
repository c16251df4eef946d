import { posix } from "node:path";

/** @typedef {{ type: string, source?: { value?: unknown } | null }} ImportNode */

/**
 * The listed folder that a file is in, and its floor. "pages/*" stands for each folder in `pages`: they
 * share a floor and don't import each other.
 * @param {string[]} folders
 * @param {string} path
 */
const findRoom = (folders, path) => {
  const parts = path.split("/");
  for (let length = parts.length; length > 0; length--) {
    const room = parts.slice(0, length).join("/");
    const shared = [...parts.slice(0, length - 1), "*"].join("/");
    const floor = folders.findIndex((folder) => folder === room || folder === shared);
    if (floor >= 0) return { room, floor };
  }
  return undefined;
};

/**
 * Folders stand on floors: the option lists those of a package's `src`, the lowest first, and each file
 * imports only from its own folder and from lower ones. Tests, fixtures and examples may look everywhere.
 */
export const floors = {
  meta: { schema: [{ type: "array", items: { type: "string" } }] },
  /** @param {{ filename: string, options: [string[]], report: (problem: object) => void }} context */
  create(context) {
    const [folders] = context.options;
    const [, path = ""] = context.filename.replaceAll("\\", "/").split(/\/src\/(.*)/);
    const own = findRoom(folders, path);
    if (/\.(test|fixture|examples)\./.test(path)) return {};
    if (!own) {
      const message = `Give '${posix.dirname(path)}' its place in the list of 'house/floors' in .oxlintrc.json.`;
      /** @param {object} node */
      const reportFolder = (node) => context.report({ node, message });
      // Files directly in `src` may import from all folders.
      return path.includes("/") ? { Program: reportFolder } : {};
    }

    /** @param {ImportNode} node */
    const check = (node) => {
      const address = node.source?.value;
      if (typeof address !== "string" || !address.startsWith(".")) return;
      const other = findRoom(folders, posix.join(posix.dirname(path), address));
      if (!other || other.room === own.room || other.floor < own.floor) return;
      const message = `'${own.room}' doesn't stand above '${other.room}': move what both need to a lower folder, or pass it in.`;
      context.report({ node, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};
