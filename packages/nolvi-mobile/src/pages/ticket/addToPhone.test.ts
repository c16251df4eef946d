/*
 * Checks which failures of the phone's calendar and wallet reach the caller. Closing the calendar
 * and adding tickets that the wallet already has end quietly, while other errors come through
 * unchanged. The device functions are mocked, but the calendar file and the archive are really
 * read, so both samples must be well formed.
 */
import { addEventToCalendar, addPassesToWallet, openWallet } from "nolvi-mobile-core/device";
import { zipSync } from "fflate";
import { beforeEach, expect, it, vi } from "vitest";
import { addToAppleWallet, addToCalendar } from "./addToPhone.ts";

vi.mock("nolvi-mobile-core/device", () => ({
  calendarEventCancelled: "Cancelled or deleted event",
  addEventToCalendar: vi.fn(),
  addPassesToWallet: vi.fn(),
  openWallet: vi.fn(),
}));
vi.mock("nolvi-mobile-core/logs", () => ({ mobileCoreLogger: console }));
// Calls would otherwise add up over the rows, and the count for openWallet would be wrong.
beforeEach(() => void vi.clearAllMocks());

const event = new Blob([
  "BEGIN:VCALENDAR\r\nBEGIN:VEVENT\r\nDTSTART:20260301T190000Z\r\nEND:VEVENT\r\nEND:VCALENDAR",
]);
/**
 * A real archive with one pass of a single byte, enough to pass through unzipping and encoding.
 */
const passes = new Blob([zipSync({ "one.pkpass": new Uint8Array([1]) })]);
/**
 * The wallet's error carries its code as JSON text: 100 becomes {"code":100}.
 */
const walletSays = (code: number) => ({ errorMessage: JSON.stringify({ code }) });

it.each([
  {
    what: "a guest who closes the calendar",
    error: new Error("Cancelled or deleted event"),
    isFailure: false,
  },
  { what: "a calendar that fails", error: new Error("No access"), isFailure: true },
])("$what reads an error: $isFailure", async ({ error, isFailure }) => {
  vi.mocked(addEventToCalendar).mockRejectedValueOnce(error);
  // Turns a rejection into a value, so one comparison covers both outcomes: the very same error,
  // or undefined.
  const failure = await addToCalendar(event).catch((one: unknown) => one);
  expect(failure).toBe(isFailure ? error : undefined);
});

it.each([
  { what: "tickets that the wallet has", error: walletSays(100), isFailure: false },
  { what: "tickets that it refuses", error: walletSays(2), isFailure: true },
])("$what give an error: $isFailure", async ({ error, isFailure }) => {
  vi.mocked(addPassesToWallet).mockRejectedValueOnce(error);
  const failure = await addToAppleWallet(passes).catch((one: unknown) => one);
  expect(failure).toBe(isFailure ? error : undefined);
  expect(openWallet).toHaveBeenCalledTimes(isFailure ? 0 : 1);
});
