const DateFormatName = {
  ISO: "ISO",
  DateLong: "DateLong",
  DateShort: "DateShort",
  DateDefault: "DateDefault",
  TimeLong: "TimeLong",
  TimeShort: "TimeShort",
  TimeDefault: "TimeDefault",
} as const;
type DateFormatName = keyof typeof DateFormatName;

export const defaultDateFormats = {
  iso: "YYYY-MM-DDTHH:mm:ss.SSSZ",
  dateLong: "D MMMM YYYY",
  dateShort: "DD/MM/YYYY",
  dateDefault: "DD/MM/YYYY",
  timeLong: "HH:mm:ss",
  timeShort: "HH:mm",
  timeDefault: "HH:mm:ss",
};
export type DateFormats = typeof defaultDateFormats;

const fieldOfName: Record<DateFormatName, keyof DateFormats> = {
  ISO: "iso",
  DateLong: "dateLong",
  DateShort: "dateShort",
  DateDefault: "dateDefault",
  TimeLong: "timeLong",
  TimeShort: "timeShort",
  TimeDefault: "timeDefault",
};
const fields = new Map(Object.entries(fieldOfName));

export interface DateOptions {
  /** For names, AM and PM; by default the phone's language. */
  languageTag?: string;
  /** Such as "Australia/Sydney"; by default the phone's. */
  ianaTimeZoneName?: string;
  /** A `DateFormatName`, or tokens with texts between them: "D MMMM [at] HH:mm". */
  format?: string;
  formats?: Partial<DateFormats>;
  ordinalStringFormatter?: (value: number) => string;
}

/** The tokens of the format to use. */
export const resolveDateFormat = ({ format = DateFormatName.ISO, formats }: DateOptions) => {
  const field = fields.get(format);
  return field ? (formats?.[field] ?? defaultDateFormats[field]) : format;
};
