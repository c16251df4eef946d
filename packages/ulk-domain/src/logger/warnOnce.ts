import { logger } from "./logger.ts";

const once = (log: (message: string) => void) => {
  const messages = new Set<string>();
  return (message: string) => {
    if (messages.has(message)) return;
    messages.add(message);
    log(message);
  };
};

/** For what selectors find wrong: pages ask them while they are drawn, again and again. */
export const warnOnce = once(logger.warn);
export const errorOnce = once(logger.error);
