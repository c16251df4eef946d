/*
 * Tests the wallet in a browser against the demo server, from signing in to the notifications that
 * follow a removal. Each test starts from fresh server data and empty stores, then openWallet
 * signs a member in and draws the wallet. The members differ in their subscriptions: one is paid
 * by a card, one is upcoming and one is frozen. Where a test needs a slow, failing or special
 * answer, it sets up interfere before the request is made.
 */
import { aylin, greta, mira } from "demo-chain/server";
import { loadMember, signInMember } from "ulk-domain/member/session";
import { getNotifications } from "ulk-domain/notifications";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelMemberContextComponent } from "../context/MemberContext.tsx";
import { WexelMemberPaymentCardWalletComponent } from "./MemberPaymentCardWallet.tsx";

const chain = await startCinema();

/**
 * The order counts: the member has to be signed in before loading, and the wallet draws nothing
 * while there is no member.
 */
const openWallet = async (
  member: typeof mira,
  props: Parameters<typeof WexelMemberPaymentCardWalletComponent>[0] = {},
) => {
  await signInMember(member);
  await loadMember();
  await draw(
    <WexelMemberContextComponent>
      <WexelMemberPaymentCardWalletComponent {...props} />
    </WexelMemberContextComponent>,
  );
};

// Resets both sides. Otherwise the card removed in one test would be missing in the next, which
// expects three, and the stores would still hold the last member's data.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
});

/**
 * Locators look at the page anew each time they are used, so these can be shared by all tests.
 */
const removeButton = page.getByRole("button", { name: "Remove card" });
const dialog = page.getByRole("dialog");
const answer = (name: string) => dialog.getByRole("button", { name });
/**
 * A button counts as blocked either way, by disabled or by aria-disabled.
 */
const areButtonsBlocked = () =>
  [...document.querySelectorAll<HTMLButtonElement>(".wx-member-payment-card-wallet button")].every(
    (button) => button.disabled || button.ariaDisabled === "true",
  );
/**
 * The last four digits of the cards in the order they are drawn, so it tests sorting as well as
 * removal.
 */
const getDigits = () =>
  [...document.querySelectorAll(".wx-member-payment-card-wallet-card")].map(
    (card) => /Ending in (\d+)/.exec(card.textContent)?.[1],
  );

test("the card that pays the subscription is first and stays; another is removed", async () => {
  await openWallet(mira, { config: { addPaymentCardButton: { show: true } } });
  await expect.element(removeButton.first()).toBeVisible();
  expect(getDigits()).toEqual(["4242", "0187", "7730"]);
  await removeButton.first().click();
  // The subscription's card keeps its remove button, but a click explains why it has to stay
  // instead of asking for confirmation.
  await expect
    .element(dialog)
    .toHaveTextContent(/selected payment method for your .+ subscription/);
  await answer("Ok").click();
  await expect.element(dialog).not.toBeInTheDocument();

  // Slows the answer down, so that there is time to see the blocked buttons and the open dialog.
  await chain.interfere("DELETE members/current/payment-cards/{cardId}", { delay: 3000 });
  // nth counts from 0, so this is the second card, 0187.
  await removeButton.nth(1).click();
  await expect.element(dialog).toHaveTextContent("the card ending in 0187");
  await answer("Remove").click();
  await expect.poll(areButtonsBlocked).toBe(true);
  // Still open during the request; the next line waits until it closes after the answer.
  await expect.element(dialog).toBeVisible();
  await expect.element(dialog).not.toBeInTheDocument();
  expect(getDigits()).toEqual(["4242", "7730"]);
  expect(getNotifications()[0]?.id).toBe(
    "member-payment-card-wallet-success-remove-card-card-0187",
  );
});

test("a removal that fails leaves the card", async () => {
  // The failure is logged, which is expected here and would only clutter the output.
  vi.spyOn(console, "error").mockReturnValue();
  await openWallet(mira);
  await chain.interfere("DELETE members/current/payment-cards/{cardId}", { status: 400 });
  // The third card, 7730. The first one pays the subscription and would open the other dialog.
  await removeButton.nth(2).click();
  await answer("Remove").click();
  await expect.element(dialog).not.toBeInTheDocument();
  expect(getDigits()).toHaveLength(3);
  expect(getNotifications()[0]?.id).toContain("error-remove-card-card-7730");
});

test("a card that will pay the next subscription can't be removed either", async () => {
  await openWallet(aylin);
  // No index is needed as long as this member has a single card; with more, the click would fail
  // for matching several buttons.
  await removeButton.click();
  await expect.element(dialog).toHaveTextContent(/for your upcoming .+ subscription/);
});

test("a frozen subscription is reactivated with an order of its own", async () => {
  const onReactivated = vi.fn();
  // The type is in lower case on purpose: the test expects the label "American Express" all the
  // same. The card also comes without an expiry date.
  const body = {
    cards: [
      {
        id: "one",
        cardDetails: { maskedCardNumber: "**** 1005", type: "american express" },
        isUsedForRecurringSubscriptionBilling: true,
      },
    ],
  };
  // Set up before the wallet opens, because the cards are requested when it is drawn.
  await chain.interfere("GET members/current/payment-cards", { status: 200, body });
  await openWallet(greta, {
    config: { changeSubscriptionPaymentCardButton: { show: true } },
    events: {
      onChangeSubscriptionPaymentCardWithFrozenSubscriptionPromptAcceptButtonClicked: onReactivated,
    },
  });
  await expect.element(page.getByText("American Express")).toBeVisible();
  await page.getByRole("button", { name: "Change subscription payment card" }).click();
  // A digit after the dollar sign shows that the reactivation price was filled in.
  await expect.element(dialog).toHaveTextContent(/you will be immediately charged \$\d/);
  await answer("Reaccept terms").click();
  // Polled because the handler isn't called right with the click. Until then lastCall is
  // undefined, and the match fails and is tried again.
  await expect.poll(() => onReactivated.mock.lastCall?.[0]).toMatchObject({ type: "Subscription" });
});
