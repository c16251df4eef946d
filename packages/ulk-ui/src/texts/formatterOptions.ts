import { isPlainObject } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";
import type { DateOptions } from "ulk-domain/records/dates";
import type { CurrencyFormat } from "./formatCurrency.ts";
import type { NumberFormat } from "./formatNumber.ts";
import type { PersonNameFormat } from "./formatPersonName.ts";
import type { TemplateFormats } from "./formatTemplate.ts";
import type { FormatterConfig } from "./formatterConfig.ts";

/** What one call wants otherwise than the settings have it. */
export type FormatOptions<T> = DeepPartial<T>;

export type MoneyOptions = FormatOptions<CurrencyFormat & FormatterConfig["monetaryValue"]>;

export interface TemplateOptions {
  date?: FormatOptions<DateOptions>;
  number?: FormatOptions<NumberFormat>;
  currency?: FormatOptions<CurrencyFormat>;
  personName?: FormatOptions<PersonNameFormat>;
}

type Fields = Record<string, unknown>;

/** Unlike the records of the cinema, an empty record of options has no wishes. */
const layOver = (settings: Fields, options: Fields): Fields => {
  const merged = Object.entries(options).map(([key, value]) => {
    const below = settings[key];
    return [key, isPlainObject(value) && isPlainObject(below) ? layOver(below, value) : value];
  });
  return { ...settings, ...Object.fromEntries(merged) };
};

/** Hands back the settings themselves when a call has no wishes: lists format hundreds of texts. */
export const mergeOptions = <T extends object>(settings: T, options?: DeepPartial<NoInfer<T>>): T =>
  options ? (layOver(settings as Fields, options as Fields) as T) : settings;

/** The settings as the formatters take them; made once, used for every text. */
export const toTemplateFormats = (config: FormatterConfig): TemplateFormats => ({
  date: { languageTag: config.languageTag, format: "ISO", ...config.date },
  number: config.number,
  currency: config.currency,
  personName: config.personName,
});
