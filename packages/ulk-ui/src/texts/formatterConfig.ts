import { TaxMode } from "ulk-domain/configuration";
import { defaultDateFormats, englishOrdinal } from "ulk-domain/records/dates";
import type { DateFormats, DateOptions } from "ulk-domain/records/dates";
import type { CurrencyFormat } from "./formatCurrency.ts";
import type { NumberFormat } from "./formatNumber.ts";
import type { PersonNameFormat } from "./formatPersonName.ts";

export interface FormatterConfig {
  /** Of the texts, as the server writes it in its translations. */
  languageTag?: string;
  date: Pick<DateOptions, "ianaTimeZoneName" | "ordinalStringFormatter"> & { formats: DateFormats };
  number: NumberFormat;
  currency: CurrencyFormat;
  monetaryValue: { taxMode: TaxMode };
  personName: PersonNameFormat;
}

const number: NumberFormat = {
  decimalSeparator: ".",
  decimalPrecision: 2,
  thousandsSeparator: ",",
  nonNumberPlaceholder: "",
};

export const defaultFormatterConfig: FormatterConfig = {
  languageTag: "en",
  date: {
    formats: defaultDateFormats,
    ordinalStringFormatter: englishOrdinal,
  },
  number,
  // The other forms follow from this one, also from that of a chain which gives no more.
  currency: { ...number, symbol: "$", format: { pos: "%s%v" } },
  monetaryValue: { taxMode: TaxMode.Inclusive },
  personName: {
    formats: [
      "${givenName} ${middleInitial}. ${familyName}",
      "${givenName} ${familyName}",
      "${givenName} ${middleInitial}.",
      "${givenName}",
      "${familyName}",
      "${middleName}",
    ],
  },
};
