/*
 * Shows an error notification while the animation code is held back, and expects it to be fully
 * opaque and to leave the document after one click.
 */
import { showErrorNotification } from "ulk-domain/notifications";
import { expect, test } from "vitest";
import { deferForFirstPage } from "../../frame/prefetch.ts";
import { draw } from "../../root/testing/draw.tsx";
import { WexelNotificationListComponent } from "./NotificationList.tsx";

// The animation code waits for the first page, which never comes here.
deferForFirstPage();

test("a notification is shown and can be closed before the animation code is there", async () => {
  const page = await draw(<WexelNotificationListComponent />);
  // Kept open, so that only the click below should remove it.
  showErrorNotification({ id: "seats", messages: ["A7 has just gone."], autoDismiss: false });
  const notice = page.getByRole("alert");
  await expect.element(notice).toHaveStyle({ opacity: "1" });
  await notice.getByRole("button", { name: "Close notification" }).click();
  await expect.element(notice).not.toBeInTheDocument();
});
