/*
 * Draws the member's primary balance in units and, where the balance type has a conversion rate,
 * in money. MemberBalance waits for the member, then looks up the balance and its type, and hands
 * both to MemberBalanceUI, which does the formatting. If either record is missing, MissingRecord
 * logs the reason and nothing is drawn. Texts are filled in two steps: first units and money on
 * their own, then the primary and secondary formats around them.
 */
import { getBalanceType, getPrimaryBalance } from "ulk-domain/member/account";
import type { BalanceType, Member } from "ulk-domain/sales-api/contract";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import { formatBalanceMonetaryValue, formatMemberBalance } from "../../texts/memberBalance.ts";
import { MemberOrSkeleton } from "../context/MemberOrSkeleton.tsx";
import { MissingRecord } from "../MissingRecord.tsx";
import {
  memberBalanceDefaults,
  memberBalanceSchema,
  MemberBalanceValueType,
} from "./MemberBalance.defaults.ts";
import type { MemberBalanceProps } from "./MemberBalance.defaults.ts";
import { MemberBalanceSkeleton } from "./MemberBalanceSkeleton.tsx";
import "./MemberBalance.css";

/**
 * The component's props plus the two records that MemberBalance has found, so the drawing code
 * needs no checks for missing ones.
 */
interface MemberBalanceUIProps extends MemberBalanceProps {
  balance: Member["balances"][number];
  balanceType: BalanceType;
}

const css = cssBlock("wx-member-balance");

const MemberBalanceUI = (props: MemberBalanceUIProps) => {
  const { config, displayText, balance, balanceType } = props;
  const { availableUnits, expiries } = balance;
  const i18n = useI18n();
  const { member } = useDisplayText();
  // Used for the available and the expiring units alike, so both are worded the same way, such as
  // "1,250 points" and "200 points".
  const formatUnits = (units: number) => formatMemberBalance(i18n, member, units, balanceType);

  const units = i18n.template(displayText.availableUnitsFormat, {
    availableUnits: formatUnits(availableUnits),
  });
  // Undefined if the balance type has no conversion rate, as for points that can't pay. With 1250
  // units and a rate of 0.01 it is "$12.50" in the default format.
  const money = formatBalanceMonetaryValue(
    i18n,
    displayText.monetaryValueFormat,
    availableUnits,
    balanceType.paymentConversionRate,
  );
  // Asking for money isn't enough, there must be some: otherwise units stay first whatever the
  // config says.
  const isMoneyFirst =
    money !== undefined && config.primaryValue === MemberBalanceValueType.MonetaryValue;
  // The one that isn't first. Money first gives "$12.50" and then "1,250 points"; without a rate,
  // units are first and this is undefined, so the second text is left out even when
  // showSecondaryValue is on.
  const secondaryValue = isMoneyFirst ? units : money;
  // Just the first entry is shown, so the order of the list matters. A missing or empty list gives
  // undefined, and the line is left out.
  const [expiry] = expiries ?? [];
  return (
    <div className={css.block()}>
      <div className={css.element("values-container")}>
        <DisplayText
          className={css.element("primary-value", { [config.primaryValue]: true })}
          label={i18n.template(displayText.primaryValueFormat, {
            primaryValue: isMoneyFirst ? money : units,
          })}
        />
        {config.showSecondaryValue && secondaryValue !== undefined && (
          <DisplayText
            className={css.element("secondary-value")}
            label={i18n.template(displayText.secondaryValueFormat, { secondaryValue })}
          />
        )}
      </div>
      <DisplayText
        className={css.element("club-name")}
        label={i18n.translatable(balanceType.name)}
      />
      {expiry && (
        <DisplayText
          className={css.element("expiry-details")}
          label={i18n.template(displayText.expiringUnitsFormat, {
            expiringUnits: formatUnits(expiry.units),
            expiresAt: expiry.expiresAt,
          })}
        />
      )}
    </div>
  );
};
MemberBalanceUI.displayName = "MemberBalanceUI";

/** The member's points, what they are worth, and which of them expire next. */
export const MemberBalance = (props: MemberBalanceProps) => (
  <MemberOrSkeleton skeleton={<MemberBalanceSkeleton />}>
    {({ hash, balances }) => {
      const balance = getPrimaryBalance(balances);
      // A member without balances ends here, and the log names them by their hash.
      if (!balance)
        return (
          <MissingRecord reason={`member ${hash} does not have default balance type configured`} />
        );
      // A separate lookup, because the balance carries only the id of its type, while name and
      // rate are in the type.
      const balanceType = getBalanceType(balance.balanceTypeId);
      if (!balanceType)
        return (
          <MissingRecord reason={`No balance type for balanceTypeId: ${balance.balanceTypeId}`} />
        );
      return <MemberBalanceUI {...props} balance={balance} balanceType={balanceType} />;
    }}
  </MemberOrSkeleton>
);
MemberBalance.displayName = "MemberBalance";

/**
 * What apps use: with the defaults passed along, config and texts can be given in part or not at
 * all.
 */
export const WexelMemberBalanceComponent = publicComponent(
  MemberBalance,
  memberBalanceDefaults,
  memberBalanceSchema,
);
