/*
 * Shows the club membership display with a member put straight into the context, and its skeleton.
 */
import { MemberComponentContext } from "../context/MemberContextValue.ts";
import { exampleMember, storeExampleMemberships } from "../exampleMember.ts";
import {
  MemberClubMembershipSkeleton,
  WexelMemberClubMembershipComponent,
} from "./MemberClubMembership.tsx";

// Runs on import, before an example renders, because the component looks clubs up by ID.
storeExampleMemberships();

export const memberClubMembershipExamples = {
  "With a level": (
    <MemberComponentContext value={{ member: exampleMember }}>
      <WexelMemberClubMembershipComponent />
    </MemberComponentContext>
  ),
  Loading: <MemberClubMembershipSkeleton />,
};
