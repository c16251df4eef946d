/** The severity of an entry. SILENT is a threshold only: no entry reaches it. */
export const LogLevel = { TRACE: 0, DEBUG: 1, INFO: 2, WARN: 3, ERROR: 4, SILENT: 5 } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

export const levelOfMethod = {
  trace: LogLevel.TRACE,
  debug: LogLevel.DEBUG,
  info: LogLevel.INFO,
  warn: LogLevel.WARN,
  error: LogLevel.ERROR,
} as const;
/** The name of a logging function, the same in a logger and in the console. */
export type LogMethod = keyof typeof levelOfMethod;

/** Writes the entries of the loggers that it is registered with, or passes them on. */
export interface LogProvider<Configuration extends object = object> {
  log(
    /** The logger's settings for this provider. */
    configuration: Partial<Configuration> | undefined,
    /** The tags that are switched on for debugging. */
    tagPool: readonly string[],
    level: LogLevel,
    method: LogMethod,
    message: unknown,
    tags: readonly string[],
    /** The other arguments of the logging call: errors, records, anything. */
    details: readonly unknown[],
  ): void;
  initialise?(configuration: Configuration): void;
}
