/*
 * Shows one short line of text for a reward: its discount if it has one that can be formatted, or
 * else its cost in points. The discount's type picks a formatter from a table, and the points are
 * formatted with the balance type that the cost refers to. It is an observer, so it renders again
 * when observable data that it read changes, such as a member who arrives later.
 */
import { observer } from "mobx-react-lite";
import { getBalanceType, getMember } from "ulk-domain/member/account";
import { DiscountCalculationType } from "ulk-domain/sales-api/contract";
import type { DiscountCalculation, Reward } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import { formatMemberBalance } from "../../texts/memberBalance.ts";
import { MissingRecord } from "../MissingRecord.tsx";
import type { MemberRewardListProps } from "./MemberRewardList.defaults.ts";
import { useMemberRewardList } from "./MemberRewardListContext.ts";

/**
 * Each formatter gets the whole calculation and picks the one field that belongs to its type.
 */
type DiscountFormatter = (
  discount: DiscountCalculation,
  texts: MemberRewardListProps["displayText"],
  i18n: I18nFormatter,
) => string;

/**
 * Typed as a full Record, so a type added to the enum fails to compile until it has a formatter
 * here.
 */
const discountFormatters: Record<DiscountCalculationType, DiscountFormatter> = {
  // The bare number goes into the template: a `percentageOff` of 20 fills `discount` with 20, and
  // any percent sign has to come from the text.
  [DiscountCalculationType.PercentageOff]: ({ percentageOff }, texts, i18n) =>
    i18n.template(texts.percentageOffDiscountFormat, { discount: percentageOff }),
  // Money is formatted as currency first, because the template only receives the finished string.
  [DiscountCalculationType.PriceOff]: ({ priceOff }, texts, i18n) =>
    i18n.template(texts.priceOffDiscountFormat, { discount: i18n.currency(priceOff) }),
  [DiscountCalculationType.SpecialPrice]: ({ specialPrice }, texts, i18n) =>
    i18n.template(texts.specialPriceDiscountFormat, { price: i18n.currency(specialPrice) }),
};

const css = cssBlock("wx-member-reward-list-reward-cost");

/** What the reward saves, or else how many points it costs. */
export const MemberRewardListRewardCost = observer(({ reward }: { reward: Reward }) => {
  const { displayText } = useMemberRewardList();
  const { i18n, displayText: globalTexts } = useUlkContext();
  const { discountCalculation, balanceCost } = reward;
  // The cast to Partial admits that the data can hold a type that the table lacks. The lookup then
  // gives undefined and the reward falls back to its cost in points.
  const formatDiscount =
    discountCalculation &&
    (discountFormatters as Partial<typeof discountFormatters>)[discountCalculation.type];
  if (formatDiscount)
    return (
      <span className={css.block({ type: "discount" })}>
        {formatDiscount(discountCalculation, displayText, i18n)}
      </span>
    );
  // With neither a usable discount nor a cost there is nothing to say.
  if (!balanceCost) return null;

  const balanceType = getBalanceType(balanceCost.balanceTypeId);
  // Without a member the balance type is not expected yet, so nothing is drawn. With a member it
  // should be there, and its absence is reported with the ID.
  if (!balanceType)
    // It is loaded with the member.
    return getMember() ? (
      <MissingRecord reason={`Cannot find BalanceType with ID: ${balanceCost.balanceTypeId}.`} />
    ) : null;
  return (
    <span className={css.block({ type: "balanceCost" })}>
      {formatMemberBalance(i18n, globalTexts.member, balanceCost.units, balanceType)}
    </span>
  );
});
MemberRewardListRewardCost.displayName = "MemberRewardListRewardCost";
