import { now } from "../../records/now.ts";
import type { MemberPaymentCard } from "../../sales-api/contract/member-account.ts";

export const MemberPaymentCardStatus = {
  Active: "Active",
  ExpiringSoon: "ExpiringSoon",
  Expired: "Expired",
} as const;
export type MemberPaymentCardStatus = keyof typeof MemberPaymentCardStatus;

const monthsOfYear = 12;

/** A card can be used until the end of its month. With a threshold of 1, it expires soon from its start. */
export const getPaymentCardStatus = (
  { expiryMonth, expiryYear }: MemberPaymentCard["cardDetails"],
  expiringSoonThresholdInMonths: number,
): MemberPaymentCardStatus => {
  if (!expiryMonth || !expiryYear) return MemberPaymentCardStatus.Active;
  const today = new Date(now());
  const year = expiryYear < 100 ? 2000 + expiryYear : expiryYear;
  const monthsLeft =
    monthsOfYear * (year - today.getFullYear()) + expiryMonth - (today.getMonth() + 1);
  if (monthsLeft < 0) return MemberPaymentCardStatus.Expired;
  return monthsLeft < expiringSoonThresholdInMonths
    ? MemberPaymentCardStatus.ExpiringSoon
    : MemberPaymentCardStatus.Active;
};

/** Fewer if the number ends with fewer, and none if it ends with something else. */
export const getCardLastFourDigits = ({ maskedCardNumber }: MemberPaymentCard["cardDetails"]) =>
  /\d{1,4}$/.exec(maskedCardNumber)?.[0] ?? "";
