import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { Member } from "ulk-domain/sales-api/contract";
import { useConfig } from "../../frame/useUlkContext.ts";
import { useMemberContext } from "./MemberContextValue.ts";

interface MemberOrSkeletonProps {
  /** Shown until the member is loaded, if the app uses skeletons. */
  skeleton: ReactNode;
  children: (member: Member) => ReactNode;
}

/** Renders what needs the member of the context. */
export const MemberOrSkeleton = observer(({ skeleton, children }: MemberOrSkeletonProps) => {
  const { member } = useMemberContext();
  const { enableSkeletonLoadingIndicators } = useConfig();
  if (member) return children(member);
  return enableSkeletonLoadingIndicators ? skeleton : null;
});
MemberOrSkeleton.displayName = "MemberOrSkeleton";
