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

const isTimeZone = (name: string) => {
  try {
    Temporal.Now.plainDateTimeISO(name);
    return true;
  } catch {
    return false;
  }
};

/**
 * Most files name a time zone without describing it, some by Windows' name, as "W. Europe Standard Time".
 * One that nobody knows is that of the phone.
 */
const findTimeZone = async ({ component }: Event) => {
  const name = component.getFirstProperty("dtstart")?.getParameter("tzid");
  if (typeof name !== "string") return Temporal.Now.timeZoneId();
  if (isTimeZone(name)) return name;
  const { findIana } = await import("windows-iana");
  return findIana(name).find(isTimeZone) ?? Temporal.Now.timeZoneId();
};

const toMilliseconds = (time: Time, timeZone: string) =>
  time.zone?.tzid === "floating"
    ? Temporal.PlainDateTime.from(time.toString()).toZonedDateTime(timeZone).epochMilliseconds
    : time.toUnixTime() * 1000;

/** Reads the first event of an iCalendar file. */
export const readCalendarFile = async (file: string): Promise<VisitEvent> => {
  // It comes with the first event that a guest adds.
  const { default: ical } = await import("ical.js");
  const calendar = ical.Component.fromString(file);
  const component = calendar.getFirstSubcomponent("vevent");
  if (!component) throw new Error("The calendar file has no event.");
  const event = new ical.Event(component);
  const timeZone = await findTimeZone(event);
  return {
    title: event.summary ?? "",
    startsAt: toMilliseconds(event.startDate, timeZone),
    endsAt: toMilliseconds(event.endDate, timeZone),
    location: event.location ?? undefined,
    notes: event.description ?? undefined,
  };
};
