import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import { acceptTerms, button, openStep } from "./phone.ts";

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
    const [popup] = await Promise.all([
      page.waitForEvent("popup"),
      button(page, "Pay by card").click(),
    ]);
    await popup.getByRole("button", { name: /^Pay €/ }).click();
    await expect(button(page, "No")).toBeInViewport({ ratio: 1 });
    await expect(button(page, "Yes")).toBeInViewport({ ratio: 1 });
    await expect(page.getByRole("heading", { name: /^Would you like/ })).toBeInViewport({
      ratio: 1,
    });
    await button(page, "No").click();
    await expect(page.getByRole("heading", { name: "Order confirmation" })).toBeVisible();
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
