const room = "--room-for-notices";
// In pixels. Of something large, such as a hall, this much below the finger counts as tapped.
const belowFinger = 32;
const gap = 12;

/** Older web views can't tell them from taps. */
const canTellKeys = CSS.supports("selector(:focus-visible)");

/** What the guest has tapped or typed in last, and how much of it has to stay in sight. */
let used: { element: Element; height: number } | undefined;
/** The page or modal that it is on. */
let content: HTMLIonContentElement | undefined;
/** Down to where the guest saw that page. */
let end = Infinity;
let windowHeight = window.innerHeight;

const uncover = () => {
  if (!content || !used) return;
  const { bottom } = content.getBoundingClientRect();
  const notices = content.parentElement?.querySelector(".wx-notification-list");
  const covered = Math.max(0, bottom - (notices?.getBoundingClientRect().top ?? bottom));
  if (covered > 0) content.style.setProperty(room, `${covered}px`);
  else content.style.removeProperty(room);

  const place = used.element.getBoundingClientRect().top + used.height;
  const wasInSight = place <= end;
  end = bottom - covered;
  // For the keyboard, pages scroll by themselves.
  const isWindowResized = window.innerHeight !== windowHeight;
  windowHeight = window.innerHeight;
  if (wasInSight && place > end && !isWindowResized)
    void content.scrollByPoint(0, place - end + gap, 0);
};
const observer = new ResizeObserver(uncover);

const follow = (element: Element, height: number) => {
  used = { element, height };
  const next = element.closest("ion-content") ?? undefined;
  if (next === content) return;
  observer.disconnect();
  content?.style.removeProperty(room);
  content = next;
  end = Infinity;
  // On a page without a main button notices lie over the content: then only the footer grows.
  for (const part of [content, content?.nextElementSibling]) if (part) observer.observe(part);
};

/**
 * Whatever appears at the bottom of a page, such as the running total or a notice, takes room from it. What the guest
 * has just tapped, typed in or reached by a key is then scrolled to above it.
 */
export const keepInSight = () => {
  const followFocus = () => {
    const { activeElement } = document;
    if (!activeElement) return;
    follow(activeElement, activeElement.getBoundingClientRect().height);
    // A key may lead to what lies below the notices. During a tap nothing moves.
    if (!content?.style.getPropertyValue(room) || !canTellKeys) return;
    if (!activeElement.matches(":focus-visible")) return;
    end = Infinity;
    uncover();
  };
  followFocus();
  document.addEventListener("focusin", followFocus);
  const followTap = ({ target, clientY, detail }: MouseEvent) => {
    if (!(target instanceof Element)) return;
    const tapped = target.closest("button, a, label, [role]") ?? target;
    const { top, height } = tapped.getBoundingClientRect();
    // A click without a press comes from the keyboard or a screen reader.
    follow(tapped, detail === 0 ? height : Math.min(height, clientY - top + belowFinger));
  };
  // Before the page changes, also where it keeps the tap to itself.
  document.addEventListener("click", followTap, true);
};
