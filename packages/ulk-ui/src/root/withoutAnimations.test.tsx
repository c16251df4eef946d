/*
 * Checks that notifications work when the animation features can't be loaded.
 */
import { showErrorNotification } from "ulk-domain/notifications";
import { expect, test, vi } from "vitest";
import { WexelNotificationListComponent } from "../basics/notification/NotificationList.tsx";
import { draw } from "./testing/draw.tsx";

vi.mock("./motionFeatures.ts", () => ({
  // A getter, so that the error comes when `domMax` is read and not while the mock is created.
  get domMax() {
    throw new Error("The network was gone.");
  },
}));

test("a notification is shown and can be closed without the animation code", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  const page = await draw(<WexelNotificationListComponent />);
  showErrorNotification({ id: "seats", messages: ["A7 has just gone."], autoDismiss: false });
  const notice = page.getByRole("alert");
  // A notice that waited for its entrance animation could be in the document and still be
  // transparent.
  await expect.element(notice).toHaveStyle({ opacity: "1" });
  await notice.getByRole("button", { name: "Close notification" }).click();
  await expect.element(notice).not.toBeInTheDocument();
});
