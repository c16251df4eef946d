/*
 * Tests the public member card in a real browser page, with the member passed through the context.
 * The cases are the ordinary card, a subscription that has ended, a missing club record and a
 * member without a primary card.
 */
import type { Member } from "ulk-domain/sales-api/contract";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { MemberComponentContext } from "../context/MemberContextValue.ts";
import { exampleMember, storeExampleMemberships } from "../exampleMember.ts";
import { WexelMemberCardComponent } from "./MemberCard.tsx";
import { MemberMembershipStartDate } from "./MemberMembershipStartDate.tsx";

await startCinema();

storeExampleMemberships();

/**
 * Draws a second start date next to the card, in a format of its own. It shows up even when the
 * card doesn't, which gives the last test something to wait for.
 */
const drawCard = (member: Member) =>
  draw(
    <MemberComponentContext value={{ member }}>
      <WexelMemberCardComponent />
      <MemberMembershipStartDate label="Since" format="${membershipStartDate|d|D MMM YYYY}" />
    </MemberComponentContext>,
  );
/**
 * Exact, because "Lichtkreis" would otherwise match "Lichtkreis Duo" too.
 */
const heading = (name: string) => page.getByRole("heading", { name, exact: true });

test("the card has the primary card's number, also as a code", async () => {
  await drawCard(exampleMember);
  await expect.element(page.getByRole("img", { name: "7004318826520914" })).toBeVisible();
  // The number may occur as text more than once, and `last()` settles on one match.
  await expect.element(page.getByText("7004318826520914", { exact: true }).last()).toBeVisible();
  await expect.element(heading("Lichtkreis")).toBeInTheDocument();
  // Comes from the card's default format. The date beside it reads "14 Mar 2019" and can't match.
  await expect.element(page.getByText("14/03/2019")).toBeVisible();
});

test("a subscription that isn't running changes the card, but not its logo", async () => {
  const current = { subscriptionId: "duo" } as NonNullable<Member["subscriptions"]>["current"];
  const card = () => document.querySelector(".wx-member-card--subscription");
  const { unmount } = await drawCard({ ...exampleMember, subscriptions: { current } });
  await expect.element(heading("Lichtkreis Duo")).toBeInTheDocument();
  expect(card()).not.toBeNull();
  // The first card has to go, since `card()` searches the whole document and would still find it.
  await unmount();
  // An empty `subscriptions` object is still truthy, so the card keeps its modifier, while the
  // missing `current` makes the logo fall back to the club.
  await drawCard({ ...exampleMember, subscriptions: {} });
  await expect.element(heading("Lichtkreis")).toBeInTheDocument();
  expect(card()).not.toBeNull();
});

test("a club whose record is missing leaves the card its code", async () => {
  // Keeps expected errors about the missing club out of the test output.
  vi.spyOn(console, "error").mockReturnValue();
  const clubMembership = { ...exampleMember.clubMembership, clubId: 9 };
  await drawCard({ ...exampleMember, clubMembership });
  await expect.element(page.getByRole("img", { name: "7004318826520914" })).toBeVisible();
});

test("members without a primary card have no card to show", async () => {
  await drawCard({ ...exampleMember, cards: [] });
  // Has to come first: `elements()` below doesn't wait, and would find no heading before anything
  // is drawn either.
  await expect.element(page.getByText("14 Mar 2019")).toBeVisible();
  expect(heading("Lichtkreis").elements()).toEqual([]);
});
