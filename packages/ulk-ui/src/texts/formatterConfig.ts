/*
 * Defines the settings that all formatting draws on, and the defaults for them: English texts,
 * dollars and prices including tax. The currency settings extend the number settings, so an amount
 * of money has separators and a precision of its own. Other modules take the sections apart and
 * merge options for single calls into them.
 */
import { TaxMode } from "ulk-domain/configuration";
import { defaultDateFormats, englishOrdinal } from "ulk-domain/records/dates";
import type { DateFormats, DateOptions } from "ulk-domain/records/dates";
import type { CurrencyFormat } from "./formatCurrency.ts";
import type { NumberFormat } from "./formatNumber.ts";
import type { PersonNameFormat } from "./formatPersonName.ts";

export interface FormatterConfig {
  /** The language of the texts, written as in the server's translations. */
  languageTag?: string;
  date: Pick<DateOptions, "ianaTimeZoneName" | "ordinalStringFormatter"> & { formats: DateFormats };
  number: NumberFormat;
  currency: CurrencyFormat;
  monetaryValue: { taxMode: TaxMode };
  personName: PersonNameFormat;
}

/**
 * Copied into `currency` below, so a change here alters the defaults of both.
 */
const number: NumberFormat = {
  decimalSeparator: ".",
  decimalPrecision: 2,
  thousandsSeparator: ",",
  nonNumberPlaceholder: "",
};

/**
 * The name formats go from the fullest to the barest, because the first one that fits wins.
 * Without a middle name the first format lacks its initial, and the second is used.
 */
export const defaultFormatterConfig: FormatterConfig = {
  languageTag: "en",
  date: {
    formats: defaultDateFormats,
    ordinalStringFormatter: englishOrdinal,
  },
  number,
  // Formats for negative amounts and zero are derived from `pos`, also when a chain sets it.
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
