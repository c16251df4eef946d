export { formatAreaNames, formatSeatLabel, formatSeatLabels } from "./labels/seatLabels.ts";
