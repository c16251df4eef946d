/*
 * Shows the counter in its two styles, with some seats still missing.
 */
import { Counter } from "./Counter.tsx";

export const counterExamples = {
  "Seats chosen": <Counter label="Seats chosen" numerator={1} denominator={3} style="Info" />,
  "One is missing": <Counter label="Seats chosen" numerator={2} denominator={3} style="Warning" />,
};
