export { compareShowtimesByStart } from "./showtimeTimes.ts";
