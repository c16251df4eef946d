/*
 * Shows the primary card's number with a label, or a skeleton while the member is loading. Without
 * a primary card the detail gets undefined as its content.
 */
import { getPrimaryCard } from "ulk-domain/member/account";
import { Detail, DetailSkeleton } from "../../basics/detail/Detail.tsx";
import { MemberOrSkeleton } from "../context/MemberOrSkeleton.tsx";

/**
 * Shared with the skeleton, so both take the same styles.
 */
const className = "wx-member-card-number";

export const MemberCardNumberSkeleton = () => <DetailSkeleton className={className} />;
MemberCardNumberSkeleton.displayName = "MemberCardNumberSkeleton";

export const MemberCardNumber = ({ label }: { label: string }) => (
  <MemberOrSkeleton skeleton={<MemberCardNumberSkeleton />}>
    {({ cards }) => (
      <Detail className={className} label={label} content={getPrimaryCard(cards)?.cardNumber} />
    )}
  </MemberOrSkeleton>
);
MemberCardNumber.displayName = "MemberCardNumber";
