/** Pages that have been entered and not left yet. */
const active = new WeakSet<EventTarget>();

const tell = (page: EventTarget | null | undefined, ...names: string[]) => {
  for (const name of names) page?.dispatchEvent(new CustomEvent(`ionView${name}`));
};

/**
 * Ionic sends no lifecycle events when it swaps pages without an animation, as between tabs. This
 * sends them instead. Call it before the first render.
 */
export const installLifecycle = (root: HTMLElement) => {
  root.addEventListener("ionViewDidEnter", ({ target }) => void active.add(target!), true);
  // Not on "will leave": a page that is swiped only halfway gets that too, and stays.
  root.addEventListener("ionViewDidLeave", ({ target }) => void active.delete(target!), true);
  new MutationObserver((records) => {
    for (const { target } of records) {
      const page = target as Element;
      // Hidden without having left: it was swapped without events.
      if (!active.has(page) || !page.matches(".ion-page-hidden")) continue;
      const next = page.parentElement?.querySelector(
        ":scope > .ion-page:not(.ion-page-hidden, .ion-page-invisible)",
      );
      tell(page, "WillLeave");
      tell(next, "WillEnter", "DidEnter");
      tell(page, "DidLeave");
    }
  }).observe(root, { subtree: true, attributeFilter: ["class"] });
};
