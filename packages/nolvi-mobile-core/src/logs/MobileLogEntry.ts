import type { LogLevel } from "ulk-domain/logger";

/** Which logger an entry comes from. */
export const LoggerName = {
  MobileApp: "Mobile App Logger",
  MobileCore: "Mobile Core Logger",
  Ulk: "ULK Logger",
} as const;
export type LoggerName = (typeof LoggerName)[keyof typeof LoggerName];

export interface MobileLogEntry {
  id: string;
  /** An ISO date-time: when it was last written. */
  date: string;
  providerName: LoggerName;
  severity: LogLevel;
  message: string;
  /** How many times in a row. */
  count: number;
  errorMessage?: string;
  /** Of an error, or the record that was logged with the message, as JSON. */
  errorStack?: string;
}
