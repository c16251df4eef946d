import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

// Not `new URL("pictures", import.meta.url)`, as bundlers would copy that file.
const folder = dirname(fileURLToPath(import.meta.url));

/** The path of a file in this folder, also if the chain runs inside another server. */
export const pathTo = (...parts: string[]) => join(folder, ...parts);
