/*
 * Shows the balance with points first, with money first and while loading, for a member given
 * straight through the context.
 */
import type { Member } from "ulk-domain/sales-api/contract";
import { MemberComponentContext } from "../context/MemberContextValue.ts";
import { exampleMember, storeExampleMemberships } from "../exampleMember.ts";
import { WexelMemberBalanceComponent } from "./MemberBalance.tsx";
import { MemberBalanceSkeleton } from "./MemberBalanceSkeleton.tsx";

// Has to run before anything is drawn, as the balance type is looked up by its id.
storeExampleMemberships();

const draw = (member: Member, config = {}) => (
  <MemberComponentContext value={{ member }}>
    <WexelMemberBalanceComponent config={config} />
  </MemberComponentContext>
);
/**
 * The empty expiries leave out the line about expiring points.
 */
const withoutExpiry = { balanceTypeId: "points", availableUnits: 1250, expiries: [] };

export const memberBalanceExamples = {
  Points: draw(exampleMember),
  "Money first": draw(
    { ...exampleMember, balances: [withoutExpiry] },
    { primaryValue: "MonetaryValue" },
  ),
  Loading: <MemberBalanceSkeleton />,
};
