/*
 * Turns values into texts by merging the options of a call over the formatter's settings and
 * passing the result to the format functions. The settings are held twice: as `config`, and as
 * `formats`, which is derived from it for dates and templates. `setConfig` replaces both together.
 * The methods that merge options are shared, so a number in a template and one formatted directly
 * follow the same settings.
 */
import { formatDate, resolveDateFormat, toDate } from "ulk-domain/records/dates";
import type { DeepPartial } from "ulk-domain/records";
import type { DateOptions, DateValue } from "ulk-domain/records/dates";
import { TaxMode } from "ulk-domain/configuration";
import type { MonetaryValue, TranslatableText } from "ulk-domain/sales-api/contract";
import { formatCurrency } from "./formatCurrency.ts";
import type { CurrencyFormat } from "./formatCurrency.ts";
import { formatNumber, parseFormattedNumber } from "./formatNumber.ts";
import type { NumberFormat, NumberValue } from "./formatNumber.ts";
import { formatPersonName } from "./formatPersonName.ts";
import type { NameParts, PersonNameFormat } from "./formatPersonName.ts";
import { formatTemplate } from "./formatTemplate.ts";
import type { TemplateFormats } from "./formatTemplate.ts";
import { defaultFormatterConfig } from "./formatterConfig.ts";
import type { FormatterConfig } from "./formatterConfig.ts";
import { mergeOptions, toTemplateFormats } from "./formatterOptions.ts";
import type { FormatOptions, MoneyOptions, TemplateOptions } from "./formatterOptions.ts";
import { getStandIn } from "./standIns.ts";

/** Which format's decimal separator `parse` expects. */
const ParseType = { Number: "Number", Currency: "Currency" } as const;
type ParseType = keyof typeof ParseType;

interface ParseOptions {
  type?: ParseType;
  decimalSeparator?: string;
}

/** Formats numbers, money, dates, names and translated texts. */
export class BaseI18nFormatter {
  private config = defaultFormatterConfig;
  /**
   * Derived from `config`, so it may change only along with it.
   */
  private formats = toTemplateFormats(defaultFormatterConfig);

  constructor(config?: DeepPartial<FormatterConfig>) {
    this.setConfig(config);
  }

  getConfig() {
    return this.config;
  }

  /** Merges into the defaults, not into the settings set before. */
  setConfig(config?: DeepPartial<FormatterConfig>) {
    this.config = mergeOptions(defaultFormatterConfig, config);
    // Without this, dates and templates would keep the former settings while numbers and money
    // already used the new ones.
    this.formats = toTemplateFormats(this.config);
  }

  date(value: DateValue, options?: FormatOptions<DateOptions>) {
    const dateOptions = this.getDateFormatOptions(options);
    // Only for a template, such as "${startsAt|d|h:mm}", that an editor has written in place of a format.
    const standIn = getStandIn(dateOptions.format ?? "");
    return formatDate(value, standIn ? { ...dateOptions, format: standIn } : dateOptions);
  }

  parseDate(value: DateValue, options?: FormatOptions<DateOptions>) {
    // The same merged options as in `date`, so a text is read by the format that it would be
    // written with.
    const dateOptions = this.getDateFormatOptions(options);
    return toDate(value, resolveDateFormat(dateOptions), dateOptions.languageTag);
  }

  number(value?: NumberValue, options?: FormatOptions<NumberFormat>) {
    return formatNumber(value, this.getNumberFormatOptions(options));
  }

  currency(value?: NumberValue, options?: FormatOptions<CurrencyFormat>) {
    return formatCurrency(value, this.getCurrencyFormatOptions(options));
  }

  /** With or without tax, depending on the chain's tax mode. */
  monetaryValue(value: MonetaryValue, options?: MoneyOptions) {
    // `taxMode` only chooses the amount and is kept out of the currency format. With 11 including
    // and 10 excluding tax, any mode other than `Inclusive` formats 10.
    const { taxMode, ...format } = this.getMonetaryValueFormatOptions(options);
    const isInclusive = taxMode === TaxMode.Inclusive;
    return formatCurrency(isInclusive ? value.valueIncludingTax : value.valueExcludingTax, format);
  }

  personName(name: NameParts, options?: FormatOptions<PersonNameFormat>) {
    return formatPersonName(name, this.getNameFormatOptions(options));
  }

  template(text: string, parameters: object, options?: TemplateOptions) {
    return formatTemplate(text, parameters, this.getTemplateFormatOptions(options));
  }

  /**
   * The translation for exactly this language tag, otherwise the original text. If both are empty, it is the first of
   * the others: a ticket or a film needs a name.
   */
  translatable({ text, translations }: TranslatableText, options?: { languageTag?: string }) {
    const languageTag = this.getTranslatableLanguageTag(options);
    // Compares whole tags: a translation for "en" isn't found for "en-AU".
    const translation = translations?.find((one) => one.languageTag === languageTag);
    // With `||` an empty translation counts as none. For "en-AU", an empty text and a single
    // translation "Movie" for "en" give "Movie"; if there is no text at all, the result is empty
    // but never undefined.
    return translation?.text || text || (translations?.find((one) => one.text)?.text ?? "");
  }

  parse(text: string | number, options?: ParseOptions) {
    return parseFormattedNumber(text, this.getDecimalSeparatorForParse(options));
  }

  getDateFormatOptions(options?: FormatOptions<DateOptions>) {
    // Unlike the others, this starts from `formats`, where `toTemplateFormats` has put the date
    // settings together.
    return mergeOptions(this.formats.date, options);
  }

  getNumberFormatOptions(options?: FormatOptions<NumberFormat>) {
    return mergeOptions(this.config.number, options);
  }

  getCurrencyFormatOptions(options?: FormatOptions<CurrencyFormat>) {
    return mergeOptions(this.config.currency, options);
  }

  getMonetaryValueFormatOptions(options?: MoneyOptions) {
    // Three layers: currency settings, over them those for monetary values, over both the options.
    // The spread is shallow, so a field in `monetaryValue` replaces the currency's whole field,
    // even if that is an object.
    return mergeOptions({ ...this.config.currency, ...this.config.monetaryValue }, options);
  }

  getNameFormatOptions(options?: FormatOptions<PersonNameFormat>) {
    return mergeOptions(this.config.personName, options);
  }

  getTranslatableLanguageTag(options?: { languageTag?: string }) {
    // An empty tag counts as none and gives way to the configured one.
    return options?.languageTag || this.config.languageTag;
  }

  getTemplateFormatOptions(options?: TemplateOptions): TemplateFormats {
    // Returns the formatter's own object, not a copy, so callers mustn't change it. With options,
    // every kind is merged anew, also those that the options don't mention.
    if (!options) return this.formats;
    return {
      date: this.getDateFormatOptions(options.date),
      number: this.getNumberFormatOptions(options.number),
      currency: this.getCurrencyFormatOptions(options.currency),
      personName: this.getNameFormatOptions(options.personName),
    };
  }

  getDecimalSeparatorForParse({ type, decimalSeparator }: ParseOptions = {}) {
    const { currency, number } = this.config;
    // A separator in the options wins over the type, and without a type the number's is used. For
    // "12,50" a caller thus passes "," if the settings have another.
    return decimalSeparator || (type === ParseType.Currency ? currency : number).decimalSeparator;
  }
}
