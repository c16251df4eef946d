/*
 * Shows since when the member has belonged to their club, in a format that the caller passes as a
 * template. It reads the member from the context, so it also works outside the member card.
 */
import { Detail, DetailSkeleton } from "../../basics/detail/Detail.tsx";
import { useI18n } from "../../frame/useUlkContext.ts";
import { MemberOrSkeleton } from "../context/MemberOrSkeleton.tsx";

interface MemberMembershipStartDateProps {
  label: string;
  /** A template with `membershipStartDate`. */
  format: string;
}

const className = "wx-member-membership-start-date";

export const MemberMembershipStartDateSkeleton = () => <DetailSkeleton className={className} />;
MemberMembershipStartDateSkeleton.displayName = "MemberMembershipStartDateSkeleton";

export const MemberMembershipStartDate = (props: MemberMembershipStartDateProps) => {
  const { label, format } = props;
  const i18n = useI18n();
  return (
    <MemberOrSkeleton skeleton={<MemberMembershipStartDateSkeleton />}>
      {({ clubMembership }) => {
        // Members may lack a club membership, and the empty object lets the date come out
        // undefined instead of throwing. The template is then skipped and the detail gets no
        // content.
        const { membershipStartDate } = clubMembership ?? {};
        return (
          <Detail
            className={className}
            label={label}
            content={membershipStartDate && i18n.template(format, { membershipStartDate })}
          />
        );
      }}
    </MemberOrSkeleton>
  );
};
MemberMembershipStartDate.displayName = "MemberMembershipStartDate";
