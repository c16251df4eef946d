/*
 * Defines the runtime checks for the global settings: accessibility texts, assets, display texts
 * and the configuration. The text and asset schemas take their keys from the default objects, so a
 * key added to the defaults is checked without a change here. The configuration schema is written
 * out by hand and brings in the schemas for the seat map, the captcha and the form fields. Values
 * that aren't plain non-empty strings get a check of their own, which replaces the one derived
 * from the defaults.
 */
import { defaultDateFormats } from "ulk-domain/records/dates";
import { FilmCategory, TrailerProvider } from "ulk-domain/sales-api/contract";
import type { Film } from "ulk-domain/sales-api/contract";
import { translatableTextSchema, validators } from "ulk-domain/validation";
import { displayTextValueSchema } from "../propChecks.ts";
import { captchaConfigSchema } from "./captchaConfig.ts";
import { defaultAccessibilityText } from "./defaultAccessibilityText.ts";
import { defaultGlobalAssets } from "./defaultGlobalAssets.ts";
import { defaultGlobalDisplayText } from "./defaultGlobalDisplayText.ts";
import { defaultPlaceholderAssets } from "./defaultPlaceholderAssets.ts";
import type { ImagePlaceholderType } from "./defaultPlaceholderAssets.ts";
import {
  passwordFieldValidationSchema,
  shortTextFieldValidationSchema,
} from "./fieldValidationSchemas.ts";
import { seatPickerConfigSchema, seatPickerDisplayTextSchema } from "./seatPickerSchemas.ts";
import {
  colourSchema,
  currencyFormatSchema,
  friendCodeFormatSchema,
  viewBoxSchema,
} from "./singleChecks.ts";
import { checkEach, textsSchema } from "./textsSchema.ts";

const { array, boolean, fn, nonEmptyString, number, object, objectOf, oneOf, optional, string } =
  validators;

export const accessibilityTextSchema = textsSchema(defaultAccessibilityText);

/**
 * This icon name may be left out, but not be empty when it is given.
 */
export const globalAssetsSchema = textsSchema(defaultGlobalAssets, {
  advanceBookingPeriodNotificationIconName: optional(nonEmptyString),
});

/**
 * The same check is applied to each placeholder type found in the defaults. The cast below is
 * needed because `Object.keys` returns plain strings.
 */
const placeholderAsset = object({ name: nonEmptyString, viewBox: viewBoxSchema });
export const placeholderAssetsSchema = object(
  checkEach(Object.keys(defaultPlaceholderAssets) as ImagePlaceholderType[], placeholderAsset),
);

/** For texts that may also be given in parts. */
const labels = <Name extends string>(...names: Name[]) => checkEach(names, displayTextValueSchema);

/**
 * `textsSchema` reads the keys of one level only, so each nested group is taken out here and gets
 * a schema of its own. The seat picker's texts are absent because their schema is imported.
 */
const {
  failedToLoad,
  film,
  filter,
  form,
  member,
  order,
  price,
  seat,
  security,
  showtime,
  subscription,
  survey,
} = defaultGlobalDisplayText;

/**
 * A new nested group in the defaults needs an entry here; without one, its object would be checked
 * as a non-empty string. Names passed to `labels` swap the string check for one that also takes
 * texts in parts.
 */
export const globalDisplayTextSchema = textsSchema(defaultGlobalDisplayText, {
  failedToLoad: textsSchema(failedToLoad, { message: string() }),
  film: textsSchema(film),
  filter: textsSchema(filter),
  form: textsSchema(form),
  member: textsSchema(member, { friendCodeFormat: friendCodeFormatSchema }),
  order: textsSchema(
    order,
    labels(
      "bookingFeeLabel",
      "includedBookingFeeLabel",
      "nonRefundableBookingFeeLabel",
      "subtotalCostIncludingBookingFeeLabel",
      "tipPercentageLabel",
      "tipPercentageFormat",
      "tipLabel",
      "zeroTipLabel",
    ),
  ),
  price: textsSchema(price),
  seat: textsSchema(seat, labels("placeholderLabel")),
  seatPicker: seatPickerDisplayTextSchema,
  security: textsSchema(security, labels("errorCaptchaRequiredMessage")),
  showtime: textsSchema(showtime),
  subscription: textsSchema(subscription),
  survey: textsSchema(survey),
});

const filmCustomAction = object({
  title: translatableTextSchema,
  message: optional(translatableTextSchema),
  iconName: optional(nonEmptyString),
  href: optional(nonEmptyString),
  onClick: optional(fn<(film: Film) => void>()),
});

/**
 * Spread into the currency schema and used alone for plain numbers, so a new entry is required in
 * both. A precision of 0 is accepted.
 */
const numberFormat = {
  decimalSeparator: nonEmptyString,
  decimalPrecision: number({ min: 0 }),
  thousandsSeparator: nonEmptyString,
  nonNumberPlaceholder: string(),
};

/**
 * Shared by payment cards and subscriptions; a threshold of 0 is rejected.
 */
const monthsBefore = number({ min: 1 });

/**
 * Lists differ in whether they may be empty: `attributeIds` may be missing but needs one item when
 * present, `filmCategories` needs at least one, and `suggestedEmailDomains` has no minimum. The
 * two comment fields reuse the text field check with their own upper limits, so a `maxLength` of
 * 150 passes for `itemComment` but fails for `itemDeliveryComment`.
 */
export const globalConfigSchema = object({
  animation: object({ enableAnimations: boolean() }),
  enableClearableInputField: boolean(),
  enableSkeletonLoadingIndicators: boolean(),
  film: object({
    customActions: objectOf(array({ items: filmCustomAction })),
    showWatchlistButtons: boolean(),
    preferredTrailerProvider: oneOf(TrailerProvider),
  }),
  filter: object({
    attributeIds: optional(array({ items: nonEmptyString, minLength: 1 })),
    showFullAttributeName: boolean(),
    filmCategories: array({ items: oneOf(FilmCategory), minLength: 1 }),
  }),
  form: object({
    enableFloatingInputLabels: boolean(),
    fieldValidation: object({
      password: passwordFieldValidationSchema,
      itemComment: shortTextFieldValidationSchema(200),
      itemDeliveryComment: shortTextFieldValidationSchema(100),
    }),
    suggestedEmailDomains: array({ items: nonEmptyString }),
  }),
  locale: object({
    currency: object({ ...numberFormat, symbol: nonEmptyString, format: currencyFormatSchema }),
    number: object(numberFormat),
    date: object({
      formats: textsSchema(defaultDateFormats),
      ordinalStringFormatter: fn<(value: number) => string>(),
      startWeekOnSunday: boolean(),
    }),
    personName: object({
      formats: array({ items: nonEmptyString, minLength: 1 }),
      listSeparator: nonEmptyString,
    }),
  }),
  member: object({
    paymentCards: object({ expiringSoonThresholdInMonths: monthsBefore }),
    subscriptions: object({
      expiringSoonThresholdInMonths: monthsBefore,
      showThirdPartyPaymentProviderWarning: boolean(),
      showMemberSubscriptionCardMemberPhotos: boolean(),
    }),
  }),
  notification: object({ dismissalTime: number({ min: 0 }) }),
  seating: seatPickerConfigSchema,
  security: object({ captcha: optional(captchaConfigSchema) }),
  showtime: object({ heroAttributeColours: objectOf(colourSchema) }),
});
