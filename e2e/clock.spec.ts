/*
 * Books a seat while the phone's clock runs two hours ahead and the chain sends no Date header,
 * then pays with a gift card and completes the order inside the app.
 */
import { giftCard } from "../packages/demo-chain/src/controls/guest.ts";
import { expect, test } from "./chain.ts";
import { bookSeat, expectHome, runInApp } from "./phone.ts";

test("a guest books on a phone two hours ahead, though the server hides its time", async ({
  page,
  chain,
}) => {
  await chain.setDateHeader(false);
  await page.clock.setSystemTime(Date.now() + 2 * 3_600_000);
  await page.goto("/");
  await expectHome(page);
  const orderId = await bookSeat(page, chain);
  // Reads the app's own clock, not the phone's. Ten minutes before expiry, a clock two hours ahead
  // would give 10 - 120 = -110. Rounding allows for the seconds that the booking took.
  const minutesLeft = await runInApp(page, ({ stores, now }) => {
    const { expiresAt } = stores.order.data.order!;
    return (Date.parse(expiresAt) - now()) / 60_000;
  });
  expect(Math.round(minutesLeft)).toBe(10);

  const completion = await runInApp(
    page,
    async ({ ulkapiClient }, { id, card }) => {
      const { payments, completion: completions } = ulkapiClient.instance.v1.orders;
      await payments.giftCard.add(id, card);
      return completions.create(id);
    },
    { id: orderId, card: giftCard },
  );
  expect(completion).toMatchObject({ status: "Completed" });
});
