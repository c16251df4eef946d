import type { DateTimeRange } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

/** One text for each way in which a period can be limited. */
interface FilmUnavailableFormats {
  always: string;
  from: string;
  until: string;
  on: string;
  between: string;
}

const toDay = (dateTime: string | null | undefined) => dateTime?.slice(0, "2026-03-01".length);

/** Says when a discount or voucher can't be used for a film, in days of the cinema's time zone. */
export const formatFilmUnavailableMessage = (
  formats: FilmUnavailableFormats,
  range: Partial<DateTimeRange> | null | undefined,
  i18n: I18nFormatter,
) => {
  const startDate = toDay(range?.startsAt);
  const endDate = toDay(range?.endsAt);
  const choose = () => {
    if (startDate && endDate) return startDate === endDate ? formats.on : formats.between;
    if (startDate) return formats.from;
    return endDate ? formats.until : formats.always;
  };
  return i18n.template(choose(), { startDate, endDate });
};
