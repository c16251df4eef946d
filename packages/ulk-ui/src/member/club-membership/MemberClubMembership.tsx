/*
 * Shows a member's club, together with their level if they have one, as a labelled detail.
 * MemberOrSkeleton takes the member from the context, and the inner component then looks up the
 * club and level by ID and fills in the text format. A record that can't be found is reported in
 * place instead of thrown.
 */
import { observer } from "mobx-react-lite";
import { getClub, getClubLevel } from "ulk-domain/member/account";
import type { Member } from "ulk-domain/sales-api/contract";
import { Detail, DetailSkeleton } from "../../basics/detail/Detail.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { MemberOrSkeleton } from "../context/MemberOrSkeleton.tsx";
import { MissingRecord } from "../MissingRecord.tsx";
import {
  memberClubMembershipDefaults,
  memberClubMembershipSchema,
} from "./MemberClubMembership.defaults.ts";
import type { MemberClubMembershipProps } from "./MemberClubMembership.defaults.ts";
import "./MemberClubMembership.css";

const css = cssBlock("wx-member-club-membership");

/**
 * The membership is required here, as the outer component has already ruled out members without
 * one.
 */
interface MembershipProps extends MemberClubMembershipProps {
  membership: Member["clubMembership"];
}

/** Such as "Gold, Lichtkreis", or the club alone for members without a level. */
const Membership = observer(({ membership, displayText }: MembershipProps) => {
  const { clubId, clubLevelId } = membership;
  const i18n = useI18n();
  const club = getClub(clubId);
  // Without the club there is no name to show, so the report replaces the whole detail.
  if (!club) return <MissingRecord reason={`Cannot find club with ID: ${clubId}`} />;

  // Null and undefined both mean that the member has no level. Another value counts as an ID to
  // look up, even an empty one.
  const hasLevel = clubLevelId !== undefined && clubLevelId !== null;
  const level = hasLevel ? getClubLevel(clubLevelId) : undefined;
  const clubName = i18n.translatable(club.name);
  // An unknown level ID still shows the club's name, with the report below it.
  return (
    <div className={css.block()}>
      <Detail
        label={displayText.label}
        content={
          level
            ? i18n.template(displayText.format, {
                clubLevelName: i18n.translatable(level.name),
                clubName,
              })
            : clubName
        }
      />
      {hasLevel && !level && (
        <MissingRecord reason={`Cannot find club level with ID: ${clubLevelId}.`} />
      )}
    </div>
  );
});
Membership.displayName = "Membership";

export const MemberClubMembershipSkeleton = () => (
  <div className={css.block({ skeleton: true })} aria-busy="true">
    <DetailSkeleton />
  </div>
);
MemberClubMembershipSkeleton.displayName = "MemberClubMembershipSkeleton";

/**
 * A loaded member without a club membership gets nothing at all; the skeleton is for a member who
 * is still to come.
 */
export const MemberClubMembership = ({ displayText }: MemberClubMembershipProps) => (
  <MemberOrSkeleton skeleton={<MemberClubMembershipSkeleton />}>
    {({ clubMembership }) =>
      clubMembership ? <Membership membership={clubMembership} displayText={displayText} /> : null
    }
  </MemberOrSkeleton>
);
MemberClubMembership.displayName = "MemberClubMembership";

export const WexelMemberClubMembershipComponent = publicComponent(
  MemberClubMembership,
  memberClubMembershipDefaults,
  memberClubMembershipSchema,
);
