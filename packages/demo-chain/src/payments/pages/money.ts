/*
 * Turns an amount into display text using the currency of the brand's matching language, or of its
 * first language when the tag matches none.
 */
import type { Chain } from "../../chain/chain.ts";
import { brandOf } from "../../content/brandOf.ts";

/** An amount, formatted as in the app. */
export const formatMoney = (chain: Chain, amount: number, languageTag: string) => {
  const { languages } = brandOf(chain);
  const { currency } = languages.find(({ tag }) => tag === languageTag) ?? languages[0]!;
  const [whole = "", decimals] = Math.abs(amount).toFixed(currency.decimalPrecision).split(".");
  // Groups digits from the right, so 1234567 becomes 1,234,567 with a comma.
  const grouped = whole.replaceAll(/\B(?=(\d{3})+$)/g, currency.thousandsSeparator);
  const value = decimals ? grouped + currency.decimalSeparator + decimals : grouped;
  const text = currency.format.replace("%s", currency.symbol).replace("%v", value);
  return amount < 0 ? `−${text}` : text;
};
