/*
 * Narrows a section's options to what the settings allow and, if asked, puts the option for all in
 * front.
 */
import { FilmFilterKey } from "ulk-domain/filters";
import type { FilterKey, FilterOption, FilterSection } from "ulk-domain/filters";
import type { GlobalConfig } from "../../frame/settings/defaultGlobalConfig.ts";

/** The option that clears its section. */
export const allFilterOptionValue = "all";

const getOfferedOptions = (
  { options }: FilterSection,
  key: FilterKey,
  { attributeIds, filmCategories }: GlobalConfig["filter"],
) => {
  // Going through the setting gives its order to the options and drops categories that the section
  // lacks.
  if (key === FilmFilterKey.Category)
    return filmCategories.flatMap((category) => options.filter(({ value }) => value === category));
  // Values can be numbers, but the ids in the setting are texts.
  if (key === FilmFilterKey.Attribute && attributeIds)
    return options.filter(({ value }) => attributeIds.includes(String(value)));
  return options;
};

/** What a section offers under the app's settings, if wanted with the option for all first. */
export const getFilterSectionOptions = (
  section: FilterSection,
  key: FilterKey,
  settings: GlobalConfig["filter"],
  showAllOption: boolean,
): FilterOption[] => {
  const options = getOfferedOptions(section, key, settings);
  if (!showAllOption) return options;
  // Judged by the offered options alone, so a chosen value that the settings leave out doesn't
  // count.
  const selected = !options.some((option) => option.selected);
  return [{ value: allFilterOptionValue, selected }, ...options];
};
