/*
 * Checks the log buffer from the loggers down to the session's storage. Entries wait in memory
 * until `readLogBuffer` merges them into the stored ones and writes the result. Clearing the
 * storage between tests leaves that memory alone, so each test has to end with a read that empties
 * it.
 */
import { HttpError } from "ulk-domain/http";
import { sessionStorageOrMemory } from "ulk-domain/records";
import { beforeEach, expect, it, vi } from "vitest";
import { SessionStorageKeys } from "../storageKeys.ts";
import { readLogBuffer } from "./logBuffer.ts";
import { mobileAppLogger, mobileCoreLogger } from "./loggers.ts";

for (const method of ["debug", "info", "warn", "error"] as const)
  vi.spyOn(console, method).mockReturnValue();
beforeEach(() => sessionStorageOrMemory.clear());

it("counts what is logged again and again, whoever logs it", () => {
  // The logger's name isn't compared, so these three become one entry, which keeps the name of the
  // first.
  for (const one of [mobileCoreLogger, mobileAppLogger, mobileCoreLogger]) one.info("Offline");
  mobileCoreLogger.trace("Online");
  mobileCoreLogger.info("Offline");
  expect(readLogBuffer()).toMatchObject([
    { message: "Offline", count: 1 },
    { message: "Online", count: 1, severity: 0 },
    { message: "Offline", count: 3, providerName: "Mobile Core Logger" },
  ]);
});

it("keeps the newest 200", () => {
  for (let count = 1; count <= 221; count++) mobileCoreLogger.info(`Line ${count}`);
  expect(readLogBuffer()).toHaveLength(200);
  expect(readLogBuffer()[0]).toMatchObject({ message: "Line 221" });
  expect(JSON.parse(sessionStorageOrMemory.getItem(SessionStorageKeys.mobileLogs)!)).toEqual(
    readLogBuffer(),
  );
});

it("says of an error, a list of them and a refused request what is known", async () => {
  const answer = Response.json({ errorCode: 16004 }, { status: 400, statusText: "Bad Request" });
  mobileCoreLogger.error("Missing", [new Error("No films")]);
  // Logged at once with the status, then again when the body has been read, hence the polling
  // below.
  mobileCoreLogger.error("Refused", new HttpError(answer));
  await expect.poll(readLogBuffer).toHaveLength(3);
  expect(readLogBuffer()).toMatchObject([
    { message: "Refused", errorStack: '{"errorCode":16004}' },
    { message: "Refused", errorMessage: "HTTP 400 Bad Request" },
    { message: "Missing", errorStack: '[{"name":"Error","message":"No films"}]' },
  ]);
});

it("stops nobody who logs the impossible, or into a full storage", () => {
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  mobileCoreLogger.info("Circle", circle);
  expect(readLogBuffer()).toHaveLength(1);
  sessionStorageOrMemory.setItem(SessionStorageKeys.mobileLogs, "{broken");
  mobileCoreLogger.info("");
  mobileCoreLogger.info({ a: 1 });
  expect(readLogBuffer()).toHaveLength(1);
  vi.spyOn(sessionStorageOrMemory, "setItem").mockImplementationOnce(() => {
    throw new Error("Full");
  });
  // Reading empties the memory before it writes, so this entry is gone and the stored ones are
  // returned.
  mobileCoreLogger.info("Lost");
  expect(readLogBuffer()).toMatchObject([{ message: '{"a":1}' }]);
});
