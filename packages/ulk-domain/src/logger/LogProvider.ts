import type { LogLevel, LogMethod } from "./LogLevel.ts";

/** Writes the entries of the loggers that it is registered with, or passes them on. */
export interface LogProvider<Configuration extends object = object> {
  log(
    /** What the logger keeps under the provider's name. */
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
