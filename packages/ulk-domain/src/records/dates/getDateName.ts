/** How the platform is asked for a name, and what of a date the name depends on. */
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
export type DateNameField = keyof typeof fields;

/** Kept for good: making one takes a hundred times as long as using it. */
const dateTimeFormatCache = new Map<string, Intl.DateTimeFormat>();

const getFormatter = (field: DateNameField, languageTag?: string) => {
  const key = `${field} ${languageTag}`;
  const kept = dateTimeFormatCache.get(key);
  if (kept) return kept;
  const { locale } = new Intl.DateTimeFormat(languageTag).resolvedOptions();
  // Some languages count months by another calendar. Old engines know that option in the tag only.
  const tag = new Intl.Locale(locale, { calendar: "gregory" }).toString();
  const formatter = new Intl.DateTimeFormat(tag, { ...fields[field].options, timeZone: "UTC" });
  dateTimeFormatCache.set(key, formatter);
  return formatter;
};

const askName = (field: DateNameField, date: Date, languageTag?: string) => {
  const formatter = getFormatter(field, languageTag);
  if (field !== "dayPeriod") return formatter.format(date);
  return formatter.formatToParts(date).find(({ type }) => type === "dayPeriod")?.value ?? "";
};

const names = new Map<string, string>();

/** What a language calls the month, the weekday or the half of the day of a date's UTC fields. */
export const getDateName = (field: DateNameField, date: Date, languageTag?: string) => {
  const key = `${field} ${fields[field].read(date)} ${languageTag}`;
  const known = names.get(key);
  if (known !== undefined) return known;
  const name = askName(field, date, languageTag);
  names.set(key, name);
  return name;
};
