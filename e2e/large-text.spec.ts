/*
 * Checks the layout with text at twice the browser's usual size. Two tests run on both a small
 * upright screen and a low wide one, and ask whether the buttons that matter are wholly in view.
 * The last compares the places of a notification and the focused button.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import { heading } from "./guest.ts";
import {
  acceptTerms,
  button,
  expectHome,
  openOutside,
  openPath,
  openStep,
  signIn,
} from "./phone.ts";

/**
 * The style is added after `goto`, because loading a document discards it. The steps that follow
 * therefore have to move within the app. 32px is twice the default of 16px.
 */
const openWithLargeText = async (page: Page, viewport: { width: number; height: number }) => {
  await page.setViewportSize(viewport);
  await page.goto("/");
  await page.addStyleTag({ content: "html { font-size: 32px !important }" });
};

for (const [place, viewport] of Object.entries({
  "on a small phone": { width: 320, height: 568 },
  "on a phone that lies on its side": { width: 844, height: 390 },
})) {
  test(`with twice the text, a guest pays and answers the question after it ${place}`, async ({
    page,
    chain,
  }) => {
    await openWithLargeText(page, viewport);
    await openStep(page, chain, "payment");
    await acceptTerms(page);
    const popup = await openOutside(page, "Pay by card");
    await popup.getByRole("button", { name: /^Pay €/ }).click();
    // A ratio of 1 asks for the whole button; without it, a visible sliver would be enough.
    await expect(button(page, "No")).toBeInViewport({ ratio: 1 });
    await expect(button(page, "Yes")).toBeInViewport({ ratio: 1 });
    await expect(page.getByRole("heading", { name: /^Would you like/ })).toBeInViewport({
      ratio: 1,
    });
    await button(page, "No").click();
    await expect(heading(page, "Order confirmation")).toBeVisible();
  });

  test(`with twice the text, a long notice leaves the main button in view ${place}`, async ({
    page,
    chain,
  }) => {
    await openWithLargeText(page, viewport);
    await openStep(page, chain, "tickets");
    await expect(button(page, "Decrease quantity, Adult")).toBeVisible();
    await button(page, "Add voucher or card").click();
    await expect(page.getByText(/^You have a ticket for each seat/)).toBeVisible();
    await expect(button(page, "Continue")).toBeInViewport({ ratio: 1 });
  });
}

test.describe(() => {
  // With a clock of its own, a busy machine draws notifications below the tab bar.
  test.use({ isClockSetUp: false });

  test("with twice the text, a notification doesn't cover what has the focus by keyboard", async ({
    page,
    chain,
  }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await page.goto("/");
    await expectHome(page);
    await signIn(page);
    await page.addStyleTag({ content: "html { font-size: 32px !important }" });
    await openPath(page, "/films/ferry");
    // The refusal keeps the film on the list, so the button stays and can keep the focus while the
    // notice is shown.
    await chain.interfere("DELETE members/current/watchlist-films/{filmId}", { status: 400 });
    const remove = page.getByRole("button", { name: /^Remove from watchlist: Last Ferry/ }).last();
    await remove.press("Enter");
    const notice = page.getByText("Still on your watchlist");
    await expect(notice).toBeVisible();
    await expect(remove).toBeFocused();
    await expect
      .poll(async () => {
        // The button's lower edge must not lie below the notice's upper one: a button at 300 that
        // is 48 high needs a notice at 348 or lower. It is polled, as both can still move.
        const [above, below] = [await remove.boundingBox(), await notice.boundingBox()];
        return above!.y + above!.height <= below!.y;
      })
      .toBe(true);
  });
});
