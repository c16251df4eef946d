import type { DayOfWeek } from "ulk-domain/sales-api/contract";

export type Week = Partial<Record<DayOfWeek, [startTime: string, endTime: string]>>;

/** When some things are sold in most cinemas; an end that is not after its start is on the next day. */
export const sellingHours = {
  evenings: {
    Monday: ["18:00:00", "02:00:00"],
    Tuesday: ["18:00:00", "23:30:00"],
    Wednesday: ["18:00:00", "23:30:00"],
    Thursday: ["18:00:00", "23:30:00"],
    Friday: ["18:00:00", "02:00:00"],
    Saturday: ["18:00:00", "02:00:00"],
    Sunday: ["16:00:00", "22:00:00"],
  },
  weekend: { Saturday: ["10:00:00", "14:00:00"], Sunday: ["10:00:00", "14:00:00"] },
  afternoons: {
    Monday: ["12:00:00", "17:00:00"],
    Tuesday: ["12:00:00", "17:00:00"],
    Wednesday: ["12:00:00", "17:00:00"],
    Thursday: ["12:00:00", "17:00:00"],
    Friday: ["12:00:00", "17:00:00"],
  },
} satisfies Record<string, Week>;

export type SellingHoursId = keyof typeof sellingHours;
