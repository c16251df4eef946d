import type { BrandLanguage } from "./brand.ts";

const euros = {
  symbol: "€",
  format: "%s%v",
  decimalSeparator: ".",
  thousandsSeparator: ",",
  decimalPrecision: 2,
  nonNumberPlaceholder: "–",
};

/** The languages that guests can read, with the money and the dates of each. */
export const english: BrandLanguage = {
  tag: "en",
  name: "English",
  currency: euros,
  dateTime: {
    formats: {
      dateLong: "D MMMM YYYY",
      // One letter a part: a field for dates must leave room for December the 25th.
      dateShort: "M/D/YYYY",
      timeLong: "HH:mm:ss",
      timeShort: "HH:mm",
    },
    isSundayFirstDayOfWeek: false,
  },
  captcha: { type: "CloudflareTurnstile", siteKey: "demo-site" },
};

export const french: BrandLanguage = {
  tag: "fr",
  name: "Français",
  currency: { ...euros, format: "%v %s", decimalSeparator: ",", thousandsSeparator: " " },
  dateTime: {
    formats: {
      dateLong: "D MMMM YYYY",
      dateShort: "DD/MM/YYYY",
      timeLong: "HH:mm:ss",
      timeShort: "HH:mm",
    },
    isSundayFirstDayOfWeek: false,
  },
  captcha: { type: "GoogleRecaptchaV2", siteKey: "demo-site" },
};
