import { logger } from "./logger.ts";

const warnings = new Set<string>();

/** For what selectors find wrong: pages ask them while they are drawn, again and again. */
export const warnOnce = (message: string) => {
  if (warnings.has(message)) return;
  warnings.add(message);
  logger.warn(message);
};
