// Runs TypeScript files one after the other, also after one has failed: node tools/runAll.js FILE...
import { spawnSync } from "node:child_process";

const results = process.argv
  .slice(2)
  .map((file) => spawnSync("node", ["tools/run.js", file], { stdio: "inherit" }).status);
process.exitCode = results.every((status) => status === 0) ? 0 : 1;
