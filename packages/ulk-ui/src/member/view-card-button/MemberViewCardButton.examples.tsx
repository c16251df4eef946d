/*
 * Shows the button for an example member, who is supplied through the context, and its loading
 * state.
 */
import { MemberComponentContext } from "../context/MemberContextValue.ts";
import { exampleMember, storeExampleMemberships } from "../exampleMember.ts";
import {
  MemberViewCardButtonSkeleton,
  WexelMemberViewCardButtonComponent,
} from "./MemberViewCardButton.tsx";

// Runs on import, so the example memberships are stored before an example is drawn.
storeExampleMemberships();

export const memberViewCardButtonExamples = {
  "Opens the card": (
    <MemberComponentContext value={{ member: exampleMember }}>
      <WexelMemberViewCardButtonComponent />
    </MemberComponentContext>
  ),
  Loading: <MemberViewCardButtonSkeleton />,
};
