import { isFocusedByKey } from "ulk-ui/frame";

const room = "--room-for-notices";
// In pixels. Of something large, such as a hall, this much below the finger counts as tapped.
const belowFinger = 32;
const gap = 12;

/** What the guest has tapped or typed in last, and how much of it has to stay in sight. */
let used: { element: Element; height: number } | undefined;
/** The page or modal that it is on, and what scrolls there. */
let content: HTMLIonContentElement | undefined;
let scroller: Element | undefined;
/** What was used, and then all that it is in: a button may go once it is tapped. */
let places: { element: Element; top: number }[] = [];
/** Down to where the guest saw that page. */
let end = Infinity;
let windowHeight = window.innerHeight;

/** An empty element of that page: as far as it reaches, the page can be scrolled, however short it gets. */
let reach = document.createElement("div");

const findReach = () => {
  const name = "nm-reach";
  const found = content?.querySelector<HTMLDivElement>(`:scope > .${name}`);
  if (found) return found;
  const created = document.createElement("div");
  created.className = name;
  created.style.cssText = "position: absolute; width: 1px; height: 1px; visibility: hidden";
  content?.append(created);
  return created;
};

const setReach = (bottom: number) => {
  reach.style.top = `${bottom - 1}px`;
};

/** On the screen, but a page that slides in or is pulled down counts as standing still. What is hidden is nowhere. */
const getTop = (element: Element) =>
  element.getClientRects().length > 0
    ? element.getBoundingClientRect().top - (scroller?.getBoundingClientRect().top ?? 0)
    : NaN;

const notePlaces = () => {
  for (const place of places) {
    const top = getTop(place.element);
    // Less is left by rounding, and would add up while something slides in.
    if (Math.round(top - place.top) !== 0) place.top = top;
  }
};

/** Guests have finished with what they scroll out of sight. */
const findHeldPlace = () => {
  const place = places.find(({ element, top }) => !Number.isNaN(getTop(element) - top));
  if (!place || !scroller) return undefined;
  const bottom = place.top + place.element.getBoundingClientRect().height;
  return bottom > 0 && place.top < scroller.clientHeight ? place : undefined;
};

const stay = () => {
  // A page that the guest has left is hidden.
  if (!scroller?.clientHeight) return;
  const held = findHeldPlace();
  const distance = held ? Math.round(getTop(held.element) - held.top) : 0;
  const scrollTop = scroller.scrollTop + distance;
  // Once it has gone, the page ends with its content: nobody should look at an empty one.
  setReach(held && held === places[0] ? scrollTop + scroller.clientHeight : 0);
  if (distance !== 0) scroller.scrollTop = scrollTop;
  notePlaces();
};

/** Guests move the page themselves. */
const followScroll = () => {
  notePlaces();
  if (!findHeldPlace()) setReach(0);
};

const uncover = () => {
  if (!content || !used) return;
  const { bottom } = content.getBoundingClientRect();
  const notices = content.parentElement?.querySelector(".wx-notification-list");
  const covered = Math.max(0, bottom - (notices?.getBoundingClientRect().top ?? bottom));
  if (covered > 0) content.style.setProperty(room, `${covered}px`);
  else content.style.removeProperty(room);

  const place = used.element.getBoundingClientRect().top + used.height;
  // The footer may have hidden the edge of it.
  const wasInSight = place - belowFinger <= end;
  end = bottom - covered;
  // For the keyboard, pages scroll by themselves.
  const isWindowResized = window.innerHeight !== windowHeight;
  windowHeight = window.innerHeight;
  if (wasInSight && place > end && !isWindowResized)
    void content.scrollByPoint(0, place - end + gap, 0);
};
const observer = new ResizeObserver(() => {
  stay();
  uncover();
});

const enter = (next: HTMLIonContentElement | undefined) => {
  scroller?.removeEventListener("scroll", followScroll);
  content?.style.removeProperty(room);
  content = next;
  scroller = content?.shadowRoot?.querySelector("[part=scroll]") ?? undefined;
  scroller?.addEventListener("scroll", followScroll, { passive: true });
  reach = findReach();
  end = Infinity;
};

const follow = (element: Element, height: number) => {
  // The main button may bring a notice, which mustn't cover what the guest has done on the page before.
  const footer = element.closest("ion-footer");
  if (footer && footer === content?.nextElementSibling) return;
  const next = element.closest("ion-content") ?? undefined;
  if (next !== content) enter(next);
  used = { element, height };
  places = [];
  // A hall that is zoomed moves its seats by itself, and further bookings come above the button that loads them.
  let place = element.closest(".wx-zoom-controller, .wx-member-transaction-list") ?? element;
  for (; content?.contains(place) && place !== content; place = place.parentElement!)
    places.push({ element: place, top: NaN });
  notePlaces();
  observer.disconnect();
  if (!content || !scroller) return;
  stay();
  // On a page without a main button notices lie over the content: then only the footer grows.
  for (const part of [content, content.nextElementSibling, ...content.children])
    if (part) observer.observe(part);
};

/**
 * Whatever loads, appears or gets shorter on a page: what the guest has just tapped, typed in or reached by a key stays
 * where it was. Only what comes at the bottom, such as the running total or a notice, takes its place, and it is
 * scrolled to above that.
 */
export const keepInPlace = () => {
  const followFocus = () => {
    const { activeElement } = document;
    if (!activeElement || !isFocusedByKey(activeElement)) return;
    follow(activeElement, activeElement.getBoundingClientRect().height);
    // A key may lead to what lies below the notices.
    if (!content?.style.getPropertyValue(room)) return;
    end = Infinity;
    uncover();
  };
  followFocus();
  document.addEventListener("focusin", followFocus);
  const followTap = ({ target, clientY, detail }: MouseEvent) => {
    if (!(target instanceof Element)) return;
    const tapped = target.closest("input, textarea, button, a, label, [role]") ?? target;
    const { top, height } = tapped.getBoundingClientRect();
    // A click without a press comes from the keyboard or a screen reader.
    follow(tapped, detail === 0 ? height : Math.min(height, clientY - top + belowFinger));
  };
  // Before the page changes, also where it keeps the tap to itself.
  document.addEventListener("click", followTap, true);
};
