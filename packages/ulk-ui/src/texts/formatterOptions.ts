import { isPlainObject } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";
import type { DateOptions } from "ulk-domain/records/dates";
import type { CurrencyFormat } from "./formatCurrency.ts";
import type { NumberFormat } from "./formatNumber.ts";
import type { PersonNameFormat } from "./formatPersonName.ts";
import type { TemplateFormats } from "./formatTemplate.ts";
import type { FormatterConfig } from "./formatterConfig.ts";

/** Overrides the settings for one call. */
export type FormatOptions<T> = DeepPartial<T>;

export type MoneyOptions = FormatOptions<CurrencyFormat & FormatterConfig["monetaryValue"]>;

export interface TemplateOptions {
  date?: FormatOptions<DateOptions>;
  number?: FormatOptions<NumberFormat>;
  currency?: FormatOptions<CurrencyFormat>;
  personName?: FormatOptions<PersonNameFormat>;
}

type Fields = Record<string, unknown>;

/** Unlike `deepMerge`, keeps the settings where the options have an empty record. */
const mergeFields = (settings: Fields, options: Fields): Fields => {
  const merged = Object.entries(options).map(([key, value]) => {
    const setting = settings[key];
    const areRecords = isPlainObject(value) && isPlainObject(setting);
    return [key, areRecords ? mergeFields(setting, value) : value];
  });
  return { ...settings, ...Object.fromEntries(merged) };
};

/** Returns the settings themselves without options: lists format hundreds of texts. */
export const mergeOptions = <T extends object>(settings: T, options?: DeepPartial<NoInfer<T>>): T =>
  options ? (mergeFields(settings as Fields, options as Fields) as T) : settings;

/** The settings in the shape for `formatTemplate`; created once for all texts. */
export const toTemplateFormats = (config: FormatterConfig): TemplateFormats => ({
  date: { languageTag: config.languageTag, format: "ISO", ...config.date },
  number: config.number,
  currency: config.currency,
  personName: config.personName,
});
