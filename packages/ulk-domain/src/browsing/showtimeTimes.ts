import { hasPassed } from "../records/hasPassed.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";

type Scheduled = Pick<Showtime, "schedule">;

/** For sorting, the earliest first. Texts with different offsets don't compare as texts. */
export const compareShowtimesByStart = (a: Scheduled, b: Scheduled) =>
  Date.parse(a.schedule.startsAt) - Date.parse(b.schedule.startsAt);

export const getShowtimeWindow = ({ schedule }: Scheduled) => ({
  start: schedule.startsAt,
  end: schedule.endsAt,
});

/** While food can be brought to the seats. */
export const getInSeatDeliveryWindow = ({ schedule }: Scheduled) => {
  const window = schedule.inSeatItemDelivery;
  return window ? { start: window.startsAt, end: window.endsAt } : undefined;
};

export const hasShowtimeEnded = ({ schedule }: Scheduled) => hasPassed(schedule.endsAt);

/** The film may end before the showtime does. */
export const hasFilmEnded = ({ schedule }: Scheduled) => hasPassed(schedule.filmEndsAt);
