/*
 * Turns the IDs in a member's records into translated names. An ID without a record throws an
 * error that quotes it, so a missing club or subscription can't pass for one without a name.
 */
import { getClub, getSubscription } from "ulk-domain/member/account";
import type { Member, MemberSubscription } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

export const getClubName = ({ clubId }: Member["clubMembership"], i18n: I18nFormatter) => {
  const club = getClub(clubId);
  if (!club) throw new Error(`Cannot find club with ID: ${clubId}`);
  return i18n.translatable(club.name);
};

export const getSubscriptionName = (
  { subscriptionId }: MemberSubscription,
  i18n: I18nFormatter,
) => {
  const subscription = getSubscription(subscriptionId);
  if (!subscription) throw new Error(`Cannot find subscription with ID: ${subscriptionId}`);
  return i18n.translatable(subscription.name);
};
