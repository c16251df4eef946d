import type ICAL from "ical.js";
import { Temporal } from "temporal-polyfill";

type Time = InstanceType<typeof ICAL.Time>;
type Event = InstanceType<typeof ICAL.Event>;

/** Times in milliseconds since 1970. */
interface VisitEvent {
  title: string;
  startsAt: number;
  endsAt: number;
  location?: string;
  notes?: string;
}

const toZoned = (time: string, timeZone: string) =>
  Temporal.PlainDateTime.from(time).toZonedDateTime(timeZone).epochMilliseconds;

/** Most files name a time zone without describing it. One that nobody knows is that of the phone. */
const toMilliseconds = (time: Time, zoneName: string) => {
  if (time.zone?.tzid !== "floating") return time.toUnixTime() * 1000;
  try {
    return toZoned(time.toString(), zoneName);
  } catch {
    return toZoned(time.toString(), Temporal.Now.timeZoneId());
  }
};

const getZoneName = ({ component }: Event) =>
  String(component.getFirstProperty("dtstart")?.getParameter("tzid") ?? "");

/** Reads the first event of an iCalendar file. */
export const readCalendarFile = async (file: string): Promise<VisitEvent> => {
  // It comes with the first event that a guest adds.
  const { default: ical } = await import("ical.js");
  const calendar = ical.Component.fromString(file);
  const component = calendar.getFirstSubcomponent("vevent");
  if (!component) throw new Error("The calendar file has no event.");
  const event = new ical.Event(component);
  const zoneName = getZoneName(event);
  return {
    title: event.summary ?? "",
    startsAt: toMilliseconds(event.startDate, zoneName),
    endsAt: toMilliseconds(event.endDate, zoneName),
    location: event.location ?? undefined,
    notes: event.description ?? undefined,
  };
};
