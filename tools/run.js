// Runs a TypeScript file, which Node 20 cannot do by itself: node tools/run.js FILE
import { resolve } from "node:path";
import { runnerImport } from "vite";

// Libraries as guests get them: their development builds check more and are slower.
process.env.NODE_ENV ??= "production";
await runnerImport(resolve(process.argv[2] ?? ""));
