/*
 * Tests the notification list through the functions that fill it: its order, how repeats and
 * changed texts are treated, dismissal, and the logging of errors. The tests share the list in the
 * domain stores, so it is emptied before each of them, and most compare just the ids that are
 * left.
 */
import { beforeEach, expect, it, vi } from "vitest";
import type { NotificationDetails } from "../stores/NotificationEntry.ts";
import {
  addNotification,
  clearNotifications,
  dismissNotification,
  getNotifications,
} from "./notificationList.ts";
import {
  showErrorNotification,
  showInfoNotification,
  showSuccessNotification,
  showWarningNotification,
} from "./showNotification.ts";

const listed = () => getNotifications().map(({ id }) => id);
const details = (id: string, ...messages: NotificationDetails["messages"]) => ({ id, messages });

beforeEach(clearNotifications);

it("lists errors first, then successes and warnings, then the rest", () => {
  showInfoNotification(details("info", "i"));
  showSuccessNotification(details("success", "s"));
  showErrorNotification(details("error", "e"));
  showWarningNotification(details("warning", "w"));
  // Success and warning have the same rank and priority, so they stay in the order in which they
  // were added.
  expect(listed()).toEqual(["error", "success", "warning", "info"]);
  const [error] = getNotifications();
  // Priority counts within a rank: -1 goes before the default 0 of the first error, and 5 after
  // it, but still ahead of the success.
  for (const [id, displayPriority] of Object.entries({ late: 5, early: -1 }))
    addNotification({ ...error!, id, displayPriority });
  expect(listed()).toEqual(["early", "error", "late", "success", "warning", "info"]);
});

it("ignores an exact repeat, and replaces a notification whose message changes", () => {
  const onClick = () => undefined;
  const link = { text: "Help", onClick };
  showErrorNotification(details("a", ["Failed. ", link]));
  showErrorNotification(details("b", "Failed."));
  const [first] = getNotifications();
  // The copied link is another object with the same content. If messages were compared by
  // identity, this would replace the entry, and toBe would fail.
  showErrorNotification(details("a", ["Failed. ", { ...link }]));
  expect(getNotifications()[0]).toBe(first);
  // The same id with another text replaces the error, and as an Info it now sorts behind "b".
  showInfoNotification(details("a", "Works again."));
  expect(getNotifications()).toMatchObject([
    { id: "b" },
    { id: "a", type: "Info", autoDismiss: true, closeButton: { show: true } },
  ]);
});

it("lists one with a title alone, and each other title, but none whose text is empty", () => {
  // The second title replaces the first, and the third is an exact repeat, so one entry remains.
  for (const title of ["Remaining €3", "Remaining €4", "Remaining €4"])
    showWarningNotification({ id: "sum", title, messages: [] });
  showSuccessNotification(details("emptied", ""));
  expect(getNotifications()).toMatchObject([{ title: "Remaining €4" }]);
});

it("dismisses by id or from the top", () => {
  // With an empty list there is no id to default to, and nothing happens.
  dismissNotification();
  for (const id of ["a", "b", "c"]) showInfoNotification(details(id, id));
  dismissNotification("b");
  expect(listed()).toEqual(["a", "c"]);
  dismissNotification();
  expect(listed()).toEqual(["c"]);
});

it("logs the text of a notification with the error that caused it", () => {
  const logged = vi.spyOn(console, "error").mockReturnValue();
  const error = new Error("HTTP 500");
  showErrorNotification(details("a", "No films", ["Try ", { text: "again" }]), error);
  expect(logged.mock.calls).toHaveLength(1);
  // Messages are joined with ". ", while the parts of one message are joined without a separator.
  expect(logged.mock.lastCall?.[0]).toContain("No films. Try again");
  expect(logged.mock.lastCall).toContain(error);
});
