// Runs a TypeScript file, which Node 20 cannot do by itself: node tools/run.js FILE
import { resolve } from "node:path";
import "./set-up.js";

// Libraries as guests get them: their development builds check more and are slower.
process.env.NODE_ENV ??= "production";
const { runnerImport } = await import("vite");
await runnerImport(resolve(process.argv[2] ?? ""));
