/** Pages that have come on top and not left yet. */
const active = new WeakSet<EventTarget>();

const tell = (page: EventTarget | null | undefined, ...names: string[]) => {
  for (const name of names) page?.dispatchEvent(new CustomEvent(`ionView${name}`));
};

/**
 * The toolkit says nothing when it swaps pages without an animation, as between tabs. Then this tells
 * the pages that they leave and enter. To be called before the first drawing.
 */
export const installLifecycle = (root: HTMLElement) => {
  root.addEventListener("ionViewDidEnter", ({ target }) => void active.add(target!), true);
  // Not earlier: a page that is swiped halfway off "will leave", and stays.
  root.addEventListener("ionViewDidLeave", ({ target }) => void active.delete(target!), true);
  new MutationObserver((records) => {
    for (const { target } of records) {
      const page = target as Element;
      // Hidden without having left: it was swapped silently.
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
