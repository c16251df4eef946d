import { Detail, DetailSkeleton } from "../../basics/detail/Detail.tsx";
import { useI18n } from "../../frame/useUlkContext.ts";
import { WithMember } from "../context/WithMember.tsx";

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
    <WithMember skeleton={<MemberMembershipStartDateSkeleton />}>
      {({ clubMembership: { membershipStartDate } }) => (
        <Detail
          className={className}
          label={label}
          content={i18n.template(format, { membershipStartDate })}
        />
      )}
    </WithMember>
  );
};
MemberMembershipStartDate.displayName = "MemberMembershipStartDate";
