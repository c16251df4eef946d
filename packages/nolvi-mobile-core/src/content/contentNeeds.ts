/*
 * Tells, for each dotted path into the chain's content, what a value or list entry there needs to
 * be usable. The small checks at the top answer true or false and never throw, and the two tables
 * combine them into needs: one check, a record of checks by field, or a list of alternatives.
 * `leaveOutUnusable` takes such a table in its written order, and each path works on the result of
 * the one before. So where a list and one inside it both have a path, their order decides which is
 * sifted first.
 */
import {
  CmsBarcodeType,
  CredentialForm,
  DefaultPageMobile,
  FilmThumbnail,
  RadiusStyle,
  ThemeButtonType,
  ThemeModeType,
} from "../defaults/vocabulary.ts";
import type { Need } from "./leaveOutUnusable.ts";

/**
 * An empty string counts as missing, so a field that an editor has emptied fails just as an absent
 * one does.
 */
const isText = (value: unknown): value is string => typeof value === "string" && value !== "";

/**
 * In a list of alternatives this ties the other fields to the kind: an entry of type "Film" with
 * an image but no filmId fits neither carousel need and is dropped.
 */
const is = (kind: string) => (value: unknown) => value === kind;
/**
 * Compares with the values of the record, not with its keys, and exactly: another case or a stray
 * space makes a name unusable.
 */
const isOneOf = (names: Readonly<Record<string, string>>) => (value: unknown) =>
  Object.values<unknown>(names).includes(value);

/** Whether the text can be read, which throws if not. */
const isReadable = (read: (text: string) => unknown) => (value: unknown) => {
  try {
    // The text check comes first because `new RegExp(undefined)` and `new RegExp("")` don't throw
    // but give a pattern that matches everything.
    return isText(value) && Boolean(read(value));
  } catch {
    // An error that got out of here would end the sifting of the whole content, not just drop this
    // value.
    return false;
  }
};
/**
 * "[a-z" throws for its open bracket and is unusable, while "^[a-z]+$" passes. The text is read
 * without flags.
 */
const isPattern = isReadable((text) => new RegExp(text));
/**
 * Checks the form of a tag, not whether such a language exists: "fr-CA" passes, "fr_CA" throws a
 * RangeError and fails.
 */
const isLanguageTag = isReadable((text) => new Intl.Locale(text));

/** In digits, as the app computes other colours from it. */
const isColor = (value: unknown) =>
  isText(value) && /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.test(value);

/** A limit of 0, as of a field that was emptied, would let nobody enter anything. */
const isLimit = (value: unknown) => Number.isInteger(value) && Number(value) > 0;
const isSwitch = (value: unknown) => typeof value === "boolean";
const isPriceFormat = (value: unknown) => isText(value) && value.includes("%v");
/**
 * `includes` converts nothing, so 2 passes but "2" and 2.5 don't. The cast is for the type checker
 * alone.
 */
const isPrecision = (value: unknown) => [0, 1, 2, 3, 4].includes(value as number);

/**
 * These beginnings of paths are split at each dot later, so no single name in them may contain
 * one. A `*` goes through the entries of a list as well as the fields of a record.
 */
const variant = "configuration.languageVariantConfiguration.*";
const pages = `${variant}.standardPages`;
const customerForm = "configuration.transaction.customerDetails.customerDetailsForm";
const loyalty = "configuration.loyalty";
const theme = "themes.allAssetsAndThemes.*.theme";
const colors = `${theme}.modes.*.colorScheme`;

/**
 * What each entry of a list in the chain's configuration needs to be shown, and each single value that could keep the
 * app from working. An editor's slip takes away what it is in, and nothing else. `*` stands for any name or entry.
 */
export const configurationNeeds: Record<string, Need> = {
  "featureSet.features": { name: isText },
  "languages.allLanguageTags": isLanguageTag,
  "languages.primaryLanguageTag": isLanguageTag,

  [`${variant}.shared.initial.localisation.languages`]: { languageTag: isLanguageTag },
  [`${variant}.shared.initial.localisation.currency.format`]: isPriceFormat,
  [`${variant}.shared.initial.localisation.currency.decimalPrecision`]: isPrecision,
  [`${variant}.shared.initial.localisation.currency.decimalSeparator`]: isText,
  [`${variant}.shared.initial.localisation.dateTime.formats.*`]: isText,
  [`${variant}.shared.browsing.filmThumbnailMediaType`]: isOneOf(FilmThumbnail),
  [`${variant}.shared.navigation.items`]: [
    { type: is("DefaultPage"), page: isOneOf(DefaultPageMobile) },
    { type: is("External"), link: { href: isText, text: isText } },
  ],
  [`${pages}.home.heroBanner.carouselItems`]: [
    { type: is("Film"), filmId: isText },
    { type: is("Image"), image: isText },
  ],
  [`${pages}.siteDetails`]: { id: isText },
  [`${pages}.siteDetails.*.content.rows`]: { areas: Array.isArray },
  [`${pages}.siteDetails.*.content.rows.*.areas`]: { contents: Array.isArray },
  [`${pages}.siteDetails.*.content.rows.*.areas.*.contents`]: [
    { htmlContent: isText },
    { url: isText },
  ],

  [`${customerForm}.sections`]: { fields: Array.isArray },
  [`${customerForm}.fields.*.format`]: isPattern,
  [`${customerForm}.fields.*.maxLength`]: isLimit,
  "configuration.livingTicket.barcodeType": isOneOf(CmsBarcodeType),
  "configuration.tickets.maximumAllowedTicketsInAnOrder": isLimit,
  "configuration.transaction.maximumAllowedItemsInAnOrder": isLimit,
  [`${loyalty}.memberCardBarcodeType`]: isOneOf(CmsBarcodeType),
  [`${loyalty}.signIn.isRequired`]: isSwitch,
  [`${loyalty}.*.*.sections`]: {},
  [`${loyalty}.*.*.fields.*.format`]: isPattern,
  [`${loyalty}.*.*.fields.*.maxLength`]: isLimit,
  [`${loyalty}.signUp`]: { clubId: Number.isFinite, signUpForm: { sections: Array.isArray } },
  [`${loyalty}.memberDetails.enabledCredentialForms`]: isOneOf(CredentialForm),
  [`${loyalty}.passwordRules.*.translations`]: { languageTag: isText },
  [`${loyalty}.passwordRules`]: { text: isText, regex: isPattern },

  [`${theme}.radiusStyle`]: isOneOf(RadiusStyle),
  [`${theme}.buttons`]: { type: isOneOf(ThemeButtonType) },
  [`${theme}.seatMapRules`]: {},
  [`${theme}.modes`]: { type: isOneOf(ThemeModeType) },
  [`${colors}.primary`]: isColor,
  [`${colors}.secondary`]: isColor,
  [`${colors}.accent`]: isColor,
  [`${colors}.notification.*`]: isColor,
  [`${colors}.buttons`]: { type: isOneOf(ThemeButtonType) },
  [`${colors}.heroAttributes`]: { id: isText, color: isText },
};

/** What the entries of a theme's fonts and icons need. */
export const assetNeeds: Record<string, Need> = {
  fonts: { family: isText, fontFaces: Array.isArray },
  "fonts.*.fontFaces": { source: isText },
  customIcons: { name: isText, content: isText },
};
