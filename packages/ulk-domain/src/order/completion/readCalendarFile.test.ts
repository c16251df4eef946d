import { expect, it } from "vitest";
import { readCalendarFile } from "./readCalendarFile.ts";

const startsAt = Date.parse("2026-12-24T19:30:00Z");

it.each([
  { zone: "UTC", start: "DTSTART:20261224T193000Z" },
  { zone: "the cinema's", start: "DTSTART;TZID=Europe/Berlin:20261224T203000" },
  { zone: "the cinema's, quoted", start: 'DTSTART;X-A=b;TZID="America/New_York":20261224T143000' },
])("reads an event in the time zone of $zone", ({ start }) => {
  const lines = [
    "BEGIN:VCALENDAR",
    "BEGIN:VEVENT",
    start,
    "DTEND:20261224T213000Z",
    "SUMMARY;LANGUAGE=en:Fish\\, chips\\; and a ver",
    " y long ferry: the return",
    "DESCRIPTION:Booking WG7\\nRow C",
    "BEGIN:VALARM",
    "DESCRIPTION:Soon",
    "END:VALARM",
    "END:VEVENT",
    "BEGIN:VEVENT",
    "SUMMARY:Another",
    "END:VEVENT",
    "END:VCALENDAR",
  ];
  expect(readCalendarFile(lines.join("\r\n"))).toEqual({
    title: "Fish, chips; and a very long ferry: the return",
    startsAt,
    endsAt: startsAt + 2 * 60 * 60_000,
    location: undefined,
    notes: "Booking WG7\nRow C",
  });
});

it("refuses a file without an event", () =>
  expect(() => readCalendarFile("<html>Login</html>")).toThrow("no event"));
