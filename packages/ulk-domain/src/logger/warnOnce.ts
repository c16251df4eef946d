import { logger } from "./logger.ts";

const once = (log: (message: string) => void) => {
  const messages = new Set<string>();
  return (message: string) => {
    if (messages.has(message)) return;
    messages.add(message);
    log(message);
  };
};

/** For selectors, which run again with every render. */
export const warnOnce = once(logger.warn);
export const errorOnce = once(logger.error);
