const outlet = "ion-router-outlet";
/** Older web views know no list inside of `:not()`. */
export const shownPage = ".ion-page:not(.ion-page-hidden):not(.ion-page-invisible)";

const notify = (page: EventTarget | null | undefined, ...names: string[]) => {
  for (const name of names) page?.dispatchEvent(new CustomEvent(`ionView${name}`));
};

/**
 * Ionic sends no lifecycle events when it swaps pages without an animation, as between tabs. This
 * sends them instead. Call it before the first render.
 */
export const installLifecycle = (root: HTMLElement) => {
  /** Pages that have been entered and not left yet. */
  const active = new WeakSet<Element>();
  /** Pages that have been entered at least once, or are being moved in by Ionic. */
  const known = new WeakSet<Element>();
  const listen = (name: string, onEvent: (page: Element) => void) =>
    root.addEventListener(`ionView${name}`, ({ target }) => onEvent(target as Element), true);
  listen("WillEnter", (page) => void known.add(page));
  listen("DidEnter", (page) => void active.add(page));
  // Not on "will leave": a page that is swiped only halfway gets that too, and stays.
  listen("DidLeave", (page) => void active.delete(page));

  const onClassChanged = (page: Element) => {
    const pages = [...(page.parentElement?.children ?? [])];
    if (page.matches(".ion-page-hidden")) {
      // Hidden without having left: it was swapped without events.
      if (!active.has(page)) return;
      notify(page, "WillLeave");
      const next = pages.find((other) => other.matches(shownPage));
      notify(next, "WillEnter", "DidEnter");
      notify(page, "DidLeave");
      return;
    }
    // A page whose code comes late is shown when the one before it has gone already.
    const isLate = page.matches(shownPage) && !known.has(page);
    if (isLate && !pages.some((other) => active.has(other))) notify(page, "WillEnter", "DidEnter");
  };
  new MutationObserver((records) => {
    for (const { target } of records) {
      const element = target as Element;
      if (element.matches(`${outlet} > .ion-page`)) onClassChanged(element);
    }
  }).observe(root, { subtree: true, attributeFilter: ["class"] });
};
