/*
 * Tests the reward list in a real browser page against the demo chain's server, from sign-in to
 * the drawn tiles and the dialog. Some tests use the chain's own rewards, others replace the
 * response of the rewards request. Most checks compare a tile's whole text, which shows the order
 * and the chosen tag at once.
 */
import { mira } from "demo-chain/server";
import { signInMember } from "ulk-domain/member/session";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelMemberRewardListComponent } from "./MemberRewardList.tsx";

/**
 * One server is started for the whole file, which is why its state is reset before each test.
 */
const chain = await startCinema();
const operation = "GET members/current/rewards";
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

// The order matters: signing in must come last, since resetting the stores afterwards would drop
// the session again.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  await signInMember(mira);
});

/**
 * `textContent` joins the parts of a tile without spaces, so a name runs straight into its tag, as
 * in "popcorn3 days left".
 */
const getTiles = () =>
  page
    .getByRole("listitem")
    .elements()
    .map((tile) => tile.querySelector("button")?.textContent);
const tile = (name: string) => page.getByRole("button", { name });
const dialog = page.getByRole("dialog");

test("rewards are listed by urgency, and the last one leads on", async () => {
  const onActionButtonClicked = vi.fn();
  await draw(
    <WexelMemberRewardListComponent
      config={{ actionButton: { show: true, mode: "ListItem" } }}
      events={{ onActionButtonClicked }}
    />,
  );
  // `getTiles` reads the page once and doesn't wait, so the rewards must have been drawn before it
  // is called.
  await expect.element(tile("Popcorn, any size")).toBeVisible();
  expect(getTiles()).toEqual([
    "Any film, Monday to Thursday3 days leftNow $7.00",
    "Popcorn, any size9 days left50% off",
    "A ticket on the house1 remainingNow $0.00",
    "Birthday cake in the foyer2 remaining300 points",
    "Bring a friend for half the price3 remaining50% off",
    "Preview nights",
    "Rhabarberschorle, naturtrüb$2.00 off",
    "See all rewards",
  ]);
  await tile("See all rewards").click();
  expect(onActionButtonClicked).toHaveBeenCalledOnce();
});

test("those that expire come first, by their days and then by what is left", async () => {
  // Keeps the expected error out of the output and records it for the check at the end.
  const log = vi.spyOn(console, "error").mockReturnValue();
  // Without `days` the reward never expires, and without `value` its quantity is unlimited.
  const create = (rewardId: string, days?: number, value?: number) => ({
    rewardId,
    instanceNumber: 1,
    expiresAt: days && inDays(days),
    availableQuantity: { isUnlimited: value === undefined, value },
  });
  // "unknown" is left out on purpose: the member holds it, but no reward record comes with it.
  const ids = ["cake", "sofa", "ticket", "popcorn", "old"];
  await chain.interfere(operation, {
    status: 200,
    body: {
      memberRewards: [
        create("cake", undefined, 1),
        create("unknown", 1),
        create("popcorn", 3.1),
        create("sofa", 3.8, 5),
        create("ticket", 2.5),
        create("old", -1),
      ],
      relatedData: {
        rewards: ids.map((id) => ({ id, name: { text: id, translations: [] }, restrictions: [] })),
        items: [],
      },
    },
  });
  await draw(<WexelMemberRewardListComponent />);
  await expect.element(tile("popcorn")).toBeVisible();
  // Days count in full: 2.5 gives 2, while 3.8 and 3.1 both give 3. In that tie sofa, with 5 left,
  // goes before the unlimited popcorn, although popcorn expires sooner. Cake has no deadline and
  // comes last; "old" has expired and is gone.
  expect(getTiles()).toEqual([
    "ticket2 days left",
    "sofa3 days left",
    "popcorn3 days left",
    "cake1 remaining",
  ]);
  expect(log.mock.calls.flat().join()).toContain("No reward found with rewardId 'unknown'.");
});

test("a reward's details have both limits, and a button if it is ordered with a film", async () => {
  const onModalActionButtonClicked = vi.fn();
  await draw(<WexelMemberRewardListComponent events={{ onModalActionButtonClicked }} />);
  // This tile shows only its days, as the first test checks, whereas the dialog shows the quantity
  // and the date as well.
  await tile("Popcorn, any size").click();
  await expect.element(dialog.getByText("2 remaining")).toBeVisible();
  await expect.element(dialog.getByText(/^Expires \w+ \d+, \d{4}$/)).toBeVisible();
  await dialog.getByRole("button", { name: "View showtimes" }).click();
  expect(onModalActionButtonClicked.mock.lastCall?.[0]).toMatchObject({ id: "half-price-snack" });
  await expect.element(dialog).not.toBeInTheDocument();

  await tile("Birthday cake in the foyer").click();
  await expect.element(dialog.getByText(/^A cake for eight/)).toBeVisible();
  // The dialog is already open at this point, so an empty result means that there is no button,
  // not that it has yet to appear.
  expect(dialog.getByRole("button", { name: "View showtimes" }).elements()).toEqual([]);
});

test("a member without rewards is told so, and a failure can be retried", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  await chain.interfere(operation, { status: 500 });
  // The filter empties the list, so once the retry succeeds the message for no rewards appears
  // even though the chain has some.
  await draw(<WexelMemberRewardListComponent config={{ rewardFilterFn: () => [] }} />);
  await expect.element(page.getByRole("alert")).toHaveTextContent("try loading rewards again");
  await page.getByRole("button").click();
  await expect.element(page.getByText("There are currently no rewards")).toBeVisible();
});
