/*
 * Shows a countdown with nine and a half minutes left, and one that is already over.
 */
import { Countdown } from "./Countdown.tsx";

const minutes = 60_000;

export const countdownExamples = {
  "Seats are held": (
    <Countdown
      targetDate={new Date(Date.now() + 9.5 * minutes)}
      labelFormat="${minutes}:${seconds}"
    />
  ),
  Over: <Countdown targetDate={new Date(0)} labelFormat="${minutes}:${seconds}" />,
};
