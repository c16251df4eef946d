import { Temporal } from "temporal-polyfill";

/** Times in milliseconds since 1970. */
interface VisitEvent {
  title: string;
  startsAt: number;
  endsAt: number;
  location?: string;
  notes?: string;
}

interface Property {
  value: string;
  timeZone?: string;
}

/** In such a file, backslashes stand before commas and semicolons, and a line break is "\n". */
const unescape = (text: string) =>
  text.replace(/\\(.)/g, (_, character: string) => (/n/i.test(character) ? "\n" : character));

/** 20261224T193000Z, the same in a time zone, or in that of the phone; only a date begins at midnight. */
const toMilliseconds = ({ value, timeZone }: Property) =>
  value.endsWith("Z")
    ? Temporal.Instant.from(value).epochMilliseconds
    : Temporal.PlainDateTime.from(value).toZonedDateTime(timeZone ?? Temporal.Now.timeZoneId())
        .epochMilliseconds;

/** Reads the first event of an iCalendar file. */
export const readCalendarFile = (file: string): VisitEvent => {
  // Long lines continue after a break and a space.
  const lines = file.replace(/\r?\n[ \t]/g, "").split(/\r?\n/);
  const begin = lines.indexOf("BEGIN:VEVENT");
  const properties = new Map<string, Property>();
  let depth = 0;
  for (const line of begin < 0 ? [] : lines.slice(begin)) {
    const [, name = "", parameters = "", value = ""] =
      /^([^:;]+)((?:;[^:;="]+=(?:"[^"]*"|[^:;"]*))*):(.*)$/.exec(line) ?? [];
    if (name === "BEGIN") depth += 1;
    if (name === "END") depth -= 1;
    if (depth === 0) break;
    const timeZone = /;TZID="?([^";:]+)/i.exec(parameters)?.[1];
    // An alarm inside of the event has a description of its own.
    if (depth === 1) properties.set(name.toUpperCase(), { value, timeZone });
  }

  const start = properties.get("DTSTART");
  if (!start) throw new Error("The calendar file has no event.");
  const startsAt = toMilliseconds(start);
  const end = properties.get("DTEND");
  const getText = (name: string) => {
    const property = properties.get(name);
    return property && unescape(property.value);
  };
  return {
    title: getText("SUMMARY") ?? "",
    startsAt,
    endsAt: end ? toMilliseconds(end) : startsAt,
    location: getText("LOCATION"),
    notes: getText("DESCRIPTION"),
  };
};
