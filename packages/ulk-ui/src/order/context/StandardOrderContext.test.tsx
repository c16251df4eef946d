/*
 * Tests the order context in a browser, against a demo cinema whose answers some tests replace.
 * `Steps` draws the component for a showtime, and `Step` below it prints part of the context's
 * value, so that the tests can read from the page what was loaded. They cover a failed load, an
 * order for something else, and showtimes that aren't open yet or not for this guest.
 */
import { aylin, findShowtime } from "demo-chain/server";
import { signInMember } from "ulk-domain/member/session";
import {
  abandonOrder,
  createStandardOrder,
  hasOrder,
  setOrderBookingMode,
} from "ulk-domain/order/lifecycle";
import type { ShowtimeResponse } from "ulk-domain/sales-api/contract";
import { beforeEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelStandardOrderContextComponent } from "./StandardOrderContext.tsx";
import { StandardOrderContextType, useStandardOrderContext } from "./StandardOrderContextValue.ts";

/**
 * Shared by all tests here, which is why replaced answers are limited to a single request.
 */
const chain = await startCinema();
const { showtime } = await findShowtime(chain);

/**
 * Prints the loading state and the id of the seat layout, which together show that the showtime
 * and its layout have arrived.
 */
const Step = () => {
  const { loadingState, seatLayout } = useStandardOrderContext() as {
    loadingState?: string;
    seatLayout?: { id: string };
  };
  return <p>{`${loadingState}: ${seatLayout?.id}`}</p>;
};

const Steps = ({ showtimeId = showtime.id, isVisible = true }) => (
  <PageVisibilityContext value={isVisible}>
    <WexelStandardOrderContextComponent
      type={StandardOrderContextType.Showtime}
      showtimeId={showtimeId}
    >
      <Step />
    </WexelStandardOrderContextComponent>
  </PageVisibilityContext>
);

/**
 * Retries until the text is visible, so the tests need no waiting of their own.
 */
const expectText = (text: string | RegExp) => expect.element(page.getByText(text)).toBeVisible();
const loaded = `Success: ${showtime.seatLayoutId}`;

beforeEach(() => abandonOrder());

test("a showtime that failed to load can be loaded again", async () => {
  // Only the first request fails, so that the retry gets the real showtime.
  await chain.interfere("GET showtimes/{showtimeId}", { status: 404, times: 1 });
  await draw(<Steps />);
  await expectText("Sorry, something went wrong");
  await page.getByRole("button", { name: "Retry" }).click();
  await expectText(loaded);
});

test("only the visible page abandons an order for something else", async () => {
  // An order for a site, and so for something other than the showtime drawn next.
  await createStandardOrder({ siteId: "kurhaus" });
  const { redraw } = await draw(<Steps isVisible={false} />);
  expect(hasOrder()).toBe(true);
  await redraw(<Steps />);
  await expectText(loaded);
  expect(hasOrder()).toBe(false);

  // A later order, begun on a page above, leaves this one as it is.
  await redraw(<Steps isVisible={false} />);
  await createStandardOrder({ siteId: "kurhaus" });
  await expectText(loaded);
  expect(hasOrder()).toBe(true);
});

/** Draws a showtime that can be bought in that many hours, by holders of a reward or by all. */
const drawRestricted = async (inHours: number, rewardId?: string) => {
  // The real answer is the basis, so that the other related data stays complete.
  const { body } = await chain.send<ShowtimeResponse>(`GET showtimes/${showtime.id}`);
  // Differs from case to case, so that each has a showtime of its own.
  const id = `opens-${inHours}-${rewardId}`;
  // 0.01 hours are 36 seconds from now, 72 hours are three days, and -1 is an hour ago, so that
  // the period has already begun.
  const startsAt = new Date(Date.now() + inHours * 3_600_000).toISOString();
  const restriction = rewardId ? "MemberReward" : "None";
  const bookingPeriods = [{ startsAt, restriction, rewardId, orderBookingModes: ["Paid"] }];
  await chain.interfere("GET showtimes/{showtimeId}", {
    status: 200,
    times: 1,
    body: {
      showtime: {
        ...showtime,
        id,
        restrictions: ["FilmAdvanceBookingRule"],
        filmAdvanceBookingRuleId: id,
      },
      relatedData: { ...body.relatedData, filmAdvanceBookingRule: { id, bookingPeriods } },
    },
  });
  await draw(<Steps showtimeId={id} />);
};

test.each([
  { opens: "later today", inHours: 0.01, message: /on sale today from/ },
  { opens: "in three days", inHours: 72, message: /on sale from/ },
])("a showtime that opens $opens says so", async ({ inHours, message }) => {
  await drawRestricted(inHours);
  await expectText(message);
});

test("a showtime for members with a reward opens once one of them has signed in", async () => {
  await drawRestricted(-1, "sofa-evening");
  await expectText("Showtime unavailable");
  await signInMember(aylin);
  await expectText(loaded);
  // The booking period allows only "Paid", so this mode closes the showtime again, even for a
  // member with the reward.
  setOrderBookingMode("Unpaid");
  await expectText("Showtime unavailable");
});
