type Part = "y" | "m" | "d";

const lengths: Record<Part, number> = { y: 4, m: 2, d: 2 };

/** How a date is typed: "D/M/YY" becomes "dd/mm/yyyy", as the 12th month needs its room, too. */
export const toDatePattern = (dateFormat: string) =>
  dateFormat.toLowerCase().replace(/([ymd])\1*/g, (_, part: Part) => part.repeat(lengths[part]));

const readPart = (text: string, pattern: string, part: Part) =>
  text.slice(pattern.indexOf(part), pattern.indexOf(part) + lengths[part]);

const isRealDate = (isoDate: string) => {
  const date = new Date(`${isoDate}T00:00:00Z`);
  // "2000-02-31" would become the 2nd of March.
  return !Number.isNaN(date.getTime()) && date.toISOString().startsWith(isoDate);
};

/** As yyyy-MM-dd; the empty text unless it is a whole date within these years. */
export const readTypedDate = (text: string, pattern: string, minYear: number, maxYear: number) => {
  const isWhole =
    text.length === pattern.length &&
    Array.from(pattern).every((sign, index) => {
      const typed = text[index] ?? "";
      return /[ymd]/.test(sign) ? /\d/.test(typed) : typed === sign;
    });
  if (!isWhole) return "";
  const year = readPart(text, pattern, "y");
  const isoDate = `${year}-${readPart(text, pattern, "m")}-${readPart(text, pattern, "d")}`;
  return isRealDate(isoDate) && Number(year) >= minYear && Number(year) <= maxYear ? isoDate : "";
};

export const writeTypedDate = (isoDate: string, pattern: string) => {
  if (!isoDate) return "";
  const [year = "", month = "", day = ""] = isoDate.split("-");
  return pattern.replace("yyyy", year).replace("mm", month).replace("dd", day);
};
