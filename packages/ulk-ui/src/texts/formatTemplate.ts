import { warnOnce } from "ulk-domain/logger";
import { formatDate, toDate } from "ulk-domain/records/dates";
import type { DateOptions, DateValue } from "ulk-domain/records/dates";
import { formatCurrency } from "./formatCurrency.ts";
import type { CurrencyFormat } from "./formatCurrency.ts";
import { formatNumber } from "./formatNumber.ts";
import type { NumberFormat, NumberValue } from "./formatNumber.ts";
import { formatPersonName } from "./formatPersonName.ts";
import type { PersonNameFormat } from "./formatPersonName.ts";
import { replacePlaceholders } from "./placeholders.ts";
import { getStandIn } from "./standIns.ts";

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

/** Such as "€1.50" or "7 PM", which stays as it is, whatever type the placeholder has. */
const isFormatted = (value: unknown): value is string =>
  typeof value === "string" && !/^-?[\d.]*$|^\d{4}-\d\d-\d\d/.test(value);

const isRecord = (value: unknown): value is object =>
  typeof value === "object" && !Array.isArray(value);

const formatDateValue = (value: unknown, options: DateOptions) => {
  if (value === "") return "";
  if (Number.isNaN(toDate(value as DateValue).getTime())) throw new TypeError("This is no date.");
  return formatDate(value as DateValue, options);
};

const formatName = (value: unknown, format: PersonNameFormat) => {
  if (value === "") return "";
  if (!isRecord(value)) throw new TypeError("This is no name.");
  return formatPersonName(value, format) ?? "";
};

const formatters: Record<
  TemplateFormatterType,
  (value: unknown, formats: TemplateFormats, format?: string) => string
> = {
  n: (value, { number }) => formatNumber((value === "" ? undefined : value) as NumberValue, number),
  c: (value, { currency }) =>
    formatCurrency((value === "" ? undefined : value) as NumberValue, currency),
  d: (value, { date }, format) => formatDateValue(value, format ? { ...date, format } : date),
  pn: (value, { personName }) => formatName(value, personName),
};

/** Resolves a path such as "order.site.name". A missing value gives an empty text. */
const resolveTemplatePath = (path: string, parameters: unknown) =>
  path.split(".").reduce<unknown>((value, key) => {
    const fields = value as Record<string, unknown>;
    return (typeof value === "object" ? fields[key] : undefined) ?? "";
  }, parameters);

interface Placeholder {
  /** The parameter that the path begins with. */
  name: string;
  path: string;
  type?: string;
  format?: string;
}

/** Long lists format the same few placeholders hundreds of times. */
const placeholderCache = new Map<string, Placeholder>();

const parsePlaceholder = (content: string) => {
  const cached = placeholderCache.get(content);
  if (cached) return cached;
  const [path = "", type, format] = content.split("|");
  const [name = ""] = path.split(".");
  const placeholder = { name, path, type: type?.toLowerCase(), format };
  placeholderCache.set(content, placeholder);
  return placeholder;
};

const fillPlaceholder = (content: string, parameters: object, formats: TemplateFormats) => {
  const { name, path, type, format } = parsePlaceholder(content);
  // One that is offered may lack its value, as a record does.
  if (!Object.hasOwn(parameters, name)) throw new Error(`There is no "${name}".`);
  const value = resolveTemplatePath(path, parameters);
  if (isFormatted(value)) return value;
  if (!type) {
    if (isRecord(value)) throw new TypeError("A record is no text.");
    return String(value);
  }
  if (!Object.hasOwn(formatters, type))
    throw new Error(`"${type}" is not a valid TemplateFormatterType.`);
  return formatters[type as TemplateFormatterType](value, formats, format);
};

const fillTemplate = (template: string, parameters: object, formats: TemplateFormats) => {
  let isComplete = true;
  const text = replacePlaceholders(template, (content) => {
    try {
      return fillPlaceholder(content, parameters, formats);
    } catch {
      isComplete = false;
      return "";
    }
  });
  return { text, isComplete };
};

/**
 * Fills each placeholder: "${path}", "${path|type}" or "${path|type|format}". A chain's editors write most templates,
 * so a wrong one never throws: its stand-in is filled in, or else it lacks what the wrong placeholder stands for.
 */
export const formatTemplate = (
  template: string,
  parameters: object,
  formats: TemplateFormats,
): string => {
  const filled = fillTemplate(template, parameters, formats);
  if (filled.isComplete) return filled.text;
  warnOnce(`This text can't be filled in: ${template}`);
  const standIn = fillTemplate(getStandIn(template) ?? template, parameters, formats);
  return standIn.isComplete ? standIn.text : filled.text;
};
