export { datadogLogProvider } from "./DatadogLogProvider.ts";
export type { DatadogConfiguration } from "./DatadogLogProvider.ts";
export { logger, Logger } from "./logger.ts";
export { LogLevel } from "./LogProvider.ts";
export type { LogProvider } from "./LogProvider.ts";
export { warnOnce } from "./warnOnce.ts";
