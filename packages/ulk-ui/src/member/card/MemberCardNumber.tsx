import { getPrimaryCard } from "ulk-domain/member/account";
import { Detail, DetailSkeleton } from "../../basics/detail/Detail.tsx";
import { WithMember } from "../context/WithMember.tsx";

const className = "wx-member-card-number";

export const MemberCardNumberSkeleton = () => <DetailSkeleton className={className} />;
MemberCardNumberSkeleton.displayName = "MemberCardNumberSkeleton";

export const MemberCardNumber = ({ label }: { label: string }) => (
  <WithMember skeleton={<MemberCardNumberSkeleton />}>
    {({ cards }) => (
      <Detail className={className} label={label} content={getPrimaryCard(cards)?.cardNumber} />
    )}
  </WithMember>
);
MemberCardNumber.displayName = "MemberCardNumber";
