import { HttpError } from "ulk-domain/http";
import type { Logger, LogLevel } from "ulk-domain/logger";
import { addToLogBuffer } from "./logBuffer.ts";
import type { LoggerName } from "./MobileLogEntry.ts";

const withMessagesOfErrors = (_key: string, value: unknown) =>
  value instanceof Error ? { name: value.name, message: value.message } : value;

/** What can't be written as JSON, such as a record that holds itself, is at least named. */
const toText = (value: unknown) => {
  try {
    return JSON.stringify(value, withMessagesOfErrors);
  } catch {
    return Object.prototype.toString.call(value);
  }
};

const isNonEmptyRecord = (value: unknown) =>
  typeof value === "object" && value !== null && Object.keys(value).length > 0;

/** Keeps what was logged for the phone's log viewer, and never stops whoever logs. */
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
          // An answer that can't be read has nothing to add.
        },
      );
  } else {
    addToLogBuffer({ ...entry, errorStack: isNonEmptyRecord(detail) ? toText(detail) : undefined });
  }
};
