export { formatSeatLabels } from "./labels/seatLabels.ts";
