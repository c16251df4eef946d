/*
 * Shows the logo for the member's current subscription, or else for their club, as a heading. The
 * image address is built from the id alone, so it doesn't depend on the record. The record
 * supplies the name, which is hidden visually but gives the heading its text.
 */
import { observer } from "mobx-react-lite";
import { cdnClient } from "ulk-domain/media";
import { getClub, getSubscription } from "ulk-domain/member/account";
import type { Member } from "ulk-domain/sales-api/contract";
import { Heading } from "../../basics/heading/Heading.tsx";
import { Image } from "../../basics/image/Image.tsx";
import { VisuallyHidden } from "../../basics/visually-hidden/VisuallyHidden.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import { MissingRecord } from "../MissingRecord.tsx";
import type { MemberCardProps } from "./MemberCard.defaults.ts";

interface MemberCardLogoProps {
  member: Member;
  headingLevel: HeadingLevel;
  cdnOptions: MemberCardProps["cdnOptions"];
}

const css = cssBlock("wx-member-card-logo");

/** The logo of the member's subscription, or without one that of their club. */
export const MemberCardLogo = observer((props: MemberCardLogoProps) => {
  const { member, headingLevel, cdnOptions } = props;
  const { clubMembership } = member;
  const subscription = member.subscriptions?.current;
  const i18n = useI18n();
  const { loyaltySubscription, loyaltyClub } = cdnClient.instance;
  // Has to follow the hook above, which must run on each render. Past this line, a member without
  // a subscription is sure to have a club membership, so `clubId` can be read below.
  if (!subscription && !clubMembership) return null;
  // May find nothing, for instance when the id has no stored record. The name is then replaced by
  // `MissingRecord` with the id in its reason, and the rest of the card stays.
  const membership = subscription
    ? getSubscription(subscription.subscriptionId)
    : getClub(clubMembership.clubId);
  // The image has an empty `alt` because the hidden name already says the same, and screen readers
  // would otherwise read it twice.
  return (
    <Heading level={headingLevel} className={css.block()}>
      <Image
        className={css.element("image")}
        src={
          subscription
            ? loyaltySubscription(subscription.subscriptionId).image(cdnOptions.subscriptionLogo)
            : loyaltyClub(clubMembership.clubId).image(cdnOptions.clubLogo)
        }
        alt=""
      />
      {membership ? (
        <VisuallyHidden as="span">{i18n.translatable(membership.name)}</VisuallyHidden>
      ) : (
        <MissingRecord
          reason={
            subscription
              ? `Cannot find subscription with ID: ${subscription.subscriptionId}`
              : `Cannot find club with ID: ${clubMembership.clubId}`
          }
        />
      )}
    </Heading>
  );
});
MemberCardLogo.displayName = "MemberCardLogo";
