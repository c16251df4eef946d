import type { TranslatableText } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

interface Named {
  name: TranslatableText;
}

/** Compares by code unit, so capitals come first. A record without a name equals every other. */
const compareByTranslatedName = (one: Named, other: Named, i18n: I18nFormatter) => {
  const [name, otherName] = [i18n.translatable(one.name), i18n.translatable(other.name)];
  if (!name || !otherName || name === otherName) return 0;
  return name < otherName ? -1 : 1;
};

export const sortByTranslatedName = <Entity extends Named>(
  list: readonly Entity[],
  i18n: I18nFormatter,
) => list.toSorted((one, other) => compareByTranslatedName(one, other, i18n));
