/*
 * Lets a signed-in member add two cards in a browser, against the demo cinema: the first is
 * refused and stays, the second brings its ticket and goes. Card picker and ticket picker share
 * one order context, because the focus has to move from one to the other.
 */
import { findShowtime, mira } from "demo-chain/server";
import { signInMember } from "ulk-domain/member/session";
import { getNotifications } from "ulk-domain/notifications";
import { resetDomainStores } from "ulk-domain/stores";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelStandardOrderContextComponent } from "../context/StandardOrderContext.tsx";
import { WexelTicketPickerComponent } from "../tickets/TicketPicker.tsx";
import { WexelMemberTicketRedemptionCardPickerComponent } from "./MemberTicketRedemptionCardPicker.tsx";

const chain = await startCinema();

test("a card adds its ticket and leaves the list, a declined one stays there", async () => {
  // Also what a first attempt has added.
  await chain.startAfresh();
  // The stores live outside the components, so they would keep an order or session from a first
  // attempt even with a fresh server.
  resetDomainStores();
  await signInMember(mira);
  const { showtime } = await findShowtime(chain);
  await draw(
    <WexelStandardOrderContextComponent type="Showtime" showtimeId={showtime.id}>
      <WexelMemberTicketRedemptionCardPickerComponent />
      <WexelTicketPickerComponent />
    </WexelStandardOrderContextComponent>,
  );
  // A locator searches anew at each use, so this follows the list as it shrinks.
  const cards = page.getByRole("listitem");
  const add = (name: string) => cards.filter({ hasText: name }).getByRole("button");
  await expect.element(cards.first()).toHaveTextContent("Mira Halvorsen");

  // Makes the request that adds a card fail with an error code that the picker knows as a refusal.
  await chain.interfere("POST orders/{orderId}/ticket-redemption-cards", { errorCode: 13_000 });
  await add("Aylin").click();
  await expect
    .poll(() => getNotifications()[0])
    .toMatchObject({
      id: "member-ticket-redemption-card-picker-error-card-declined",
      messages: [expect.stringContaining("0930 can't be used for this showtime.")],
    });
  await expect.element(add("Aylin")).toBeDisabled();

  await add("Mira").click();
  await expect
    .element(page.getByRole("spinbutton", { name: "With your subscription, Quantity" }))
    .toHaveValue(1);
  // Expects a single match, so this also shows that Mira's card has left.
  await expect.element(cards).toHaveTextContent("Aylin");
  // The pressed button went with its card, so the focus has moved to the first enabled button of
  // the new ticket.
  await expect
    .element(page.getByRole("button", { name: "Decrease quantity, With your subscription" }))
    .toHaveFocus();
});
