const outlet = "ion-router-outlet";

const tell = (page: EventTarget | null | undefined, ...names: string[]) => {
  for (const name of names) page?.dispatchEvent(new CustomEvent(`ionView${name}`));
};

/**
 * Ionic sends no lifecycle events when it swaps pages without an animation, as between tabs. This
 * sends them instead. Call it before the first render.
 */
export const installLifecycle = (root: HTMLElement) => {
  /** Pages that have been entered and not left yet. */
  const active = new WeakSet<Element>();
  /** Pages that Ionic moves in. */
  const entering = new WeakSet<Element>();
  const listen = (name: string, onEvent: (page: Element) => void) =>
    root.addEventListener(`ionView${name}`, ({ target }) => onEvent(target as Element), true);
  listen("WillEnter", (page) => void entering.add(page));
  listen("DidEnter", (page) => void active.add(page));
  // Not on "will leave": a page that is swiped only halfway gets that too, and stays.
  listen("DidLeave", (page) => void active.delete(page));

  const onClassChanged = (page: Element) => {
    const isHidden = page.matches(".ion-page-hidden");
    if (isHidden) entering.delete(page);
    // Hidden without having left: it was swapped without events.
    const left = isHidden && active.has(page) ? page : undefined;
    const pages = [...(page.parentElement?.children ?? [])];
    // While a page is invisible, Ionic is about to move it in over the one that it shows for that.
    const isNextKnown = pages.some(
      (other) => active.has(other) || entering.has(other) || other.matches(".ion-page-invisible"),
    );
    // A page whose code comes late is shown when the one before it has gone already.
    const isLate = !isHidden && !isNextKnown;
    if (!left && !isLate) return;
    const next = pages.find((other) =>
      other.matches(".ion-page:not(.ion-page-hidden, .ion-page-invisible)"),
    );
    tell(left, "WillLeave");
    tell(next, "WillEnter", "DidEnter");
    tell(left, "DidLeave");
  };
  new MutationObserver((records) => {
    for (const { target } of records) {
      const element = target as Element;
      if (element.matches(`${outlet} > .ion-page`)) onClassChanged(element);
    }
  }).observe(root, { subtree: true, attributeFilter: ["class"] });
};
