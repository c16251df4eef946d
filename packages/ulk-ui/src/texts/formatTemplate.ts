import { warnOnce } from "ulk-domain/logger";
import { formatDate } from "ulk-domain/records/dates";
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
  typeof value === "string" && !/^-?[\d.]+$|^\d{4}-\d\d-\d\d/.test(value);

const isRecord = (value: unknown): value is object =>
  typeof value === "object" && !Array.isArray(value);

type Formatter = (value: unknown, formats: TemplateFormats, format?: string) => string | undefined;

/** Each returns undefined or throws for a value of another type. */
const formatters: Record<string, Formatter> = {
  "": (value) => (isRecord(value) ? undefined : String(value)),
  n: (value, { number }) => formatNumber(value as NumberValue, number),
  c: (value, { currency }) => formatCurrency(value as NumberValue, currency),
  d: (value, { date }, format) =>
    formatDate(value as DateValue, format ? { ...date, format } : date) || undefined,
  pn: (value, { personName }) =>
    isRecord(value) ? (formatPersonName(value, personName) ?? "") : undefined,
} satisfies Record<TemplateFormatterType | "", Formatter>;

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

/** Undefined for an unknown type, a value of another one, or a parameter that the caller doesn't offer. */
const fillPlaceholder = (content: string, parameters: object, formats: TemplateFormats) => {
  const { name, path, type = "", format } = parsePlaceholder(content);
  if (!Object.hasOwn(parameters, name) || !Object.hasOwn(formatters, type)) return undefined;
  const value = resolveTemplatePath(path, parameters);
  // Only numbers have something to show in place of a missing one.
  if (isFormatted(value) || (value === "" && !/^[nc]$/.test(type))) return value;
  return formatters[type]?.(value === "" ? undefined : value, formats, format);
};

const fillTemplate = (template: string, parameters: object, formats: TemplateFormats) => {
  let isComplete = true;
  const text = replacePlaceholders(template, (content) => {
    let filled: string | undefined;
    try {
      filled = fillPlaceholder(content, parameters, formats);
    } catch {
      // The value is no number or date.
    }
    isComplete &&= filled !== undefined;
    return filled ?? "";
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
