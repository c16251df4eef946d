type Part = "y" | "m" | "d";

const lengths: Record<Part, number> = { y: 4, m: 2, d: 2 };

/** Months are typed as numbers: "D MMM YYYY" becomes "D/MMM/YYYY". */
const separateNumbers = (dateFormat: string) =>
  /mmm/i.test(dateFormat) ? dateFormat.replace(/[^ymd]+/gi, "/") : dateFormat;

/** The pattern for typing: "D/M/YY" becomes "dd/mm/yyyy", as the 12th month needs two digits. */
export const toDatePattern = (dateFormat: string) =>
  separateNumbers(dateFormat)
    .toLowerCase()
    .replace(/([ymd])\1*/g, (_, part: Part) => part.repeat(lengths[part]));

const fields: Record<string, string> = { y: "year", m: "month", d: "day" };

/** As guests read it: "jj/mm/aaaa" in French. Old browsers don't know the words, and keep the pattern. */
export const translateDatePattern = (pattern: string, languageTag?: string) => {
  try {
    const names = new Intl.DisplayNames(languageTag, { type: "dateTimeField" });
    return pattern.replace(/[ymd]/g, (letter) =>
      names.of(fields[letter]!)!.charAt(0).toLowerCase(),
    );
  } catch {
    return pattern;
  }
};

const getPart = (text: string, pattern: string, part: Part) =>
  text.slice(pattern.indexOf(part), pattern.indexOf(part) + lengths[part]);

const isRealDate = (isoDate: string) => {
  const date = new Date(`${isoDate}T00:00:00Z`);
  // "2000-02-31" would become the 2nd of March.
  return !Number.isNaN(date.getTime()) && date.toISOString().startsWith(isoDate);
};

/**
 * Before a text that is no date, which then fails the validation. With an empty value instead, a typing
 * error would remove a date that is optional.
 */
const noDate = "?";

/** As yyyy-MM-dd, or marked as no date unless it is a complete one within these years. */
export const parseTypedDate = (text: string, pattern: string, minYear: number, maxYear: number) => {
  if (!text) return "";
  const isWhole =
    text.length === pattern.length &&
    Array.from(pattern).every((character, index) => {
      const typed = text[index] ?? "";
      return /[ymd]/.test(character) ? /\d/.test(typed) : typed === character;
    });
  if (!isWhole) return noDate + text;
  const year = getPart(text, pattern, "y");
  const isoDate = `${year}-${getPart(text, pattern, "m")}-${getPart(text, pattern, "d")}`;
  return isRealDate(isoDate) && Number(year) >= minYear && Number(year) <= maxYear
    ? isoDate
    : noDate + text;
};

/** The text for a value of `parseTypedDate`. */
export const formatTypedDate = (value: string, pattern: string) => {
  if (!value || value.startsWith(noDate)) return value.slice(noDate.length);
  const [year = "", month = "", day = ""] = value.split("-");
  return pattern.replace("yyyy", year).replace("mm", month).replace("dd", day);
};
