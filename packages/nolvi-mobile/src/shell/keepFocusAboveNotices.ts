import { reaction } from "mobx";
import { getNotifications } from "ulk-domain/notifications";

const room = "--room-for-notices";

/** The page or modal that has room below its end. */
let roomy: HTMLElement | undefined;

const uncover = () => {
  const focused = document.querySelector(":focus-visible");
  const content = focused?.closest<HTMLElement>("ion-content") ?? undefined;
  const list = content?.parentElement?.querySelector(".wx-notification-list");
  if (roomy !== content) roomy?.style.removeProperty(room);
  roomy = content;
  if (!focused || !content) return;
  // One that is fading out is still there.
  const notices = getNotifications().length > 0 ? list : undefined;
  const top = notices?.getBoundingClientRect().top ?? Infinity;
  const covered = Math.max(0, content.getBoundingClientRect().bottom - top);
  content.style.setProperty(room, `${covered}px`);
  if (notices) focused.scrollIntoView({ block: "nearest" });
};

/**
 * Scrolls what has the focus by a key, or is typed in, to above the notifications: when one appears, and when the focus
 * moves. After a tap nothing moves.
 */
export const keepFocusAboveNotices = () => {
  // Older web views can't tell the two apart.
  if (!CSS.supports("selector(:focus-visible)")) return;
  reaction(getNotifications, () => requestAnimationFrame(uncover), { fireImmediately: true });
  document.addEventListener("focusin", () => {
    if (getNotifications().length > 0) uncover();
  });
};
