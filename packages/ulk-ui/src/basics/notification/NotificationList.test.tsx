/*
 * Tests of the notification list in a real browser: its order, how many it shows, and when each
 * one closes. The tests add to the shared store and watch the page and the `onNotificationClosed`
 * event. Several depend on real time, so their waits are chosen around the dismissal time in the
 * config.
 */
import {
  clearNotifications,
  getNotifications,
  showErrorNotification,
  showInfoNotification,
  showSuccessNotification,
} from "ulk-domain/notifications";
import { beforeEach, expect, test, vi } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { WexelNotificationListComponent } from "./NotificationList.tsx";

// The store outlives a single test, so leftovers would take one of the two visible places in the
// next.
beforeEach(clearNotifications);

/**
 * A shorter dismissal time, for the tests that wait for a notification to go.
 */
const quick = {
  excludeDomainConfig: true,
  config: { notification: { dismissalTime: 1500 } },
} as const;

test("errors come first, with one more behind, and the next one goes 3.5 seconds after the first", async () => {
  const onNotificationClosed = vi.fn();
  const page = await draw(<WexelNotificationListComponent events={{ onNotificationClosed }} />);
  // Added in the opposite order of importance, so the error can't be on top just because it came
  // first. This one and the error don't close automatically, which leaves "saved" as the only one
  // with a timer.
  showInfoNotification({ id: "news", messages: ["New films on Thursday."], autoDismiss: false });
  showSuccessNotification({ id: "saved", messages: ["Watchlist saved."] });
  showErrorNotification({ id: "seats", messages: ["A7 has just gone."], autoDismiss: false });
  await expect.element(page.getByRole("alert")).toHaveTextContent("A7 has just gone.");
  await expect.element(page.getByText("Watchlist saved.")).toBeInTheDocument();
  // Two are shown at most, so the third isn't on the page at all.
  expect(page.getByText("New films on Thursday.").elements()).toHaveLength(0);

  // Without the pointer, which would keep the next one.
  const closeButton = page.getByRole("alert").getByRole("button", { name: "Close notification" });
  (closeButton.element() as HTMLElement).click();
  const closedAt = Date.now();
  expect(onNotificationClosed).toHaveBeenCalledExactlyOnceWith("seats");
  await expect.element(page.getByText("New films on Thursday.")).toBeInTheDocument();
  // "saved" has moved to the top, which starts its timer. Its text is shorter than 50 characters,
  // so it stays for the plain dismissal time.
  await expect.poll(() => onNotificationClosed.mock.lastCall).toEqual(["saved"]);
  // A little less than 3500, to allow for the moment between the click and reading the clock.
  expect(Date.now() - closedAt).toBeGreaterThan(3300);
});

test("closing one that is fading out keeps a new one with the same id", async () => {
  const onNotificationClosed = vi.fn();
  const page = await draw(<WexelNotificationListComponent events={{ onNotificationClosed }} />);
  const notice = { id: "seats", autoDismiss: false };
  showErrorNotification({ ...notice, messages: ["A7 has just gone."] });
  await expect.element(page.getByRole("alert")).toBeInTheDocument();
  // Keeps the element itself. A locator would look the button up again and could find the one of
  // the new notification.
  const button = page.getByRole("button", { name: "Close notification" }).element() as HTMLElement;
  button.click();
  showErrorNotification({ ...notice, messages: ["A8 has gone, too."] });
  await expect.element(page.getByText("A8 has gone, too.")).toBeInTheDocument();
  button.click();
  // The old button belongs to an entry that has left the store, so the second click neither
  // removes the new one nor reports anything.
  expect(getNotifications()).toHaveLength(1);
  expect(onNotificationClosed).toHaveBeenCalledOnce();
});

test("only the top one closes automatically, but not under the pointer", async () => {
  const page = await draw(<WexelNotificationListComponent />, quick);
  showSuccessNotification({ id: "a", messages: ["First"] });
  showSuccessNotification({ id: "b", messages: ["Second"] });
  // On a busy computer moving the real pointer takes longer than the notification stays.
  await expect.element(page.getByText("First")).toBeInTheDocument();
  // Screen readers read it out.
  expect(page.getByText("First").element().closest("[aria-live]")?.ariaLive).toBe("polite");
  // React derives `onPointerEnter` and `onPointerLeave` from `pointerover` and `pointerout`, which
  // bubble up to its root, so these are the events to send.
  const movePointer = (type: string) =>
    page
      .getByText("First")
      .element()
      .dispatchEvent(new PointerEvent(type, { bubbles: true }));
  movePointer("pointerover");
  // Longer than the dismissal time of 1500, so it would be gone by now if the pointer didn't keep
  // it.
  await new Promise((resolve) => setTimeout(resolve, 1800));
  await expect.element(page.getByText("First")).toBeVisible();
  // Moves the real pointer away, too, so that it can't hold the notification after the sent event
  // has released it.
  await page.getByText("First").unhover();
  movePointer("pointerout");
  await expect.element(page.getByText("First")).not.toBeInTheDocument();
  // Its own time starts when it gets to the top, after the first has closed.
  await expect.element(page.getByText("Second")).not.toBeInTheDocument();
});

test("a long one stays for longer", async () => {
  const page = await draw(<WexelNotificationListComponent />, quick);
  // 45 characters four times make 180. Divided by the usual 50 that is 3.6, so it stays for about
  // 3.6 × 1500 = 5400 ms.
  const text = "Your seats are kept, but the bar has closed. ".repeat(4);
  showSuccessNotification({ id: "long", messages: [text] });
  const notification = page.getByText("Your seats are kept");
  await expect.element(notification).toBeInTheDocument();
  // Twice the plain dismissal time, when a short text would have gone, but well before 5400.
  await new Promise((resolve) => setTimeout(resolve, 3000));
  await expect.element(notification).toBeInTheDocument();
  await expect.element(notification).not.toBeInTheDocument();
});
