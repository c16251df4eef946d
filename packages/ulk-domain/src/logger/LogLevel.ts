/** How much an entry weighs. SILENT is a threshold only: no entry reaches it. */
export const LogLevel = { TRACE: 0, DEBUG: 1, INFO: 2, WARN: 3, ERROR: 4, SILENT: 5 } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

export const levelOfMethod = {
  trace: LogLevel.TRACE,
  debug: LogLevel.DEBUG,
  info: LogLevel.INFO,
  warn: LogLevel.WARN,
  error: LogLevel.ERROR,
} as const;
/** Names a logging function, of a logger as well as of the platform's console. */
export type LogMethod = keyof typeof levelOfMethod;
