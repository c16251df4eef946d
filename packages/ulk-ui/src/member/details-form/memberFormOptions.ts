/*
 * Builds the pairs of value and text that the gender, genre and site controls offer. Genres and
 * sites come from the loyalty data and give an empty list while there is none.
 */
import { getLoyaltyGenres, getLoyaltySites } from "ulk-domain/member/account";
import { Gender } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

/** The control for the member's gender. */
export const GenderFieldType = { RadioGroup: "RadioGroup", Dropdown: "Dropdown" } as const;
export type GenderFieldType = keyof typeof GenderFieldType;

export interface GenderTexts {
  femaleOptionLabel: string;
  maleOptionLabel: string;
  otherOptionLabel: string;
}

/**
 * `Gender.NotSpecified` is not offered; a member who has it starts without a selection.
 */
export const getGenderOptions = (texts: GenderTexts) => [
  { value: Gender.Female, text: texts.femaleOptionLabel },
  { value: Gender.Male, text: texts.maleOptionLabel },
  { value: Gender.Other, text: texts.otherOptionLabel },
];

export const getGenreOptions = (i18n: I18nFormatter) =>
  (getLoyaltyGenres() ?? []).map(({ id, name }) => ({ value: id, text: i18n.translatable(name) }));

/**
 * `sort` works in place, so `Array.from` makes a copy first to leave the list from
 * `getLoyaltySites` in its order.
 */
export const getPrimarySiteOptions = (i18n: I18nFormatter) =>
  Array.from(getLoyaltySites() ?? [])
    .sort((one, other) => i18n.compareTranslatable(one.name, other.name))
    .map(({ id, name }) => ({ value: id, text: i18n.translatable(name) }));
