export { BaseI18nFormatter, ParseType } from "./BaseI18nFormatter.ts";
export { formatCurrency } from "./formatCurrency.ts";
export type { CurrencyFormat } from "./formatCurrency.ts";
export type { TemplateOptions } from "./formatterOptions.ts";
export { I18nFormatter } from "./I18nFormatter.ts";
export type { LocaleSettings } from "./I18nFormatter.ts";
export { templateHasParameter } from "./placeholders.ts";
