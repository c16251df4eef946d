import { LogLevel } from "./LogProvider.ts";
import type { LogProvider } from "./LogProvider.ts";

const twoDigits = (value: number) => String(value).padStart(2, "0");

/** "2024/06/13 14:05:09", by the device's clock, like its other logs. */
export const formatLogTime = (time = new Date()) => {
  const date = [time.getFullYear(), twoDigits(time.getMonth() + 1), twoDigits(time.getDate())];
  const clock = [time.getHours(), time.getMinutes(), time.getSeconds()].map(twoDigits);
  return `${date.join("/")} ${clock.join(":")}`;
};

export interface ConsoleLogConfiguration {
  /** The lowest level that is written. */
  thresholdLevel: LogLevel;
  /** The logger's name, at the start of each line. */
  messagePrefix: string;
  /** CSS colours, where the console can style text. */
  messageColor: string;
  messagePrefixColor: string;
}

/** Internet Explorer and the old Edge print style directives as text. */
const canStyleText = () =>
  !(
    (typeof document !== "undefined" && "documentMode" in document) ||
    (typeof navigator !== "undefined" && navigator.userAgent.includes("Edge"))
  );

export class ConsoleLogProvider implements LogProvider<ConsoleLogConfiguration> {
  private readonly isStyled = canStyleText();

  log: LogProvider<ConsoleLogConfiguration>["log"] = (
    { thresholdLevel = LogLevel.SILENT, messagePrefix = "", messageColor, messagePrefixColor } = {},
    tagPool,
    level,
    method,
    message,
    tags,
    details,
  ) => {
    if (level < thresholdLevel && !tags.some((tag) => tagPool.includes(tag))) return;
    const prefix = `${messagePrefix} - ${formatLogTime()}`;
    const line = this.isStyled
      ? [
          `%c${prefix} %c ${String(message)}`,
          `color: ${messagePrefixColor}`,
          `color: ${messageColor}`,
        ]
      : [`[${prefix}] ${String(message)}`];
    console[method](...line, ...details);
  };
}

/** One for all loggers: each passes its own configuration. */
export const consoleLogProvider = new ConsoleLogProvider();
