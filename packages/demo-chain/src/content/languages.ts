/*
 * Defines the two languages that brands list in their content; a brand's order of them, not this
 * module, decides which is the default.
 */
import type { BrandLanguage } from "./brand.ts";

const euros = {
  symbol: "€",
  format: "%s%v",
  decimalSeparator: ".",
  thousandsSeparator: ",",
  decimalPrecision: 2,
  nonNumberPlaceholder: "–",
};

/** The languages of the content, with their formats for money and dates. */
export const english: BrandLanguage = {
  tag: "en",
  name: "English",
  currency: euros,
  dateTime: {
    formats: {
      dateLong: "D MMM YYYY",
      dateShort: "D MMM YYYY",
      timeLong: "HH:mm:ss",
      timeShort: "HH:mm",
    },
    isSundayFirstDayOfWeek: false,
  },
  captcha: { type: "CloudflareTurnstile", siteKey: "demo-site" },
};

/**
 * The overrides must follow the spread to take effect. With them 1234.5 reads "1 234,50 €", where
 * the English format gives "€1,234.50".
 */
export const french: BrandLanguage = {
  tag: "fr",
  name: "Français",
  currency: { ...euros, format: "%v %s", decimalSeparator: ",", thousandsSeparator: " " },
  dateTime: {
    formats: {
      dateLong: "D MMM YYYY",
      dateShort: "D MMM YYYY",
      timeLong: "HH:mm:ss",
      timeShort: "HH:mm",
    },
    isSundayFirstDayOfWeek: false,
  },
  captcha: { type: "GoogleRecaptchaV2", siteKey: "demo-site" },
};
