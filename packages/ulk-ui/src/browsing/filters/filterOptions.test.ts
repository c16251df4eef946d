/*
 * Checks in two tables how an option is labelled and which options a section offers. The records
 * for the labels are stored as the module loads, before any case looks them up by id. The second
 * table works on a section made by hand and needs no records.
 */
import type { FilterKey, FilterValue } from "ulk-domain/filters";
import type { CinemaEvent } from "ulk-domain/sales-api/contract";
import { mergeBrowsingRelatedData } from "ulk-domain/stores";
import { expect, test } from "vitest";
import { defaultGlobalConfig } from "../../frame/settings/defaultGlobalConfig.ts";
import { defaultGlobalDisplayText } from "../../frame/settings/defaultGlobalDisplayText.ts";
import { I18nFormatter } from "../../texts/I18nFormatter.ts";
import { getFilterSectionOptions } from "./filterOptions.ts";
import { getFilterOptionLabel } from "./getFilterOptionLabel.ts";

/**
 * Without a second argument the French text equals the first, so such a name reads the same in
 * either language.
 */
const text = (words: string, french = words) => ({
  text: words,
  translations: [{ languageTag: "fr", text: french }],
});
const subtitled = { id: "omu", name: text("With subtitles", "Sous-titré"), shortName: text("OmU") };
mergeBrowsingRelatedData(
  {
    genres: [{ id: "drama", name: text("Drama", "Drame") }],
    attributes: [{ ...subtitled, description: text(""), displayPriority: 2, isPromoted: false }],
    events: [{ id: "festival", name: text("Short film days") } as CinemaEvent],
  },
  30,
);

const { filter } = defaultGlobalConfig;
const ulk = {
  config: defaultGlobalConfig,
  displayText: defaultGlobalDisplayText,
  i18n: new I18nFormatter("fr", "Orla", defaultGlobalConfig.locale, "Inclusive"),
};
/**
 * Copies each level it changes, so the shared default config stays as it is for the other cases.
 */
const withFullNames = {
  ...ulk,
  config: { ...defaultGlobalConfig, filter: { ...filter, showFullAttributeName: true } },
};

// A case without a fourth entry runs with the default settings. "gone" has no record and so no
// label, while "all" is answered before any lookup.
test.each<[FilterKey, FilterValue, string | undefined, typeof ulk?]>([
  ["genre", "drama", "Drame"],
  ["genre", "all", "All"],
  ["attribute", "omu", "OmU"],
  ["attribute", "omu", "Sous-titré", withFullNames],
  ["event", "festival", "Short film days"],
  ["event", "gone", undefined],
  ["category", "AdvanceBooking", "Advance bookings"],
  ["billingPeriod", 1, "1 month"],
  ["billingPeriod", 3, "3 months"],
  ["billingRecurrence", 0, "Non-recurring"],
  ["billingRecurrence", 1, "Recurring"],
])("the %s %s reads '%s'", (key, value, label, settings = ulk) =>
  expect(getFilterOptionLabel(key, value, settings)).toBe(label),
);

// A star marks a selected option. With only dome allowed, the selected ComingSoon isn't offered,
// so the option for all counts as selected. The last case shows that the setting gives the order
// and that AdvanceBooking, which the section lacks, drops out.
test.each<{ key: FilterKey; settings?: Partial<typeof filter>; all?: boolean; offered: string[] }>([
  { key: "genre", offered: ["NowShowing", "ComingSoon*", "dome"] },
  { key: "genre", all: true, offered: ["all", "NowShowing", "ComingSoon*", "dome"] },
  { key: "attribute", settings: { attributeIds: ["dome"] }, all: true, offered: ["all*", "dome"] },
  { key: "category", offered: ["NowShowing", "ComingSoon*"] },
  {
    key: "category",
    settings: { filmCategories: ["AdvanceBooking", "ComingSoon", "NowShowing"] },
    offered: ["ComingSoon*", "NowShowing"],
  },
])(
  "under $settings the $key section offers $offered",
  ({ key, settings, all = false, offered }) => {
    // The same values serve for every key, as the code under test only compares them.
    const options = ["NowShowing", "ComingSoon", "dome"].map((value) => ({
      value,
      selected: value === "ComingSoon",
    }));
    const section = { options, fixed: [], clearable: true };
    const result = getFilterSectionOptions(section, key, { ...filter, ...settings }, all);
    expect(result.map(({ value, selected }) => `${value}${selected ? "*" : ""}`)).toEqual(offered);
  },
);
