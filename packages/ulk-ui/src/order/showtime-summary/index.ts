export { WexelShowtimeSummaryComponent } from "./ShowtimeSummary.tsx";
