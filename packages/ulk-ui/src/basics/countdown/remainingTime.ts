import { now } from "ulk-domain/records";

/** Whole numbers, such as 1 day and 2 hours for 26 hours. */
export interface RemainingTime {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

/** All zero for a time in the past. */
export const getRemainingTime = (target: Date): RemainingTime => {
  const seconds = Math.floor(Math.max(0, target.getTime() - now()) / 1000);
  return {
    days: Math.floor(seconds / 86_400),
    hours: Math.floor(seconds / 3600) % 24,
    minutes: Math.floor(seconds / 60) % 60,
    seconds: seconds % 60,
  };
};

export const isRemainingTimeZero = (time?: RemainingTime) =>
  time !== undefined && Object.values(time).every((part) => part === 0);

export const padNumber = (value: number, width: number) =>
  String(Math.abs(value)).padStart(width, "0");
