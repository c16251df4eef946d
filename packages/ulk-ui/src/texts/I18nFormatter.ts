import type { TaxMode } from "ulk-domain/configuration";
import type { DisplayTextLabel, DisplayTextPart } from "ulk-domain/notifications";
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { BaseI18nFormatter } from "./BaseI18nFormatter.ts";
import { compareTexts } from "./compareTexts.ts";
import type { NameParts, PersonNameFormat } from "./formatPersonName.ts";
import type { FormatterConfig } from "./formatterConfig.ts";
import type { TemplateOptions } from "./formatterOptions.ts";
import { getStandIn, getWholeStandIn } from "./standIns.ts";
import { splitIntoParts } from "./textParts.ts";

interface LocaleSettings extends Pick<FormatterConfig, "currency" | "number"> {
  date: Omit<FormatterConfig["date"], "ianaTimeZoneName">;
  personName: PersonNameFormat & { listSeparator: string };
}

/** The formatter for components, with the chain's name and the current language. */
export class I18nFormatter extends BaseI18nFormatter {
  readonly cinemaChainName: string;
  readonly personNameListSeparator: string;

  constructor(
    languageTag: string | undefined,
    cinemaChainName: string,
    { currency, number, date, personName }: LocaleSettings,
    taxMode: TaxMode,
  ) {
    super({ languageTag, currency, number, date, personName, monetaryValue: { taxMode } });
    this.cinemaChainName = cinemaChainName;
    this.personNameListSeparator = personName.listSeparator;
  }

  /** `cinemaChainName` is available in every template. A text that the chain's content lacks is empty. */
  override template(text = "", parameters: object = {}, options?: TemplateOptions) {
    const { cinemaChainName } = this;
    // Few templates use it, and copying the parameters takes as long as the rest.
    const isUsed = [text, getStandIn(text)].some((one) => one?.includes("cinemaChainName"));
    return super.template(text, isUsed ? { ...parameters, cinemaChainName } : parameters, options);
  }

  /** Plain texts and undefined are returned unchanged. */
  override translatable(text: TranslatableText | string): string;
  override translatable(text: TranslatableText | string | undefined): string | undefined;
  override translatable(text: TranslatableText | string | undefined) {
    return text && typeof text === "object" ? super.translatable(text) : text;
  }

  /** For sorting by the displayed text. */
  compareTranslatable(one: TranslatableText | string, other: TranslatableText | string) {
    return compareTexts(
      this.translatable(one),
      this.translatable(other),
      this.getTranslatableLanguageTag(),
    );
  }

  personNameList(names: readonly NameParts[]) {
    return names.map((name) => this.personName(name) ?? "").join(this.personNameListSeparator);
  }

  displayTextLabel(label?: DisplayTextLabel, parameters?: object, options?: TemplateOptions) {
    if (!label) return undefined;
    const fill = (part: string | DisplayTextPart) =>
      this.displayTextLabelPart(part, parameters, options);
    const parts = splitIntoParts(label, (text) => {
      const standIn = getWholeStandIn(text);
      // Both read the same only if the text couldn't be filled in: the mark of its parts makes it differ.
      return fill(text) === fill(standIn) ? standIn : text;
    });
    return typeof parts === "string" || "text" in parts ? fill(parts) : parts.map(fill);
  }

  displayTextLabelPart(
    part: string | DisplayTextPart,
    parameters?: object,
    options?: TemplateOptions,
  ) {
    if (typeof part === "string") return this.template(part, parameters, options);
    return { ...part, text: this.template(part.text, parameters, options) };
  }
}
