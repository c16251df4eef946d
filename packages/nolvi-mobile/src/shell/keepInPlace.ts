import { isFocusedByKey } from "ulk-ui/frame";

const room = "--room-for-notices";
// In pixels. Of something large, such as a hall, this much below the finger counts as tapped.
const belowFinger = 32;
const gap = 12;
const pulls = ["touchmove", "wheel"];

/** An empty element: down to it, its page can be scrolled, however short that gets. */
const reach = document.createElement("div");
reach.style.cssText = "position: absolute; width: 1px; height: 1px; visibility: hidden";

/** Holds what the guest has used on a page or in a modal. This height of it has to stay in sight. */
const createHold = (content: HTMLIonContentElement, used: Element, height: number) => {
  const scroller = content.shadowRoot!.querySelector<HTMLElement>("[part=scroll]")!;
  /** From the top of the page, not of the screen: nobody changes it by scrolling. */
  const getTop = (element: Element) =>
    element.getBoundingClientRect().top - scroller.getBoundingClientRect().top + scroller.scrollTop;

  /** What was used, and then all that it is in: a button may go once it is tapped. */
  const places: { element: Element; top: number }[] = [];
  // A hall that is zoomed moves its seats by itself, and further bookings come above the button that loads them.
  let place = used.closest(".wx-zoom-controller, .wx-member-transaction-list") ?? used;
  for (; place !== content; place = place.parentElement!)
    places.push({ element: place, top: getTop(place) });
  const [first] = places;
  const page = places[places.length - 1]!.element;

  const getCovered = () => {
    const { bottom } = content.getBoundingClientRect();
    const notices = content.parentElement?.querySelector(".wx-notification-list");
    return Math.max(0, bottom - (notices?.getBoundingClientRect().top ?? bottom));
  };
  /** How much of the screen the page has above the notices. */
  let sight = scroller.clientHeight - getCovered();
  /** As the page is laid out: phones may change `window.innerHeight` a moment later. */
  let windowHeight = document.documentElement.clientHeight;

  /** How far the page is scrolled, how far it was before it made room for notices, and when the guest used it last. */
  let { scrollTop } = scroller;
  let leftAt = scrollTop;
  let usedAt = scrollTop;
  /** By finger or wheel. Browsers scroll, too: to what gets the focus by key, and to a field above the keyboard. */
  let isPulled = false;
  const notePull = () => {
    isPulled = true;
  };
  /** WebKit stays beyond the end of a page that has got shorter, if the guest has pulled it. */
  const keepToPage = (top: number) => {
    const end = scroller.scrollHeight - scroller.clientHeight;
    // These are rounded, but phones scroll by parts of a pixel.
    return top < end + 1 ? top : end;
  };
  const noteScroll = () => {
    const top = keepToPage(scroller.scrollTop);
    if (top !== scrollTop) leftAt = top;
    scrollTop = top;
  };
  const scrollTo = (top: number) => {
    scrollTop = keepToPage(top);
    if (scrollTop !== scroller.scrollTop) scroller.scrollTop = scrollTop;
    ({ scrollTop } = scroller);
  };

  /** Guests have finished with what they scroll out of sight. */
  const findHeld = () => {
    const [held] = places;
    const isSeen =
      held &&
      held.top < scrollTop + scroller.clientHeight &&
      held.top + held.element.getBoundingClientRect().height > scrollTop;
    // What Chromium chooses to hold by itself is better than nothing.
    scroller.style.setProperty("overflow-anchor", isSeen ? "none" : "auto");
    return isSeen ? held : undefined;
  };
  /** The page is longer than its content only as far as the guest has left it scrolled. */
  const holdEnd = (held?: typeof first, top = scrollTop) => {
    // Once it has gone, the page ends with its content: nobody should look at an empty one.
    const end = held === first ? top + scroller.clientHeight : 0;
    reach.style.top = `${end - 1}px`;
  };
  const followScroll = () => {
    noteScroll();
    holdEnd(findHeld());
  };

  const stay = (isWindowResized: boolean) => {
    while (places[0]?.element.getClientRects().length === 0) places.shift();
    const held = findHeld();
    const top = held?.top ?? 0;
    // Less is left by rounding, and would add up while something slides in.
    for (const it of places) it.top += Math.round(getTop(it.element) - it.top);
    const lastTop = scrollTop;
    const next = held ? scrollTop + held.top - top : scrollTop;
    // Phones make the window smaller for their keyboard. Once that has closed, the page ends with its content again.
    holdEnd(isWindowResized ? undefined : held, next);
    scrollTo(next);
    leftAt += scrollTop - lastTop;
    usedAt += scrollTop - lastTop;
  };

  const uncover = () => {
    const covered = getCovered();
    if (covered > 0) content.style.setProperty(room, `${covered}px`);
    else content.style.removeProperty(room);

    const lastSight = sight;
    sight = scroller.clientHeight - covered;
    const bottom = getTop(used) - scrollTop + height;
    // The footer may have hidden the edge of it.
    const isNewlyCovered = sight < lastSight && bottom > sight && bottom - belowFinger <= lastSight;
    // Nobody is taken back from where they have scrolled since, or were led to.
    const isLeft = leftAt !== usedAt && (isPulled || !isFocusedByKey(used));
    if (isNewlyCovered && !isLeft) scrollTo(scrollTop + bottom - sight + gap);
    // The notice has gone for which the page was scrolled.
    if (sight > lastSight && scrollTop > leftAt) {
      holdEnd(findHeld(), leftAt);
      scrollTo(scrollTop);
    }
  };

  const update = () => {
    // A page that the guest has left is hidden.
    if (scroller.clientHeight === 0) return;
    const { clientHeight } = document.documentElement;
    const isWindowResized = clientHeight !== windowHeight;
    windowHeight = clientHeight;
    // What the keyboard covers is scrolled to by others.
    if (isWindowResized) sight = 0;
    // Where a page has got too short for it, the browser has scrolled back already.
    const isAtEnd = scroller.scrollTop + scroller.clientHeight > scroller.scrollHeight - 1;
    if (!isAtEnd || scroller.scrollTop > scrollTop) noteScroll();
    stay(isWindowResized);
    uncover();
  };
  const sizes = new ResizeObserver(update);
  let frame = 0;
  // Sooner than the sizes: rows that are animated to their new places begin where they are seen then.
  const changes = new MutationObserver(() => {
    update();
    // A change that comes while sizes are being reported would be an error, as it is too late for this frame.
    sizes.unobserve(page);
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(() => sizes.observe(page));
  });

  // While the page still has its room for notices: without it, the browser would scroll back from its end.
  content.append(reach);
  holdEnd(first);

  return {
    begin: (isUsedByKey: boolean) => {
      findHeld();
      scroller.addEventListener("scroll", followScroll, { passive: true });
      for (const pull of pulls) scroller.addEventListener(pull, notePull, { passive: true });
      // A key may lead to what lies below the notices.
      if (isUsedByKey && getCovered() > 0) sight = Infinity;
      uncover();
      // On a page without a main button notices lie over the content: then only the footer grows.
      for (const part of [content, content.nextElementSibling, page]) if (part) sizes.observe(part);
      changes.observe(page, { childList: true, subtree: true });
    },
    /**
     * For what is typed, and for taps beside the page, such as on its main button: what they bring mustn't cover what
     * was used before.
     */
    goOn: () => {
      usedAt = leftAt;
      isPulled = false;
    },
    end: () => {
      cancelAnimationFrame(frame);
      sizes.disconnect();
      changes.disconnect();
      scroller.removeEventListener("scroll", followScroll);
      for (const pull of pulls) scroller.removeEventListener(pull, notePull);
      scroller.style.removeProperty("overflow-anchor");
      content.style.removeProperty(room);
    },
  };
};

let hold: ReturnType<typeof createHold> | undefined;

const follow = (element: Element, height: number, isUsedByKey = false) => {
  const content = element.parentElement?.closest("ion-content");
  if (!content) {
    hold?.goOn();
    return;
  }
  // Measured before anything changes, as the page may be the same.
  const next = createHold(content, element, height);
  hold?.end();
  next.begin(isUsedByKey);
  hold = next;
};

/**
 * Whatever loads, appears or gets shorter on a page: what the guest has just tapped, typed in or reached by a key stays
 * where it was. Only what comes at the bottom, such as the running total or a notice, takes its place, and it is
 * scrolled to above that.
 */
export const keepInPlace = () => {
  const followFocus = () => {
    const { activeElement } = document;
    if (activeElement && isFocusedByKey(activeElement))
      follow(activeElement, activeElement.getBoundingClientRect().height, true);
  };
  followFocus();
  document.addEventListener("focusin", followFocus);
  document.addEventListener("input", () => hold?.goOn());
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
