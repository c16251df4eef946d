import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

// Not `new URL("pictures", import.meta.url)`: a bundler would take that for a file to copy.
const folder = dirname(fileURLToPath(import.meta.url));

/** Where a file of this folder lies, also when another server has the chain inside it. */
export const pathTo = (...parts: string[]) => join(folder, ...parts);
