import { findOpenOverlay } from "../frame/overlays.ts";

/**
 * Ionic hides the pages from screen readers below an alert or a modal, and forgets to show them again
 * if two of them close at the same time, or one closes with its page. Events of pages don't bubble.
 */
const release = () => {
  if (findOpenOverlay()) return;
  document.querySelector("ion-app ion-router-outlet")?.removeAttribute("aria-hidden");
  document.body.classList.remove("backdrop-no-scroll");
};

export const releasePagesAfterOverlays = () => {
  for (const name of ["ionAlertDidDismiss", "ionModalDidDismiss", "ionViewDidEnter"])
    // Ionic hides the overlay right after this event.
    document.addEventListener(name, () => setTimeout(release), true);
  // A modal whose page or tab goes just before it opens hides the pages all the same, and sends none of these.
  new MutationObserver(() => setTimeout(release)).observe(document, {
    attributeFilter: ["aria-hidden"],
    subtree: true,
  });
};
