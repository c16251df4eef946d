/*
 * Turns an address record into display lines in a fixed order, from the person's name down to the
 * phone number.
 */
import type { CustomerAddress } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

/** An address as on a letter, without empty lines. */
export const getAddressLines = (address: CustomerAddress, i18n: I18nFormatter) => {
  const { name, companyName, line1, suburb, city, state, postCode, country, phoneNumber } = address;
  // Lines of nothing but spaces are dropped too, yet the lines that stay are returned untrimmed.
  return [
    name && i18n.personName(name),
    companyName,
    line1,
    suburb,
    city,
    state,
    postCode,
    country,
    phoneNumber,
  ].filter((line): line is string => Boolean(line?.trim()));
};
