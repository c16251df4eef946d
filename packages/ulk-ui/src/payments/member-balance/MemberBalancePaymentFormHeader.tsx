/*
 * Tells how much of the order the points can pay, or why they can't pay any of it. Heading and
 * description are chosen separately, from the session and the loaded maximum, and both are
 * templates filled with the names of the balance type. It must be drawn after the maximum has been
 * loaded for a member, since a missing maximum counts as a membership without such payments.
 */
import { observer } from "mobx-react-lite";
import { getBalanceMonetaryValue, getBalanceType } from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { getMaximumMemberBalancePayment } from "ulk-domain/order/payments";
import type { BalanceType, MemberBalancePayment } from "ulk-domain/sales-api/contract";
import { Heading } from "../../basics/heading/Heading.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { formatMemberBalance } from "../../texts/memberBalance.ts";
import type { MemberBalancePaymentFormProps } from "./MemberBalancePaymentForm.defaults.ts";

type Texts = MemberBalancePaymentFormProps["displayText"];
type HeaderProps = Pick<MemberBalancePaymentFormProps, "config" | "displayText">;

const css = cssBlock("wx-member-balance-payment-form-header");

/**
 * The order of the checks matters. A guest has no maximum either, and would read that their
 * membership is ineligible if that came first. Likewise 0 available units come before a maximum
 * value of 0, so that an empty balance isn't called ineligible.
 */
const getHeading = (texts: Texts, maximum: MemberBalancePayment | undefined) => {
  if (!isMemberSignedIn()) return texts.paymentPromptHeading;
  if (!maximum) return texts.ineligibleMembershipHeading;
  if (maximum.availableUnits === 0) return texts.noAvailableUnitsHeading;
  return maximum.maximumValue === 0 ? texts.ineligibleBalanceHeading : texts.paymentPromptHeading;
};

/** The text, with its parameters. */
const getDescription = (
  texts: Texts,
  maximum: MemberBalancePayment | undefined,
  balanceType: BalanceType | undefined,
  formatUnits: (units: number) => string,
): [text: string, parameters?: object] => {
  if (!isMemberSignedIn()) return [texts.paymentPromptDescription];
  if (!maximum) return [texts.ineligibleMembershipDescription];
  const { availableUnits, maximumUnits, maximumValue } = maximum;
  // Units and value describe what this order can take, not the whole balance.
  if (maximumValue > 0)
    return [
      texts.maximumPaymentAmountDescription,
      { eligibleUnits: formatUnits(maximumUnits), monetaryValue: maximumValue },
    ];
  // Nothing can be used here, so the text states the whole balance instead: for 300 available
  // units with a maximum value of 0, it names the 300 units and their worth.
  const monetaryValue = getBalanceMonetaryValue(availableUnits, balanceType?.paymentConversionRate);
  return [
    texts.availableBalanceDescription,
    { availableUnits: formatUnits(availableUnits), monetaryValue },
  ];
};

/** How much of the order the member's points can pay, or why they can't. */
export const MemberBalancePaymentFormHeader = observer((props: HeaderProps) => {
  const { config, displayText } = props;
  const { i18n, displayText: globalTexts } = useUlkContext();
  const { member } = globalTexts;
  const maximum = getMaximumMemberBalancePayment();
  // Stays undefined without a maximum, which is valid. A maximum whose balance type is unknown is
  // an error, because its units could not be named or formatted.
  const balanceType = maximum && getBalanceType(maximum.balanceTypeId);
  if (maximum && !balanceType)
    throw new Error(
      `Cannot render MemberBalancePaymentFormHeader. Could not find balance type with ID: '${maximum.balanceTypeId}'`,
    );

  // An empty translation also falls back to the default name, as `||` is used rather than `??`.
  const names = {
    unitName: i18n.translatable(balanceType?.unitName) || member.defaultBalanceTypeUnitName,
    balanceTypeName: i18n.translatable(balanceType?.name) || member.defaultBalanceTypeName,
  };
  // Units are formatted only for a maximum, and its balance type has been checked above. The
  // fallback with 0 decimal places therefore just satisfies the types.
  const [description, parameters] = getDescription(displayText, maximum, balanceType, (units) =>
    formatMemberBalance(i18n, member, units, balanceType ?? { unitDecimalPlaces: 0 }),
  );
  // Without a maximum there are no parameters, and spreading undefined adds nothing to the names.
  return (
    <div className={css.block()}>
      <Heading level={config.headerHeadingLevel} className={css.element("heading")}>
        {i18n.template(getHeading(displayText, maximum), names)}
      </Heading>
      <p className={css.element("content")}>
        {i18n.template(description, { ...names, ...parameters })}
      </p>
    </div>
  );
});
MemberBalancePaymentFormHeader.displayName = "MemberBalancePaymentFormHeader";
