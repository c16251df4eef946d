/** The `Intl` options for each kind of name, and the part of a date that it depends on. */
const fields = {
  monthShort: { options: { month: "short" }, read: (date) => date.getUTCMonth() },
  monthLong: { options: { month: "long" }, read: (date) => date.getUTCMonth() },
  weekdayShort: { options: { weekday: "short" }, read: (date) => date.getUTCDay() },
  weekdayLong: { options: { weekday: "long" }, read: (date) => date.getUTCDay() },
  dayPeriod: {
    options: { hour: "numeric", hour12: true },
    read: (date) => date.getUTCHours(),
  },
} satisfies Record<string, { options: Intl.DateTimeFormatOptions; read: (date: Date) => number }>;
type DateNameField = keyof typeof fields;

/** Never cleared: creating one takes a hundred times as long as using it. */
const dateTimeFormatCache = new Map<string, Intl.DateTimeFormat>();

const getFormatter = (field: DateNameField, languageTag?: string) => {
  const key = `${field} ${languageTag}`;
  const cached = dateTimeFormatCache.get(key);
  if (cached) return cached;
  const { locale } = new Intl.DateTimeFormat(languageTag).resolvedOptions();
  // Some languages use another calendar. Old engines accept this option only in the tag.
  const tag = new Intl.Locale(locale, { calendar: "gregory" }).toString();
  const formatter = new Intl.DateTimeFormat(tag, { ...fields[field].options, timeZone: "UTC" });
  dateTimeFormatCache.set(key, formatter);
  return formatter;
};

const formatName = (field: DateNameField, date: Date, languageTag?: string) => {
  const formatter = getFormatter(field, languageTag);
  if (field !== "dayPeriod") return formatter.format(date);
  return formatter.formatToParts(date).find(({ type }) => type === "dayPeriod")?.value ?? "";
};

const names = new Map<string, string>();

/** The name of the month, weekday or day period (AM, PM) of a date's UTC fields in a language. */
export const getDateName = (field: DateNameField, date: Date, languageTag?: string) => {
  const key = `${field} ${fields[field].read(date)} ${languageTag}`;
  const known = names.get(key);
  if (known !== undefined) return known;
  const name = formatName(field, date, languageTag);
  names.set(key, name);
  return name;
};
