import { existsSync } from "node:fs";

/** Whether tests can run WebKit here: Debian and Ubuntu have it, with a driver and a screen that nobody sees. */
export const hasWebKit = () =>
  ["WebKitWebDriver", "Xvfb"].every((program) => existsSync(`/usr/bin/${program}`));
