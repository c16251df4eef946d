/*
 * Checks that a reminder planned by the server's clock still reaches the guest at the right moment
 * by the phone's own. An order goes into the phone's storage, the scheduling runs on it, and the
 * mocked notification plugin catches the reminder that would be set.
 */
import { changeStoredOrders } from "nolvi-mobile-core/device";

import { afterEach, expect, it, vi } from "vitest";
import { followServerClock } from "../../../../ulk-domain/src/records/now.ts";
import { scheduleOrderReminders } from "./scheduleOrderReminders.ts";

/**
 * Vitest moves the mock below above the imports, so the function it uses has to be hoisted with
 * it.
 */
const schedule = vi.hoisted(() => vi.fn());
vi.mock("@capacitor/local-notifications", () => ({
  LocalNotifications: {
    checkPermissions: async () => ({ display: "granted" }),
    getPending: async () => ({ notifications: [] }),
    schedule,
  },
}));

const minute = 60_000;
const follow = (time: number) => followServerClock(time, time);
// The clock is shared by the whole module and would stay two hours ahead for later tests.
afterEach(() => follow(Date.now()));

it("reminds the guest in time on a phone whose clock is two hours slow", async () => {
  const serverTime = Date.now() + 120 * minute;
  follow(serverTime);
  const at = (minutes: number) => new Date(serverTime + minutes * minute).toISOString();
  const showtime = {
    id: "showtime",
    schedule: { startsAt: at(60), filmEndsAt: at(180), endsAt: at(190) },
  };
  const order = {
    id: "order",
    expiresAt: at(400),
    showtimes: [{ showtimeId: "showtime", tickets: [{ refundStatus: "NotRefunded" }] }],
  };
  const relatedData = { films: [], showtimes: [showtime] };
  await changeStoredOrders(() => [{ record: { order, relatedData } as never, asOf: 0 }]);

  const getTexts = () => ({ title: "Soon", body: "Your movie starts in 15 minutes" });
  await scheduleOrderReminders({ isEnabled: true, leadMinutes: 15, getTexts });
  // Were the server's time passed on unchanged, this would be 165 minutes: 120 for the slow clock
  // and 45 to the reminder.
  const [reminder] = schedule.mock.lastCall?.[0].notifications ?? [];
  // 45 minutes from now, by whichever clock.
  expect((reminder.schedule.at.getTime() - Date.now()) / minute).toBeCloseTo(45, 0);
});
