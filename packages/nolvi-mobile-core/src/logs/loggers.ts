import { logger, Logger, LogLevel } from "ulk-domain/logger";
import type { LogProvider } from "ulk-domain/logger";
import { appendLogEntry } from "./appendLogEntry.ts";
import { LoggerName } from "./MobileLogEntry.ts";

const createBufferProvider = (
  source: Pick<Logger, "error">,
  providerName: LoggerName,
): LogProvider => ({
  log: (_configuration, _tagPool, level, _method, message, _tags, details) =>
    appendLogEntry(source, providerName, level, message, details),
});

const createAppLogger = (providerName: LoggerName, messagePrefix: string) => {
  const appLogger = new Logger({ thresholdLevel: LogLevel.DEBUG, messagePrefix });
  appLogger.registerProvider(providerName, createBufferProvider(appLogger, providerName), {});
  return appLogger;
};

/** Of the shell: start, content, device, navigation. */
export const mobileCoreLogger = createAppLogger(LoggerName.MobileCore, "Nolvi Mobile Core");

/** Of the app's own entry and its error tracking. */
export const mobileAppLogger = createAppLogger(LoggerName.MobileApp, "Nolvi Mobile App");

/** Lets the log viewer show what the cinema layer and the component library log. */
export const ulkLogBufferProvider = createBufferProvider(logger, LoggerName.Ulk);
