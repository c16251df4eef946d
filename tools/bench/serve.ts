import { tmpdir } from "node:os";
import { join } from "node:path";
import { build, preview } from "vite";
import { chainServers } from "./chainServers.ts";
import { watchStart } from "./firstLoad.ts";
import { createPhone } from "./phone.ts";

const configFile = "packages/nolvi-mobile/vite.config.ts";
const logLevel = "error";

const serve = async (root: string, outDir: string) => {
  const plugins = [chainServers()];
  const server = await preview({ root, configFile, logLevel, plugins, build: { outDir } });
  return new URL(server.resolvedUrls?.local[0] ?? "").origin;
};

/** The built app, with its chain. Returns its address, as the other does. */
export const serveApp = () => serve("packages/nolvi-mobile", "dist");

/** A bare page of the same toolkit: what a start costs in any case. */
export const serveBarePage = async () => {
  const root = join(import.meta.dirname, "bare-page");
  const outDir = join(tmpdir(), "bare-page");
  await build({ root, configFile, logLevel, build: { outDir, emptyOutDir: true } });
  return serve(root, outDir);
};

/**
 * How slow the phone is right now: how long, in milliseconds, it computes to draw the bare page. What follows a tap is
 * compared with it. Take one beside each tap: the machine's speed changes.
 */
export const timeBarePage = async (url: string) => {
  const phone = await createPhone({ latency: 0, bandwidth: 1000 });
  await phone.startClock();
  const page = await phone.open(url, `performance.mark("start"); (${String(watchStart)})()`);
  await page.ask(async () => {
    while (!window.startFigures.usableAt) await new Promise(requestAnimationFrame);
    performance.mark("usable");
  });
  const { usable = NaN } = await phone.readClock();
  await phone.close();
  return usable;
};
