import { formatDate } from "ulk-domain/records/dates";
import type { DateOptions, DateValue } from "ulk-domain/records/dates";
import { formatCurrency } from "./formatCurrency.ts";
import type { CurrencyFormat } from "./formatCurrency.ts";
import { formatNumber } from "./formatNumber.ts";
import type { NumberFormat, NumberValue } from "./formatNumber.ts";
import { formatPersonName } from "./formatPersonName.ts";
import type { NameParts, PersonNameFormat } from "./formatPersonName.ts";
import { replacePlaceholders } from "./placeholders.ts";

export interface TemplateFormats {
  date: DateOptions;
  number: NumberFormat;
  currency: CurrencyFormat;
  personName: PersonNameFormat;
}

/** The type after a placeholder's first "|", in any case. */
export const TemplateFormatterType = {
  Number: "n",
  Currency: "c",
  Date: "d",
  PersonName: "pn",
} as const;
export type TemplateFormatterType =
  (typeof TemplateFormatterType)[keyof typeof TemplateFormatterType];

const formatters: Record<
  TemplateFormatterType,
  (value: unknown, formats: TemplateFormats, format?: string) => string
> = {
  n: (value, { number }) => formatNumber((value === "" ? undefined : value) as NumberValue, number),
  c: (value, { currency }) =>
    formatCurrency((value === "" ? undefined : value) as NumberValue, currency),
  d: (value, { date }, format) =>
    formatDate(value as DateValue, format ? { ...date, format } : date),
  pn: (value, { personName }) => formatPersonName(value as NameParts, personName) ?? "",
};

/** Resolves a path such as "order.site.name". A missing value gives an empty text. */
const resolveTemplatePath = (path: string, parameters: unknown) =>
  path.split(".").reduce<unknown>((value, key) => {
    const fields = value as Record<string, unknown>;
    return (typeof value === "object" ? fields[key] : undefined) ?? "";
  }, parameters);

interface Placeholder {
  path: string;
  format?: string;
  formatter?: (typeof formatters)[TemplateFormatterType];
}

/** Long lists format the same few placeholders hundreds of times. */
const placeholderCache = new Map<string, Placeholder>();

const parsePlaceholder = (content: string) => {
  const cached = placeholderCache.get(content);
  if (cached) return cached;
  const [path = "", type, format] = content.split("|");
  const formatter = type ? formatters[type.toLowerCase() as TemplateFormatterType] : undefined;
  if (type && !formatter) throw new Error(`"${type}" is not a valid TemplateFormatterType.`);
  const placeholder = { path, format, formatter };
  placeholderCache.set(content, placeholder);
  return placeholder;
};

/** Fills each placeholder: "${path}", "${path|type}" or "${path|type|format}". */
export const formatTemplate = (
  template: string,
  parameters: Record<string, unknown>,
  formats: TemplateFormats,
) =>
  replacePlaceholders(template, (content) => {
    const { path, format, formatter } = parsePlaceholder(content);
    const value = resolveTemplatePath(path, parameters);
    return formatter ? formatter(value, formats, format) : String(value);
  });
