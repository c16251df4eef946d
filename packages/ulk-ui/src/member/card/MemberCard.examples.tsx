/*
 * Provides named examples of the member card, each drawn with its own member in the context, so
 * none needs a signed-in member.
 */
import type { ReactNode } from "react";
import type { Member } from "ulk-domain/sales-api/contract";
import { MemberComponentContext } from "../context/MemberContextValue.ts";
import { exampleMember, storeExampleMemberships } from "../exampleMember.ts";
import { WexelMemberCardComponent } from "./MemberCard.tsx";

// Runs on import, so the clubs and subscriptions that the logos look up are stored before an
// example is drawn.
storeExampleMemberships();

/**
 * Long and hyphenated in both parts, to show how the card copes with wrapping.
 */
const name = { givenName: "Maximiliana-Theodora", familyName: "von Hohenlohe-Schillingsfürst" };

/**
 * An undefined member stands for one still loading, which brings up the skeleton.
 */
const asMember = (member: Member | undefined, card: ReactNode) => (
  <MemberComponentContext value={{ member }}>{card}</MemberComponentContext>
);

export const memberCardExamples = {
  "A club's": asMember(exampleMember, <WexelMemberCardComponent />),
  "A long name, and bars for older scanners": asMember(
    {
      ...exampleMember,
      photo: undefined,
      personalDetails: { ...exampleMember.personalDetails, name },
    },
    <WexelMemberCardComponent config={{ barcodeType: "Code128" }} />,
  ),
  "A subscription's": asMember(
    { ...exampleMember, subscriptions: { current: { subscriptionId: "duo" } } } as Member,
    <WexelMemberCardComponent />,
  ),
  "Without a photo": asMember(
    exampleMember,
    <WexelMemberCardComponent config={{ showMemberPhoto: false }} />,
  ),
  Loading: asMember(undefined, <WexelMemberCardComponent />),
};
