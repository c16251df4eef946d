/*
 * Checks that differently written calendar files give the same event in milliseconds, whatever way
 * they state its time zone or end. The remaining tests cover a zone that can't be resolved and a
 * file that isn't a calendar.
 */
import { expect, it } from "vitest";
import { readCalendarFile } from "./readCalendarFile.ts";

const startsAt = Date.parse("2026-12-24T19:30:00Z");
/**
 * Its only offset is +0100, so 20:30 there is 19:30 UTC, as startsAt expects.
 */
const ownZone = [
  "BEGIN:VTIMEZONE",
  "TZID:Nordhaven",
  "BEGIN:STANDARD",
  "DTSTART:16011028T030000",
  "TZOFFSETFROM:+0200",
  "TZOFFSETTO:+0100",
  "END:STANDARD",
  "END:VTIMEZONE",
];
const untilLate = "DTEND:20261224T213000Z";

// Each start is the same instant: 14:30 in New York, five hours behind UTC, or 04:30 on the next
// day in Tokyo, nine ahead.
it.each([
  { what: "in UTC", start: "DTSTART:20261224T193000Z" },
  { what: "in the cinema's time zone", start: "DTSTART;TZID=Europe/Berlin:20261224T203000" },
  { what: "in one in quotes", start: 'DTSTART;X-A=b;TZID="America/New_York":20261224T143000' },
  {
    what: "in a time zone that only the file knows",
    zone: ownZone,
    start: "DTSTART;TZID=Nordhaven:20261224T203000",
  },
  { what: "in one by Windows' name", start: "DTSTART;TZID=Tokyo Standard Time:20261225T043000" },
  { what: "with a length", start: "DTSTART:20261224T193000Z", end: "DURATION:PT2H" },
])("reads an event $what", async ({ zone = [], start, end = untilLate }) => {
  // The line that begins with a space continues the summary. The alarm's description and the
  // second event must not end up in the result.
  const lines = [
    "BEGIN:VCALENDAR",
    ...zone,
    "BEGIN:VEVENT",
    start,
    end,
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
  expect(await readCalendarFile(lines.join("\r\n"))).toEqual({
    title: "Fish, chips; and a very long ferry: the return",
    startsAt,
    endsAt: startsAt + 2 * 60 * 60_000,
    location: undefined,
    notes: "Booking WG7\nRow C",
  });
});

it("takes the phone's time for a time zone that nobody knows", async () => {
  const event = "BEGIN:VEVENT\r\nDTSTART;TZID=Sandholm:20261224T203000\r\nEND:VEVENT";
  const { startsAt: start } = await readCalendarFile(
    `BEGIN:VCALENDAR\r\n${event}\r\nEND:VCALENDAR`,
  );
  // Date counts months from zero, so 11 is December.
  expect(start).toBe(new Date(2026, 11, 24, 20, 30).getTime());
});

it("refuses a file without an event", () =>
  expect(readCalendarFile("<html>Login</html>")).rejects.toThrow());
