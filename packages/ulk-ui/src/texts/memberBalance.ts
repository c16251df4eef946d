import { getBalanceMonetaryValue } from "ulk-domain/member/account";
import type { BalanceType } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "./I18nFormatter.ts";

interface MemberTexts {
  /** A template with `units` and `unitName`. */
  memberBalanceFormat: string;
  /** For balances whose units have no name. */
  defaultBalanceTypeUnitName: string;
}

/** Such as "1,250 points". */
export const formatMemberBalance = (
  i18n: I18nFormatter,
  texts: MemberTexts,
  units: number,
  { unitName, unitDecimalPlaces }: Pick<BalanceType, "unitName" | "unitDecimalPlaces">,
) =>
  i18n.template(
    texts.memberBalanceFormat,
    { units, unitName: i18n.translatable(unitName) || texts.defaultBalanceTypeUnitName },
    { number: { decimalPrecision: unitDecimalPlaces } },
  );

/** What units are worth, in a template with `monetaryValue`; undefined if they can't pay. */
export const formatBalanceMonetaryValue = (
  i18n: I18nFormatter,
  format: string,
  units: number,
  paymentConversionRate?: number,
) => {
  const monetaryValue = getBalanceMonetaryValue(units, paymentConversionRate);
  return monetaryValue === undefined ? undefined : i18n.template(format, { monetaryValue });
};
