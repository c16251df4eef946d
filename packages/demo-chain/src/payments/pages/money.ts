import { orla } from "../../content/orla.ts";

/** An amount as the app writes it in that language. */
export const formatMoney = (amount: number, languageTag: string) => {
  const { currency } = orla.languages.find(({ tag }) => tag === languageTag) ?? orla.languages[0]!;
  const [whole = "", decimals] = Math.abs(amount).toFixed(currency.decimalPrecision).split(".");
  const grouped = whole.replaceAll(/\B(?=(\d{3})+$)/g, currency.thousandsSeparator);
  const value = decimals ? grouped + currency.decimalSeparator + decimals : grouped;
  const text = currency.format.replace("%s", currency.symbol).replace("%v", value);
  return amount < 0 ? `−${text}` : text;
};
