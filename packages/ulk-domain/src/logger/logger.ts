import { consoleLogProvider, formatLogTime } from "./ConsoleLogProvider.ts";
import type { ConsoleLogConfiguration } from "./ConsoleLogProvider.ts";
import { levelOfMethod, LogLevel } from "./LogProvider.ts";
import type { LogMethod, LogProvider } from "./LogProvider.ts";

type LogFunction = (message: unknown, ...details: unknown[]) => void;
type Tags = string | readonly string[];

const defaultLoggerConfiguration = {
  console: {
    thresholdLevel: LogLevel.INFO,
    messageColor: "#444444",
    messagePrefix: "Wexel",
    messagePrefixColor: "#0090ad",
  } satisfies ConsoleLogConfiguration,
};

const asList = (tags: Tags) => (typeof tags === "string" ? [tags] : tags);

/** Passes each entry to every provider, which decides by its own configuration what to write. */
export class Logger {
  private readonly configuration: Record<string, object> = { ...defaultLoggerConfiguration };
  private readonly providers = new Map<string, LogProvider>([["console", consoleLogProvider]]);
  private readonly tagPool: string[] = [];

  constructor(consoleConfiguration?: Partial<ConsoleLogConfiguration>) {
    if (consoleConfiguration) this.configure("console", consoleConfiguration);
  }

  private readonly logWith =
    (method: LogMethod, tags: readonly string[] = []): LogFunction =>
    (message, ...details) =>
      this.logEntry(levelOfMethod[method], method, message, tags, details);

  // Fields, not methods: they are passed on as callbacks, without the logger.
  readonly trace = this.logWith("trace");
  readonly debug = this.logWith("debug");
  readonly info = this.logWith("info");
  readonly warn = this.logWith("warn");
  readonly error = this.logWith("error");

  /** The logging functions for entries that carry the tags. */
  tag(tags: Tags): Record<LogMethod, LogFunction> {
    const list = asList(tags);
    return {
      trace: this.logWith("trace", list),
      debug: this.logWith("debug", list),
      info: this.logWith("info", list),
      warn: this.logWith("warn", list),
      error: this.logWith("error", list),
    };
  }

  /** Writes entries with these tags whatever their level; without tags, ends that. */
  debugByTag(tags?: Tags): readonly string[] {
    if (tags === undefined) this.tagPool.length = 0;
    else
      for (const tag of asList(tags))
        if (tag && !this.tagPool.includes(tag)) this.tagPool.push(tag);
    return this.tagPool;
  }

  logEntry(
    level: LogLevel,
    method: LogMethod,
    message: unknown,
    tags: readonly string[],
    details: readonly unknown[],
  ): void {
    for (const [name, provider] of this.providers) {
      try {
        provider.log(this.configuration[name], this.tagPool, level, method, message, tags, details);
      } catch (error) {
        // Most entries are logged while an error is handled: that must still go on.
        console.error(`Log provider '${name}' failed:`, error);
      }
    }
  }

  /** Merges the fields into the provider's configuration and returns that of all providers. */
  configure(providerName: string, fields: object): Readonly<Record<string, object>> {
    const lastUpdatedOn = formatLogTime();
    this.configuration[providerName] = {
      ...this.configuration[providerName],
      ...fields,
      lastUpdatedOn,
    };
    return this.configuration;
  }

  hasProvider(name: string): boolean {
    return this.providers.has(name);
  }

  registerProvider<Configuration extends object>(
    name: string,
    provider: LogProvider<Configuration>,
    configuration: Configuration,
  ): Readonly<Record<string, object>> | undefined {
    if (!name) {
      console.warn("You must provide a valid name to register a provider");
      return undefined;
    }
    this.providers.set(name, provider);
    try {
      provider.initialise?.(configuration);
    } catch (error) {
      console.error(`Error initializing log provider '${name}':`, error);
    }
    return this.configure(name, configuration);
  }

  /** Logs uncaught errors. Replaces the page's earlier handler and the browser's report. */
  includeGlobalErrors(handlerResult?: unknown): void {
    globalThis.onerror = (message, source, _line, _column, error) => {
      this.error(message, source, error);
      return handlerResult || true;
    };
  }
}

/** Behind `logger`; only the start of the layer configures it. */
export const loggerInstance = new Logger();

/** The logger of the cinema layer and the component library. */
export const logger = {
  trace: loggerInstance.trace,
  debug: loggerInstance.debug,
  info: loggerInstance.info,
  warn: loggerInstance.warn,
  error: loggerInstance.error,
  hasProvider: loggerInstance.hasProvider.bind(loggerInstance),
  registerProvider: loggerInstance.registerProvider.bind(loggerInstance),
};
