/*
 * Draws the summary from example records and an example order held in the domain's stores, then
 * checks the start time and the seat line. The seats change in the store after the drawing, so the
 * last steps show that the summary follows the order without being drawn again.
 */
import { cdnClient } from "ulk-domain/media";
import { getOrderShowtimeSeats } from "ulk-domain/order/contents";
import { setOrderSeats } from "ulk-domain/order/seats-and-tickets";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import {
  createExampleShowtime,
  storeExampleRecords,
} from "../../browsing/showtimes/exampleShowtimes.ts";
import { draw } from "../../root/testing/draw.tsx";
import { storeExampleOrder } from "../exampleOrder.ts";
import { showtimeSummaryDefaults } from "./ShowtimeSummary.defaults.ts";
import { ShowtimeSummaryUI } from "./ShowtimeSummaryUI.tsx";

test("the time is the cinema's, and chosen seats are added", async () => {
  cdnClient.update({ wexel: { url: "https://kino.example" } });
  storeExampleRecords();
  storeExampleOrder();
  // 18:30 UTC has to appear as 19:30, the cinema's clock being one hour ahead in December.
  const showtime = createExampleShowtime({ startsAt: "2026-12-22T18:30:00Z" });
  // Read before the order's seats are emptied, as the last step puts all but the first of them
  // back.
  const seats = getOrderShowtimeSeats(showtime.id);
  setOrderSeats(showtime.id, []);
  await draw(<ShowtimeSummaryUI {...showtimeSummaryDefaults} showtime={showtime} />);
  await expect.element(page.getByText("Dec 22, 19:30")).toBeVisible();
  await expect.element(page.getByText("Seats")).not.toBeInTheDocument();
  setOrderSeats(showtime.id, seats.slice(1));
  await expect.element(page.getByText("F7–F8")).toBeVisible();
});
