import { getClubLevel } from "ulk-domain/member/account";
import type { Member } from "ulk-domain/sales-api/contract";
import { Detail, DetailSkeleton } from "../../basics/detail/Detail.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import { getClubName } from "../card/membershipNames.ts";
import { MemberOrSkeleton } from "../context/MemberOrSkeleton.tsx";
import {
  memberClubMembershipDefaults,
  memberClubMembershipSchema,
} from "./MemberClubMembership.defaults.ts";
import type { MemberClubMembershipProps } from "./MemberClubMembership.defaults.ts";
import "./MemberClubMembership.css";

const css = cssBlock("wx-member-club-membership");

/** Such as "Gold, Lichtkreis", or the club alone for members without a level. */
const getMembershipName = (
  membership: Member["clubMembership"],
  format: string,
  i18n: I18nFormatter,
) => {
  const { clubLevelId } = membership;
  const clubName = getClubName(membership, i18n);
  if (clubLevelId === undefined || clubLevelId === null) return clubName;
  const clubLevel = getClubLevel(clubLevelId);
  if (!clubLevel) throw new Error(`Cannot find club level with ID: ${clubLevelId}.`);
  return i18n.template(format, { clubLevelName: i18n.translatable(clubLevel.name), clubName });
};

export const MemberClubMembershipSkeleton = () => (
  <div className={css.block({ skeleton: true })} aria-busy="true">
    <DetailSkeleton />
  </div>
);
MemberClubMembershipSkeleton.displayName = "MemberClubMembershipSkeleton";

export const MemberClubMembership = ({ displayText }: MemberClubMembershipProps) => {
  const i18n = useI18n();
  return (
    <MemberOrSkeleton skeleton={<MemberClubMembershipSkeleton />}>
      {({ clubMembership }) =>
        clubMembership ? (
          <div className={css.block()}>
            <Detail
              label={displayText.label}
              content={getMembershipName(clubMembership, displayText.format, i18n)}
            />
          </div>
        ) : null
      }
    </MemberOrSkeleton>
  );
};
MemberClubMembership.displayName = "MemberClubMembership";

export const WexelMemberClubMembershipComponent = publicComponent(
  MemberClubMembership,
  memberClubMembershipDefaults,
  memberClubMembershipSchema,
);
