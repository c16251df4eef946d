/*
 * Draws the rewards card for a signed-in member, with the server's answer about rewards replaced
 * in each case. The cases check the count in the heading, the names and order of the tiles, and
 * whether the button to the full list is there. Hidden and expired rewards must affect none of
 * these.
 */
import { mira } from "demo-chain/server";
import {
  buildTenantFallbackConfig,
  defaultTenantMobileConfig,
  MobileConfigContext,
} from "nolvi-mobile-core/settings";
import { signInMember } from "ulk-domain/member/session";
import { deepMerge } from "ulk-domain/records";
import { resetDomainStores } from "ulk-domain/stores";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../../ulk-ui/src/root/testing/draw.tsx";
import { startCinema } from "../../../../ulk-ui/src/root/testing/startCinema.ts";
import { MemberRewardsCard } from "./MemberRewardsCard.tsx";

/**
 * Vitest moves `vi.mock` above the imports, so what its factory uses is hoisted too.
 */
const navigateToRewards = vi.hoisted(() => vi.fn());
vi.mock("../../navigation/destinations.ts", () => ({
  useNavigateToRewards: () => navigateToRewards,
  useNavigateAfterSignOut: () => () => {},
}));

const chain = await startCinema();
const memberAccount = {
  rewardsCountHeading: "Rewards: ${itemCount}",
  viewAllRewardsButtonLabel: "View all",
};
const loyalty = { general: { pages: { memberAccount } }, memberRewards: {} };
const config = deepMerge(buildTenantFallbackConfig(defaultTenantMobileConfig), {
  configuration: {
    configuration: { loyalty: { memberRewards: { rewardIdsToHide: ["hidden"] } } },
  },
  texts: { loyalty },
});

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
/**
 * Each id becomes a reward: the first expires in 13.5 days, the second in 12.5 and so on, while
 * "expired" ended a day ago.
 */
const holdRewards = (ids: readonly string[]) =>
  chain.interfere("GET members/current/rewards", {
    status: 200,
    body: {
      memberRewards: ids.map((rewardId, index) => ({
        rewardId,
        // The last one expires first, but was given last.
        instanceNumber: index + 1,
        expiresAt: inDays(rewardId === "expired" ? -1 : 13.5 - index),
        availableQuantity: { isUnlimited: true },
      })),
      relatedData: {
        rewards: ids.map((id) => ({ id, name: { text: id, translations: [] }, restrictions: [] })),
        items: [],
      },
    },
  });

// Of three held, one is hidden and one expired, which leaves 1. Of six, one is hidden, which
// leaves 5: four get tiles, in the order held and not by expiry, and the button appears because
// "tea" has no tile.
test.each([
  { held: [], count: 0, shown: [], hasButton: false },
  { held: ["cake", "hidden", "expired"], count: 1, shown: ["cake"], hasButton: false },
  {
    held: ["cake", "hidden", "sofa", "ticket", "popcorn", "tea"],
    count: 5,
    shown: ["cake", "sofa", "ticket", "popcorn"],
    hasButton: true,
  },
])("of $held a member sees $shown", async ({ held, count, shown, hasButton }) => {
  resetDomainStores();
  await signInMember(mira);
  await holdRewards(held);
  await draw(
    <MobileConfigContext value={config}>
      <MemberRewardsCard />
    </MobileConfigContext>,
  );
  // Waits until the rewards are there: `elements()` below reads the page at once, without
  // retrying.
  await expect.element(page.getByRole("heading", { name: `Rewards: ${count}` })).toBeVisible();
  const names = page
    .getByRole("listitem")
    .elements()
    .map((tile) => tile.textContent);
  // Cuts each tile's text at its first digit, so that only the name is compared.
  expect(names.map((name) => name.replace(/\d.*/, ""))).toEqual(shown);
  expect(page.getByRole("button", { name: "View all" }).elements()).toHaveLength(Number(hasButton));
});
