import type { Showtime } from "ulk-domain/sales-api/contract";

const weekdayOf = ({ schedule }: Showtime) => new Date(schedule.businessDate).getUTCDay();
const hourOf = ({ schedule }: Showtime) => Number(schedule.startsAt.slice(11, 13));

/** When some tickets cost more or less, in the cinema's time zone. */
export const occasions = {
  evening: (showtime: Showtime) => hourOf(showtime) >= 18,
  mondayToThursday: (showtime: Showtime) => [1, 2, 3, 4].includes(weekdayOf(showtime)),
  sundayMatinee: (showtime: Showtime) => weekdayOf(showtime) === 0 && hourOf(showtime) < 17,
};

export type Occasion = keyof typeof occasions;
