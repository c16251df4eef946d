import { expect, test } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { OrderExpiryCountdownUI } from "./OrderExpiryCountdownUI.tsx";

const barWith = (seconds: number) => (
  <OrderExpiryCountdownUI
    orderExpiry={new Date(Date.now() + seconds * 1000)}
    expiringSoonThresholdInSeconds={120}
    countdownLabelFormat="${minutes}:${seconds}"
    countdownIconName="clock-solid"
  />
);

test("the bar is highlighted in the last two minutes, until the order is extended", async () => {
  const { redraw } = await draw(barWith(120.5));
  const isHighlighted = () =>
    Boolean(document.querySelector(".wx-order-expiry-countdown--expiring-soon"));
  expect(isHighlighted()).toBe(false);
  await expect.poll(isHighlighted, { timeout: 3000 }).toBe(true);
  await redraw(barWith(300));
  await expect.poll(isHighlighted, { timeout: 3000 }).toBe(false);
});
