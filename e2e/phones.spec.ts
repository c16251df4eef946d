/*
 * Plays two stories of a phone in a browser. The first runs once per system: becomePhone has to
 * come before the first goto, since its script only takes effect with a page load, and the
 * browser's storage then carries the reminder over a restart to the ticket. The second gives the
 * page safe area insets and searches the document for what is drawn under them.
 */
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
    // Closing the view unpaid reaches the app as viewDismissed, and the same button must then work
    // again for the second, paid try.
    await (await openOutside(page, "Pay by card")).close();
    await (await openOutside(page, "Pay by card")).getByRole("button", { name: /^Pay €/ }).click();
    await button(page, "Yes").click();
    await expect(heading(page, "Order confirmation")).toBeVisible();

    // The app replaces them now and then, so they may be gone the next moment.
    let reminders = "";
    const readReminders = async () =>
      (reminders = await page.evaluate(() => localStorage.getItem("reminders") ?? ""));
    // Each poll also keeps what it read, so the text that contained the order is the one used
    // below.
    await expect.poll(readReminders).toContain(orderId);
    // The bridge hands this over when the restarted app adds its listener, so it must be stored
    // before the restart.
    await page.evaluate(
      (reminder) => localStorage.setItem("tapped-reminder", reminder),
      JSON.stringify(JSON.parse(reminders)[0]),
    );
    await restart(page);
    await expect(page).toHaveURL(new RegExp(`/order/${orderId}/Browsing`));
  });

test("the camera of a phone on its side covers no text and no icon", async ({ page, chain }) => {
  const covered = 47;
  await page.setViewportSize({ width: 844, height: 390 });
  const session = await page.context().newCDPSession(page);
  const insets = { left: covered, right: covered, bottom: 21 };
  await session.send("Emulation.setSafeAreaInsetsOverride", { insets });
  const findCovered = () =>
    page.evaluate((width) => {
      // With 47 of 844 pixels covered on both sides, 47 to 797 is free: a box from 40 to 120
      // counts as covered. Boxes up to one pixel wide are ignored.
      const isCovered = ({ left, right }: DOMRect) =>
        right > left + 1 && (left < width || right > innerWidth - width);
      const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      const range = document.createRange();
      const found = [...document.querySelectorAll("svg, input")].filter((element) =>
        isCovered(element.getBoundingClientRect()),
      );
      while (texts.nextNode()) {
        // A text node has no box of its own, but a range around it gives one for each line.
        range.selectNodeContents(texts.currentNode);
        if ([...range.getClientRects()].some(isCovered))
          found.push(texts.currentNode.parentElement!);
      }
      // What scrolls sideways goes on to the edge, and some texts are only read out.
      return found
        .filter((element) => !element.closest(".wx-tabs, .wx-carousel, .wx-visually-hidden"))
        .map((element) => element.outerHTML);
    }, covered);
  await page.goto("/");
  await expectHome(page);
  await button(page, "Films").click();
  await expect(page.getByText("Last Ferry to Sandholm").last()).toBeVisible();
  expect(await findCovered()).toEqual([]);
  await openStep(page, chain, "payment");
  await acceptTerms(page);
  expect(await findCovered()).toEqual([]);
});
