export { defaultDateFormats, resolveDateFormat } from "./dateFormats.ts";
export type { DateFormats, DateOptions } from "./dateFormats.ts";
export { englishOrdinal, formatDate } from "./formatDate.ts";
export { toDate } from "./toDate.ts";
export type { DateValue } from "./toDate.ts";
