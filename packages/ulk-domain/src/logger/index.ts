export { Logger, logger, loggerInstance } from "./logger.ts";
export { LogLevel } from "./LogLevel.ts";
export type { LogProvider } from "./LogProvider.ts";
