export { GoogleAnalyticsApiClient } from "./googleAnalyticsApiClient.ts";
export { readLogBuffer } from "./logBuffer.ts";
export { mobileAppLogger, mobileCoreLogger, ulkLogBufferProvider } from "./loggers.ts";
export { LoggerName } from "./MobileLogEntry.ts";
export type { MobileLogEntry } from "./MobileLogEntry.ts";
