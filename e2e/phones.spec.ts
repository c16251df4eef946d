import { expect, test } from "./chain.ts";
import { heading } from "./guest.ts";
import { acceptTerms, button, expectHome, openOutside, openStep, restart } from "./phone.ts";
import { becomePhone } from "./phoneBridge.ts";

for (const system of ["android", "ios"] as const)
  test(`a guest pays in the view of a phone, whose reminder opens the ticket: ${system}`, async ({
    page,
    chain,
  }) => {
    test.slow();
    await becomePhone(page, system);
    await page.goto("/");
    await expectHome(page);
    const orderId = await openStep(page, chain, "payment");
    await acceptTerms(page);
    await (await openOutside(page, "Pay by card")).close();
    await (await openOutside(page, "Pay by card")).getByRole("button", { name: /^Pay €/ }).click();
    await button(page, "Yes").click();
    await expect(heading(page, "Order confirmation")).toBeVisible();

    // The app replaces them now and then, so they may be gone the next moment.
    let reminders = "";
    const readReminders = async () =>
      (reminders = await page.evaluate(() => localStorage.getItem("reminders") ?? ""));
    await expect.poll(readReminders).toContain(orderId);
    await page.evaluate(
      (reminder) => localStorage.setItem("tapped-reminder", reminder),
      JSON.stringify(JSON.parse(reminders)[0]),
    );
    await restart(page);
    await expect(page).toHaveURL(new RegExp(`/order/${orderId}/Browsing`));
  });
