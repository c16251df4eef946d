/** A text with its translations; shown in the current language, else untranslated. */
export interface TranslatableText {
  text: string;
  translations: { languageTag: string; text: string }[];
}

/** Amounts in the currency's main unit. */
export interface MonetaryValue {
  valueIncludingTax: number;
  valueExcludingTax: number;
  tax: number;
}

export interface PersonName {
  givenName: string;
  familyName: string;
  middleName?: string;
}

/** How many there are; an unlimited quantity has no number. */
export interface QuantityValue {
  isUnlimited: boolean;
  value?: number;
}

/** Timestamps with offset; either end may be open. */
export interface DateTimeRange {
  startsAt?: string;
  endsAt?: string;
}

/** A postal address as the member programme and the cinemas keep it. */
export interface Address {
  line1?: string;
  line2?: string;
  suburb?: string;
  city?: string;
  state?: string;
  postCode?: string;
}

export const PhoneNumberType = {
  Home: "Home",
  Mobile: "Mobile",
  Work: "Work",
  Business: "Business",
  Fax: "Fax",
} as const;
export type PhoneNumberType = keyof typeof PhoneNumberType;

export interface PhoneNumber {
  type: PhoneNumberType;
  number: string;
}

export const BookingMode = {
  Paid: "Paid",
  Unpaid: "Unpaid",
  UnpaidConfirmed: "UnpaidConfirmed",
} as const;
export type BookingMode = keyof typeof BookingMode;
