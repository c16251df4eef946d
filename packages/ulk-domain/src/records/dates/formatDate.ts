import { resolveDateFormat } from "./dateFormats.ts";
import type { DateOptions } from "./dateFormats.ts";
import { dateTokens } from "./dateTokens.ts";
import type { DateContext } from "./dateTokens.ts";
import { englishOrdinal } from "./englishOrdinal.ts";
import { splitDateFormat } from "./splitDateFormat.ts";
import { toDate } from "./toDate.ts";
import type { DateValue } from "./toDate.ts";
import { toOffsetUtcDate } from "./toOffsetUtcDate.ts";

/** Writes a moment as the clocks of a time zone show it; nothing for a text that names none. */
export const formatDate = (value: DateValue, options: DateOptions = {}) => {
  const moment = toDate(value);
  if (Number.isNaN(moment.getTime())) return "";
  const { languageTag, ianaTimeZoneName, ordinalStringFormatter = englishOrdinal } = options;
  const context: DateContext = {
    moment,
    offsetUtcDate: toOffsetUtcDate(moment, ianaTimeZoneName),
    languageTag,
    toOrdinal: ordinalStringFormatter,
  };
  return splitDateFormat(resolveDateFormat(options))
    .map((piece) => ("token" in piece ? dateTokens[piece.token](context) : piece.text))
    .join("");
};
