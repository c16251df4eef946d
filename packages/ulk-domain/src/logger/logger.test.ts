/*
 * Drives real loggers and records what reaches the five console methods as rows of method name and
 * arguments. Entries go from a logger to its providers, where the console provider filters and
 * formats them, while stub providers show what is handed over and how failures are contained. The
 * clock is fixed so that printed times can be compared, and the record is emptied after each test.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { ConsoleLogProvider } from "./ConsoleLogProvider.ts";
import { Logger } from "./logger.ts";
import { LogLevel } from "./LogProvider.ts";

const written: unknown[][] = [];

beforeEach(() => {
  // Months count from zero, so 5 is June and prints as "2024/06/03 14:05:09". Only Date is faked;
  // timers keep running.
  vi.useFakeTimers({ now: new Date(2024, 5, 3, 14, 5, 9), toFake: ["Date"] });
  for (const method of ["trace", "debug", "info", "warn", "error"] as const)
    vi.spyOn(console, method).mockImplementation((...values) => {
      written.push([method, ...values]);
    });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  written.length = 0;
});

const logAtEachLevel = ({ trace, debug, info, warn, error }: ReturnType<Logger["tag"]>) => {
  // The functions are called detached from their logger, which works because they are arrow
  // functions kept in fields.
  for (const log of [trace, debug, info, warn, error]) log("Seats");
  // Taking the rows out leaves the record empty for the next call within the same test.
  return written.splice(0).map(([method]) => method);
};

it("writes entries that reach the threshold or have a debugged tag", () => {
  const logger = new Logger();
  // The default threshold is INFO (2), so trace (0) and debug (1) are dropped.
  expect(logAtEachLevel(logger)).toEqual(["info", "warn", "error"]);

  logger.configure("console", { thresholdLevel: LogLevel.SILENT });
  // Empty and repeated tags are not added to the pool.
  expect(logger.debugByTag(["seats", "", "seats", "prices"])).toEqual(["seats", "prices"]);
  expect(logAtEachLevel(logger)).toEqual([]);
  expect(logAtEachLevel(logger.tag("items"))).toEqual([]);
  // One tag in the pool is enough: all five pass although SILENT (5) lies above even error (4).
  expect(logAtEachLevel(logger.tag(["items", "seats"]))).toHaveLength(5);

  expect(logger.debugByTag()).toEqual([]);
  expect(logAtEachLevel(logger.tag("seats"))).toEqual([]);
});

it.each([
  {
    console: "styles text",
    userAgent: "Chrome/120",
    line: [
      "%cWexel Seats - 2024/06/03 14:05:09 %c Taken",
      "color: teal",
      "color: black",
      { row: 7 },
    ],
  },
  {
    console: "shows directives as text",
    userAgent: "Chrome/64 Edge/17",
    line: ["[Wexel Seats - 2024/06/03 14:05:09] Taken", { row: 7 }],
  },
])("puts name and time before a message where the console $console", ({ userAgent, line }) => {
  // Stubbed before the provider is created, since it decides once, at construction, whether to
  // style.
  vi.stubGlobal("navigator", { userAgent });
  const logger = new Logger();
  logger.registerProvider("console", new ConsoleLogProvider(), {
    thresholdLevel: LogLevel.WARN,
    messagePrefix: "Wexel Seats",
    messagePrefixColor: "teal",
    messageColor: "black",
  });
  logger.warn("Taken", { row: 7 });
  expect(written).toEqual([["warn", ...line]]);
});

it("passes entries to every provider, also to one that failed to start", () => {
  const logger = new Logger();
  const failure = new Error("No disk");
  const provider = {
    log: vi.fn(),
    initialise: () => {
      throw failure;
    },
  };
  // An empty name is refused before the provider is stored or initialised, hence only a warning.
  expect(logger.registerProvider("", provider, {})).toBeUndefined();
  expect(logger.hasProvider("")).toBe(false);
  logger.registerProvider("file", provider, { size: 1, name: "a" });
  expect(written).toEqual([
    ["warn", "You must provide a valid name to register a provider"],
    ["error", "Error initializing log provider 'file':", failure],
  ]);

  // Moved on after registration, so that lastUpdatedOn proves to come from the later configure
  // call.
  vi.setSystemTime(new Date(2024, 11, 31, 23, 59, 0));
  const configuration = { size: 2, name: "a", lastUpdatedOn: "2024/12/31 23:59:00" };
  expect(logger.configure("file", { size: 2 })).toMatchObject({ file: configuration });
  logger.debugByTag("y");
  // Tag "x" is not in the pool, yet the entry arrives: the logger leaves filtering to the
  // provider.
  logger.tag("x").warn("Full", 1, 2);
  expect(provider.log).toHaveBeenCalledExactlyOnceWith(
    configuration,
    ["y"],
    LogLevel.WARN,
    "warn",
    "Full",
    ["x"],
    [1, 2],
  );
  // Each logger copies the default configuration, so names added to one don't show up in another.
  expect(new Logger().configure("console", {})).not.toHaveProperty("file");
});

it("neither fails nor skips the other providers when one cannot write", () => {
  const logger = new Logger();
  const full = new Error("Storage is full");
  const next = { log: vi.fn() };
  logger.registerProvider("buffer", { log: vi.fn().mockThrow(full) }, {});
  logger.registerProvider("next", next, {});
  // Debug is below the console's default threshold, so the failure report is the only row written.
  logger.debug("Seats");
  expect(written).toEqual([["error", "Log provider 'buffer' failed:", full]]);
  expect(next.log).toHaveBeenCalledOnce();
});

it("logs uncaught errors and marks them as handled", () => {
  // Stubbed so that the handler installed below is removed again after the test.
  vi.stubGlobal("onerror", null);
  const error = new Error("Lost");
  new Logger().includeGlobalErrors();
  expect(globalThis.onerror?.("Uncaught Lost", "app.js", 1, 2, error)).toBe(true);
  const line = expect.stringContaining("Uncaught Lost");
  const colour = expect.any(String);
  // The line and column numbers are left out of the entry; source and error follow as details.
  expect(written).toEqual([["error", line, colour, colour, "app.js", error]]);
});
