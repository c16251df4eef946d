import { HttpError } from "ulk-domain/http";
import type { Logger, LogLevel } from "ulk-domain/logger";
import { addToLogBuffer } from "./logBuffer.ts";
import type { LoggerName } from "./MobileLogEntry.ts";

const withMessagesOfErrors = (_key: string, value: unknown) =>
  value instanceof Error ? { name: value.name, message: value.message } : value;

/** Values that can't be written as JSON, such as circular records, are at least named. */
const toText = (value: unknown) => {
  try {
    return JSON.stringify(value, withMessagesOfErrors);
  } catch {
    return Object.prototype.toString.call(value);
  }
};

const isNonEmptyRecord = (value: unknown) =>
  typeof value === "object" && value !== null && Object.keys(value).length > 0;

/** Adds an entry to the log viewer. Never throws. */
export const appendLogEntry = (
  logger: Pick<Logger, "error">,
  providerName: LoggerName,
  severity: LogLevel,
  message: unknown,
  details: readonly unknown[],
) => {
  const text = typeof message === "string" ? message : toText(message);
  if (!text) return;
  const [detail] = details;
  const entry = { providerName, severity, message: text };

  if (detail instanceof Error) {
    addToLogBuffer({ ...entry, errorMessage: detail.message, errorStack: detail.stack });
    if (detail instanceof HttpError)
      void detail.body().then(
        (body) => logger.error(text, body),
        () => {
          // An unreadable response adds no details.
        },
      );
  } else {
    addToLogBuffer({ ...entry, errorStack: isNonEmptyRecord(detail) ? toText(detail) : undefined });
  }
};
