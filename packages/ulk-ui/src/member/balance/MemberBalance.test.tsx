/*
 * Tests the balance in a browser, together with the name, club and card button that share its
 * member context. drawSummary stores the memberships and draws all four for one member. The cases
 * cover a full member, one who lacks most records, and a balance type with and without a
 * conversion rate.
 */
import type { Member } from "ulk-domain/sales-api/contract";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelMemberClubMembershipComponent } from "../club-membership/MemberClubMembership.tsx";
import { MemberComponentContext } from "../context/MemberContextValue.ts";
import { exampleMember, storeExampleMemberships } from "../exampleMember.ts";
import { WexelMemberNameComponent } from "../name/MemberName.tsx";
import { WexelMemberViewCardButtonComponent } from "../view-card-button/MemberViewCardButton.tsx";
import { WexelMemberBalanceComponent } from "./MemberBalance.tsx";

await startCinema();

/**
 * Stores the memberships first, since the components look up their records while drawing. The last
 * argument changes fields of the balance type, such as its paymentConversionRate.
 */
const drawSummary = async (member: Member, balanceConfig = {}, balanceType = {}) => {
  storeExampleMemberships(balanceType);
  await draw(
    <MemberComponentContext value={{ member }}>
      <WexelMemberNameComponent />
      <WexelMemberClubMembershipComponent />
      <WexelMemberBalanceComponent config={balanceConfig} />
      <WexelMemberViewCardButtonComponent />
    </MemberComponentContext>,
  );
};
/**
 * Gives undefined when nothing matches, which is how the tests see that a value was left out.
 */
const textOf = (selector: string) => document.querySelector(selector)?.textContent;

test("a member sees their level, their points and what they are worth, and opens the card", async () => {
  await drawSummary(exampleMember);
  await expect.element(page.getByRole("heading", { name: "Mira Halvorsen" })).toBeVisible();
  await expect.element(page.getByText("Gold, Lichtkreis")).toBeVisible();
  // The units are 1250, and at 0.01 each they are worth 12.50, the secondary value on the next
  // line.
  expect(textOf(".wx-member-balance__primary-value")).toBe("1,250 points");
  expect(textOf(".wx-member-balance__secondary-value")).toBe("$12.50");
  // Only the start is compared, so the test doesn't depend on the date.
  expect(textOf(".wx-member-balance__expiry-details")).toMatch(/^200 points expire on /);

  await page.getByRole("button", { name: "View card" }).click();
  const card = page.getByRole("dialog", { name: "View card" });
  // The number may be in the dialog more than once, and last() narrows the locator to one element.
  await expect.element(card.getByText("7004318826520914", { exact: true }).last()).toBeVisible();
  await card.getByRole("button").click();
  await expect.element(card).not.toBeInTheDocument();
});

test("what a member lacks is left out", async () => {
  // Keeps the expected error out of the test output and records it for the check at the end.
  const log = vi.spyOn(console, "error").mockReturnValue();
  await drawSummary({
    ...exampleMember,
    clubMembership: { clubId: 1, membershipStartDate: "2019-03-14" },
    balances: [],
    cards: [],
  });
  // Waits until drawing is done. The checks below look at the page just once and prove nothing
  // before that.
  await expect.element(page.getByText("Lichtkreis", { exact: true })).toBeVisible();
  expect(document.querySelector(".wx-member-balance")).toBeNull();
  expect(page.getByRole("button").elements()).toEqual([]);
  expect(log.mock.calls.flat().join()).toContain("does not have default balance type configured");
});

test.each([
  { rate: 0.01, values: ["$12.50", "1,250 points"] },
  { rate: undefined, values: ["1,250 points", undefined] },
])("a balance worth $rate a point shows $values if money comes first", async ({ rate, values }) => {
  // Money comes first only if there is a rate. Without one the units move up to the first place
  // and the second stays empty, hence undefined.
  const config = { primaryValue: "MonetaryValue" };
  await drawSummary(exampleMember, config, { paymentConversionRate: rate });
  expect([
    textOf(".wx-member-balance__primary-value"),
    textOf(".wx-member-balance__secondary-value"),
  ]).toEqual(values);
});
